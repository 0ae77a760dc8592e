import QtQuick
import Game

// One line that the player types.
Plain_Text_Field {
	id: field

	property color textColor: Style.ink
	property color placeholderColor: Style.faintInk

	sizeDelta: "640x96"
	radius: Style.corner
	color: Style.parchment
	outlineWidth: typing.activeFocus ? 4 : 2
	outlineColor: typing.activeFocus ? Style.violet : Style.line
	caretColor: Style.violet
	input: typing

	Text {
		place: "fill"
		margin: 24
		active: typing.text === "" && typing.preeditText === ""
		text: field.placeholder
		color: field.placeholderColor
		fontSize: field.fontSize
		align: Style.start
		markup: false
	}
	TextInput {
		id: typing
		anchors { fill: parent; leftMargin: 24; rightMargin: 24 }
		horizontalAlignment: Style.forward > 0 ? TextInput.AlignLeft : TextInput.AlignRight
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
