import QtQuick
import Game

// The lobby.
Node {
	classes: ["Window_UI_Lobby"]
	place: "fill"

	Image {
		// Also under the notch.
		objectName: "shade"
		place: "fill"
		picture: "lobby/mere"
		fit: "cover"
	}
}
