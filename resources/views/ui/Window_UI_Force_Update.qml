import QtQuick
import Game

// The game is too old for its server.
Window_Panel {
	classes: ["Window_UI_Force_Update"]
	seal: "book"
	title: "#update_title"
	isModal: true

	function sample() { version.text = "2.4.0" }

	Text {
		id: version
		objectName: "text"
		active: text !== ""
		sizeDelta: "720x0"
		align: "center"
		font: "title"
		bold: true
		fontSize: Style.heading
		color: Style.deepGold
	}
	Body {
		sizeDelta: "720x0"
		align: "center"
		text: "#update_needed_message"
	}
	Space {}
	Button { objectName: "update_button"; text: "#update_button"; onClicked: call("OnButtonClick") }
}
