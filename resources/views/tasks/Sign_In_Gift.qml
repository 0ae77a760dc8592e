import QtQuick
import Game

// A present on the reader's card, for so many days in a row. A tap fetches it, or tells what it holds.
Pressable {
	id: gift

	property alias day: day.text
	property alias tips: tips.text
	property bool isTaken: false
	property bool isLocked: false
	// For pictures.
	property string reward: "diamond"
	property string amount

	component Kind: Prize { size: 72; color: Style.ink }

	objectName: "cumulativeSigninRewardItem"
	buttonId: "signInGift"
	isTemplate: true
	sizeDelta: "276x170"
	radius: Style.corner
	gradient: isLocked || isTaken ? [Style.parchment, Style.parchment] : [Style.candle, Style.paleGold]
	outlineWidth: isLocked || isTaken ? 2 : 4
	outlineColor: isLocked || isTaken ? Style.line : Style.gold
	onClicked: call("OnClickClaim", gift)

	Row {
		place: "center"
		anchoredPosition: "0,-12"
		spacing: 20
		opacity: gift.isTaken ? 0.4 : 1
		Kind { objectName: "keyRewardObj"; active: gift.reward === "key"; reward: "key"; amount: gift.amount }
		Kind {
			objectName: "dayCardRewardObj"
			active: gift.reward === "day_key"
			reward: "day_key"
			amount: gift.amount
		}
		Kind {
			objectName: "cardRewardObj"
			active: gift.reward === "choice_ticket"
			reward: "choice_ticket"
			amount: gift.amount
		}
		Kind {
			objectName: "DiamondsRewardObj"
			active: gift.reward === "diamond"
			reward: "diamond"
			amount: gift.amount
		}
	}
	// For which day, and how it stands.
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
		Mark { objectName: "iconMaskList"; active: gift.isLocked; name: "lock" }
		Mark { objectName: "claimedIcon"; active: gift.isTaken; name: "check" }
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
