import QtQuick
import Game

// A bar that is filled up to a knob.
Plain_Slider {
	id: slider

	property color tint: "#a465cc"

	sizeDelta: "600x56"
	color: "transparent"

	Image {
		anchorMin: "0,0.5"
		anchorMax: "1,0.5"
		sizeDelta: "0x14"
		radius: 7
		color: "#d9d3df"

		Image {
			anchorMin: "0,0"
			anchorMax: Qt.point(slider.position, 1)
			radius: 7
			color: slider.tint
		}
		Image {
			anchorMin: Qt.point(slider.position, 0.5)
			anchorMax: Qt.point(slider.position, 0.5)
			sizeDelta: "48x48"
			radius: 24
			shadowColor: "#40000000"
			shadowBlur: 8
			shadowOffset: "0,-2"
		}
	}
}
