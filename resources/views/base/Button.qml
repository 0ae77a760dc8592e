import QtQuick
import Game

// The usual button: a caption on a soft pill.
Plain_Button {
	id: button

	property string text
	property color tint: "#a465cc"

	sizeDelta: "420x112"
	radius: 56
	color: !interactableInTree ? "#bdb4c6" : pressed ? Qt.darker(tint, 1.15) : tint

	Label {
		place: "fill"
		margin: 20
		text: button.text
		align: "center"
		bold: true
		fontSize: 40
		smallestFontSize: 22
	}
}
