import QtQuick
import Game

// What lies around a window, below its frame: a tap on it closes the window on top, unless the window has an operation
// of its own for it.
Plain_Button {
	property string operation

	place: "fill"
	color: "transparent"
	onClicked: if (operation) call(operation)
	Component.onCompleted: if (!operation) classes = ["BackArea", ...classes]
}
