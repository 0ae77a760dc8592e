import QtQuick
import Game

// A switch with a knob that slides from one side to the other.
Pressable_Toggle {
	id: toggle

	sizeDelta: "124x68"
	touchSize: "124x96"
	radius: 34
	gradient: !interactableInTree ? [checked ? Style.disabled : "#ebe4ec"] : checked ? [Style.plum, Style.lilac] : ["#cdbfc9", "#e0d5da"]
	outlineWidth: 2
	outlineColor: checked && interactableInTree ? Style.gold : "#c3b4c0"

	Image {
		property real side: toggle.checked ? 1 : 0

		Behavior on side { NumberAnimation { duration: 200; easing.type: Easing.InOutQuad } }
		anchorMin: Qt.point(side, 0.5)
		anchorMax: Qt.point(side, 0.5)
		pivot: Qt.point(side, 0.5)
		anchoredPosition: Qt.point(7 - 14 * side, 0)
		sizeDelta: "54x54"
		radius: 27
		color: Style.paper
		shadowColor: toggle.interactableInTree ? Style.shadow : "transparent"
		shadowBlur: 8
		shadowOffset: "0,-3"
		takesTouches: false
	}
}
