import QtQuick
import Game

// What two people say to each other on the phone, one at a time: the caller on the left, the player's character on the
// right.
Node {
	id: talk

	component Message: Image {
		property alias textName: message.objectName
		property alias text: message.text

		active: text !== ""
		sizeDelta: Qt.size(640, message.height + 72)
		radius: Style.corner
		gradient: [Style.paper, Style.parchment]
		outlineWidth: 3
		outlineColor: Style.gold
		takesTouches: false

		Text {
			id: message
			sizeDelta: "560x0"
			font: "story"
			fontSize: Style.body
			align: Style.start
			color: Style.ink
		}
	}

	function sample() { caller.text = "Where are you? The waltz begins." }

	classes: ["Converse_Program_Call"]
	sizeDelta: "1000x400"

	Message { id: caller; objectName: "caller"; textName: "callerMessage"; place: "left" }
	Message { objectName: "heroine"; textName: "heroineMessage"; place: "right" }
}
