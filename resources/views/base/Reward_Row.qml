import QtQuick
import Game

// Something that the player gets: its picture, its name and how much of it.
Image {
	id: row

	// A drawing of resources/pictures/rewards.
	property string reward: "diamond"
	property string text
	property string amount

	sizeDelta: "792x128"
	radius: Style.corner
	color: Style.parchment
	takesTouches: false

	Image {
		objectName: "icon"
		place: Style.start
		margin: 24
		sizeDelta: "88x88"
		fit: "inside"
		picture: "rewards/" + row.reward
		takesTouches: false
	}
	Body {
		objectName: "text"
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: Qt.point(-25 * Style.forward, 0)
		sizeDelta: "-330x0"
		text: row.text
		smallestFontSize: Style.smallest
	}
	Text {
		objectName: "amount"
		place: Style.end
		margin: 32
		sizeDelta: "150x100"
		align: Style.end
		text: row.amount
		bold: true
		fontSize: 44
		smallestFontSize: Style.smallest
		color: Style.plum
	}
}
