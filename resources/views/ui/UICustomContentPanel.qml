import QtQuick
import Game

// A title and a text of any length.
Window_Panel {
	classes: ["Window_Custom_Content"]
	closeOperation: "Close"
	backOperation: "Close"

	function sample() {
		title.text = "How hearts are won"
		message.text = "Some choices cost diamonds. They open a scene that others never see.\n\n".repeat(5).trim()
	}

	Title {
		id: title
		objectName: "titleText"
		sizeDelta: "680x0"
	}
	Divider {}
	Scroll_View {
		objectName: "scrollView"
		sizeDelta: Qt.size(792, Math.min(1100, message.height))

		Body {
			id: message
			objectName: "messageText"
			place: "top"
			sizeDelta: "780x0"
		}
	}
}
