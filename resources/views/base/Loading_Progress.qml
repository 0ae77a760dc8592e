import QtQuick
import Game

// The foot of a loading screen: a tip, a fine bar and how far it is.
Node {
	place: "bottom stretch"
	sizeDelta: "0x420"

	function sample() {
		tip.text = "Every choice is remembered. Kisses most of all."
		percentage.text = "38%"
		bar.value = 0.38
	}

	Label {
		id: tip
		objectName: "textTip"
		place: "top"
		margin: 110
		sizeDelta: "760x140"
		align: "center"
		color: Style.moon
		fontSize: 38
		lineSpacing: 1.1
	}
	Plain_Slider {
		id: bar
		readonly property real tip: Style.forward > 0 ? position : 1 - position

		objectName: "bar"
		place: "bottom"
		anchoredPosition: "0,130"
		sizeDelta: "760x6"
		radius: 3
		color: "#40ffffff"
		interactable: false
		takesTouches: false

		Image {
			anchorMin: Qt.point(Style.forward > 0 ? 0 : bar.tip, 0)
			anchorMax: Qt.point(Style.forward > 0 ? bar.tip : 1, 1)
			radius: 3
			gradient: [Style.paleGold, Style.gold]
		}
		Image {
			anchorMin: Qt.point(bar.tip, 0.5)
			anchorMax: Qt.point(bar.tip, 0.5)
			sizeDelta: "18x18"
			rotation: 45
			color: Style.paleGold
		}
	}
	Text {
		id: percentage
		objectName: "textLoading"
		place: "bottom"
		anchoredPosition: "0,60"
		sizeDelta: "300x50"
		align: "center"
		font: "title"
		fontSize: 36
		color: Style.paleGold
	}
}
