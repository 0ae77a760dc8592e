import QtQuick
import Game

// The area around a window. A tap on it calls `operation`, or closes the topmost window if there is none.
Plain_Button {
	property string operation

	place: "fill"
	color: "transparent"
	onClicked: if (operation) call(operation)
	Component.onCompleted: if (!operation) classes = ["BackArea", ...classes]
}
