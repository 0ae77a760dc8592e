import QtQuick
import Game

// One line that the player types.
Plain_Text_Field {
	id: field

	property color textColor: "#3a2a44"
	property color placeholderColor: "#9a8da6"

	sizeDelta: "640x96"
	radius: 24
	color: "#f1ebf6"
	outlineWidth: typing.activeFocus ? 3 : 0
	outlineColor: "#a465cc"
	caretColor: "#a465cc"
	input: typing

	Text {
		place: "fill"
		margin: 24
		active: typing.text === "" && typing.preeditText === ""
		text: field.placeholder
		color: field.placeholderColor
		fontSize: field.fontSize
		align: "left"
		markup: false
	}
	TextInput {
		id: typing
		anchors { fill: parent; leftMargin: 24; rightMargin: 24 }
		verticalAlignment: TextInput.AlignVCenter
		clip: true
		font: field.inputFont
		color: field.textColor
		readOnly: !field.interactableInTree
		maximumLength: field.limit > 0 ? field.limit : 32767
		cursorDelegate: Rectangle {
			width: 3
			color: field.caretColor
			visible: typing.cursorVisible
		}
	}
}
