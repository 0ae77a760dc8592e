import QtQuick
import Game

// Where the player types a code that support gave him.
Window_Panel {
	classes: ["Window_Support_Code"]
	title: "#support_code_title"

	function sample() { code.text = "MOON-2031" }

	Body { sizeDelta: "720x0"; align: "center"; text: "#support_code_message" }
	Text_Field { id: code; objectName: "inputField"; sizeDelta: "792x110"; placeholder: "#support_code_hint" }
	Button { objectName: "confirm"; text: "#claim"; onClicked: call("OnConfirm") }
}
