import QtQuick
import Game

// Something that the player gets, in a row or grid of its like: its picture over how much of it.
Image {
	id: tile

	// A drawing of resources/pictures/rewards.
	property string reward: "diamond"
	property string amount
	// The one that counts now, and one that the player has already.
	property bool isCurrent: false
	property bool isTaken: false

	sizeDelta: "200x240"
	radius: Style.corner
	gradient: isCurrent ? [Style.candle, Style.paleGold] : [Style.parchment, Style.parchment]
	outlineWidth: isCurrent ? 4 : 2
	outlineColor: isCurrent ? Style.gold : Style.line
	takesTouches: false

	Image {
		objectName: "icon"
		place: "top"
		margin: 30
		sizeDelta: "120x120"
		fit: "inside"
		picture: "rewards/" + tile.reward
		opacity: tile.isTaken ? 0.35 : 1
		takesTouches: false
	}
	Text {
		objectName: "amount"
		place: "bottom stretch"
		margin: 22
		sizeDelta: "0x52"
		align: "center"
		text: tile.amount
		bold: true
		fontSize: 38
		smallestFontSize: Style.smallest
		color: tile.isTaken ? Style.faintInk : Style.ink
	}
	Image {
		active: tile.isTaken
		anchoredPosition: "0,34"
		sizeDelta: "76x76"
		radius: 38
		color: Style.leaf
		outlineWidth: 4
		outlineColor: Style.paper
		takesTouches: false

		Icon {
			name: "check"
			sizeDelta: "48x48"
			color: Style.paper
		}
	}
}
