import QtQuick
import Game

// One day of the weekly calendar, as a window of a house. It is dark and the present barely visible; on the current day
// it is lit, with a cat in it. When the present is taken, the curtains are closed.
Node {
	id: pane

	property string reward: "diamond"
	property string amount
	property alias isCurrent: current.active
	property alias isTaken: taken.active
	property alias day: day.text

	classes: ["Day_UI_Weekly_Calendar"]
	sizeDelta: "208x236"

	Image { place: "fill"; radius: 6; gradient: ["#2d2068", "#1d0f42"]; takesTouches: false }
	Image {
		id: current
		objectName: "current"
		active: false
		place: "fill"
		radius: 6
		gradient: ["#ffe9a8", "#ffb95c"]
		takesTouches: false

		Image {
			sizeDelta: "620x620"
			picture: "effects/glow"
			color: Qt.alpha(Style.paleGold, 0.7)
			takesTouches: false
		}
		Image {
			place: "bottom"
			anchoredPosition: "-46,0"
			sizeDelta: "150x174"
			picture: "events/cat"
			takesTouches: false
		}
	}
	Image {
		objectName: "icon"
		anchoredPosition: pane.isCurrent ? "50,22" : "0,24"
		sizeDelta: pane.isCurrent ? "96x96" : "104x104"
		fit: "inside"
		picture: "rewards/" + pane.reward
		opacity: pane.isCurrent ? 1 : 0.75
		takesTouches: false
	}
	Text {
		objectName: "amount"
		place: "bottom"
		anchoredPosition: pane.isCurrent ? "50,34" : "0,30"
		text: pane.amount
		bold: true
		fontSize: 42
		color: pane.isCurrent ? Style.giltInk : Style.moon
	}
	Image {
		id: taken
		objectName: "taken"
		active: false
		place: "fill"
		radius: 6
		picture: "events/curtains"
		takesTouches: false

		Image {
			sizeDelta: "92x92"
			radius: 46
			color: Style.leaf
			outlineWidth: 4
			outlineColor: Style.paper
			takesTouches: false
			Icon { name: "check"; sizeDelta: "60x60"; color: Style.paper }
		}
	}
	Text {
		id: day
		objectName: "day"
		place: "top"
		anchoredPosition: "0,-10"
		bold: true
		fontSize: 26
		color: taken.active ? Style.paper : pane.isCurrent ? Style.giltInk : Style.faintMoon
	}
}
