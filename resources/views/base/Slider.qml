import QtQuick
import Game

// A bar with a knob that the player drags.
Plain_Slider {
	id: slider

	sizeDelta: "600x56"
	touchSize: "652x96"
	color: "transparent"

	Progress_Bar {
		anchorMin: "0,0.5"
		anchorMax: "1,0.5"
		sizeDelta: "0x14"
		value: slider.position
	}
	Image {
		readonly property real at: Style.forward > 0 ? slider.position : 1 - slider.position

		anchorMin: Qt.point(at, 0.5)
		anchorMax: Qt.point(at, 0.5)
		sizeDelta: "52x52"
		radius: 26
		color: Style.paper
		outlineWidth: 3
		outlineColor: Style.gold
		shadowColor: Style.shadow
		shadowBlur: 8
		shadowOffset: "0,-3"
		takesTouches: false
	}
}
