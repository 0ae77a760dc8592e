import QtQuick
import Game

// How much the player has of something, and a plus to get more.
Pressable {
	id: chip

	// A drawing of resources/pictures/rewards.
	property string currency: "diamond"
	property string amount

	buttonId: objectName || currency
	sizeDelta: "220x72"
	radius: 36
	gradient: pressed ? [Style.night, Style.dusk] : [Style.dusk, Style.night]
	outlineWidth: 2
	outlineColor: Style.gold

	Image {
		objectName: "icon"
		place: "left"
		margin: 10
		sizeDelta: "54x54"
		picture: "rewards/" + chip.currency
		takesTouches: false
	}
	Text {
		objectName: "amount"
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: "8,0"
		sizeDelta: "-132x0"
		text: chip.amount
		wraps: false
		bold: true
		align: "center"
		fontSize: 36
		smallestFontSize: Style.smallest
		color: Style.moon
	}
	Icon {
		place: "right"
		margin: 12
		name: "plus"
		sizeDelta: "38x38"
		color: Style.paleGold
	}
}
