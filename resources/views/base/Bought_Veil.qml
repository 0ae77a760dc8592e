import QtQuick
import Game

// Covers an offer that the player has bought.
Image {
	objectName: "bought"
	active: false
	place: "fill"
	color: Qt.alpha(Style.night, 0.7)
	takesTouches: true

	Image {
		sizeDelta: "120x120"
		radius: 60
		color: Style.leaf
		outlineWidth: 5
		outlineColor: Style.paper
		takesTouches: false
		Icon { name: "check"; sizeDelta: "76x76"; color: Style.paper }
	}
}
