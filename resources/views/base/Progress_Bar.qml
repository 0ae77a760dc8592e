import QtQuick
import Game

// How much of something is done, from 0 to 1.
Image {
	id: bar

	property real value: 0

	sizeDelta: "600x20"
	radius: 40
	color: Style.line
	takesTouches: false

	Image {
		objectName: "fill"
		place: "fill"
		radius: 40
		gradient: [Style.lilac, Style.plum]
		fill: bar.value
		takesTouches: false
	}
}
