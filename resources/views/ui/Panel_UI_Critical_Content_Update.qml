import QtQuick
import Game

// A chapter needs a newer version of the game.
Window_Panel {
	classes: ["Panel_UI_Critical_Content_Update"]
	seal: "book"
	title: "#update_title"

	Body {
		sizeDelta: "720x0"
		align: "center"
		text: "#update_for_chapter_message"
	}
	Space {}
	Button { objectName: "update_button"; text: "#update_button"; onClicked: call("OnToStoreButtonPressed") }
}
