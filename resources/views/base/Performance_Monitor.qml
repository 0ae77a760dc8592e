import QtQuick
import Game

// Frames a second and memory, for development screens.
Column {
	place: "top left"
	margin: 16
	classes: ["Performance_Monitor"]

	Text {
		objectName: "frameRate"
		active: false
		fontSize: 28
		outlineWidth: 2
		outlineColor: "black"
	}
	Text {
		objectName: "memory"
		active: false
		fontSize: 28
		outlineWidth: 2
		outlineColor: "black"
	}
}
