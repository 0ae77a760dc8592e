import QtQuick
import Game

// Something that the player gets: its picture, its name and how much of it.
Image {
	id: row

	// A drawing of resources/pictures/rewards.
	property string reward: "diamond"
	property string text
	property string amount

	sizeDelta: "800x128"
	radius: Style.corner
	color: Style.parchment
	takesTouches: false

	Image {
		objectName: "icon"
		place: "left"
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
		pivot: "0,0.5"
		anchoredPosition: "140,0"
		sizeDelta: "-330x0"
		text: row.text
		smallestFontSize: Style.smallest
	}
	Heading {
		objectName: "amount"
		anchorMin: "1,0"
		anchorMax: "1,1"
		pivot: "1,0.5"
		anchoredPosition: "-32,0"
		sizeDelta: "160x0"
		align: "right"
		invertAlignment: false
		text: row.amount
		smallestFontSize: Style.smallest
		color: Style.plum
	}
}
