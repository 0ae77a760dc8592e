import QtQuick
import Game

// The lobby.
Node {
	classes: ["Window_UI_Lobby"]
	place: "fill"

	Node {
		objectName: "shade"
		place: "fill"

		Image {
			place: "fill"
			gradient: ["#2a1846", "#7d4a94", "#f0b7a6"]
		}
	}
}
