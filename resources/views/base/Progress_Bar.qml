import QtQuick
import Game

// How much of something is done. Code fills it as a Slider that the player can't move.
Plain_Slider {
	id: bar

	// The side where it begins.
	property string from: Style.start

	sizeDelta: "600x20"
	radius: 40
	color: Style.line
	interactable: false
	takesTouches: false

	Image {
		// Never so short that its round ends don't fit.
		readonly property real part: Math.min(1, Math.max(bar.position, bar.height / Math.max(1, bar.width)))

		active: bar.position > 0
		anchorMin: Qt.point(bar.from === "left" ? 0 : 1 - part, 0)
		anchorMax: Qt.point(bar.from === "left" ? part : 1, 1)
		radius: 40
		gradient: [Style.lilac, Style.plum]
		takesTouches: false
	}
}
