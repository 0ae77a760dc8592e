import QtQuick
import Game

// A ring that empties while the player has time. The class Animation_Timer runs it.
Image {
	property alias fill: ring.fill

	sizeDelta: "120x120"
	radius: 60
	color: Style.dusk
	Component.onCompleted: classes = ["Animation_Timer", ...classes]
	takesTouches: false

	Image {
		id: ring
		objectName: "timer"
		place: "fill"
		radius: 60
		gradient: [Style.paleGold, Style.gold]
		fillFrom: "counter-clockwise"
		takesTouches: false
	}
	Image {
		place: "fill"
		margin: 12
		radius: 48
		color: Style.night
		takesTouches: false
	}
}
