import QtQuick
import Game

// One reward in a row or grid: its picture, with the amount below it.
Image {
	id: tile

	// A drawing in resources/pictures/rewards.
	property string reward: "diamond"
	property string amount
	// Marks the reward whose turn it is, and one that the player already has.
	property alias isCurrent: current.active
	property alias isTaken: taken.active

	sizeDelta: "200x240"
	radius: Style.corner
	color: Style.parchment
	outlineWidth: 2
	outlineColor: Style.line
	takesTouches: false
	Component.onCompleted: classes = ["Reward_Tile", ...classes]

	Image {
		id: current
		objectName: "current"
		active: false
		place: "fill"
		radius: Style.corner
		gradient: [Style.candle, Style.paleGold]
		outlineWidth: 4
		outlineColor: Style.gold
		takesTouches: false
	}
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
		id: taken
		objectName: "taken"
		active: false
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
