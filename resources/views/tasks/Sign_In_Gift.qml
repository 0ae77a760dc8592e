import QtQuick
import Game

// A present on the reader's card, for a number of days in a row. A tap claims it, or shows what it holds.
Pressable {
	id: gift

	property alias day: day.text
	property alias tips: tips.text
	property alias isTaken: taken.active
	property alias isLocked: lock.active
	// For screenshots.
	property string reward
	property string amount
	onRewardChanged: prize.copy({reward: {reward: reward, amount: amount}})

	objectName: "cumulativeSigninRewardItem"
	classes: ["Sign_In_Gift"]
	buttonId: "signInGift"
	isTemplate: true
	sizeDelta: "276x170"
	radius: Style.corner
	gradient: isLocked || isTaken ? [Style.parchment, Style.parchment] : [Style.candle, Style.paleGold]
	outlineWidth: isLocked || isTaken ? 2 : 4
	outlineColor: isLocked || isTaken ? Style.line : Style.gold

	Row {
		objectName: "rewards"
		place: "center"
		anchoredPosition: "0,-12"
		spacing: 20
		opacity: gift.isTaken ? 0.4 : 1
		// Shrinks a row that holds many.
		scale: Math.min(1, 240 / Math.max(1, width))
		Template { id: prize; objectName: "reward"; Prize { objectName: "reward"; size: 72; color: Style.ink } }
	}
	// The day of the present, and whether it is locked or taken.
	Row {
		place: "top"
		anchoredPosition: "0,26"
		padding: [16, 2, 20, 4]
		align: "center"
		spacing: 8
		radius: 26
		color: "white"
		gradient: gift.isTaken ? [Style.leaf] : gift.isLocked ? Style.ash : Style.jewel
		takesTouches: false

		component Mark: Icon { sizeDelta: "34x34"; color: day.color }
		Mark { id: lock; objectName: "iconMaskList"; active: false; name: "lock" }
		Mark { id: taken; objectName: "claimedIcon"; active: false; name: "check" }
		Mark { active: !gift.isLocked && !gift.isTaken; name: "gift" }
		Text {
			id: day
			objectName: "title"
			bold: true
			fontSize: 32
			color: gift.isLocked ? Style.faintInk : Style.moon
		}
	}
	Column {
		objectName: "tipsObj"
		active: tips.text !== ""
		place: "top"
		anchoredPosition: "0,130"
		padding: [26, 14, 26, 16]
		radius: Style.corner
		color: Style.dusk
		outlineWidth: 3
		outlineColor: Style.gold
		takesTouches: false
		Text { id: tips; objectName: "tipsInfoText"; fontSize: 30; color: Style.moon }
	}
}
