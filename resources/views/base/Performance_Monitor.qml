import QtQuick
import Game

// Frames a second and memory, for development screens.
Column {
	place: "top left"
	margin: 16
	Component.onCompleted: classes = ["Performance_Monitor", ...classes]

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
