import QtQuick
import Game

// A switch with a knob that slides from one side to the other.
Plain_Toggle {
	id: toggle

	property color tint: "#a465cc"

	sizeDelta: "120x64"
	radius: 32
	color: !interactableInTree ? "#d9d3df" : checked ? tint : "#c9bfd2"

	Image {
		property real side: toggle.checked ? 1 : 0

		Behavior on side { NumberAnimation { duration: 150; easing.type: Easing.InOutQuad } }
		anchorMin: Qt.point(side, 0.5)
		anchorMax: Qt.point(side, 0.5)
		pivot: Qt.point(side, 0.5)
		anchoredPosition: Qt.point(6 - 12 * side, 0)
		sizeDelta: "52x52"
		radius: 26
		shadowColor: "#40000000"
		shadowBlur: 8
		shadowOffset: "0,-2"
		takesTouches: false
	}
}
