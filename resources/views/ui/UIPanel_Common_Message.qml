import QtQuick
import Game

// The message that any feature can show.
Window_Panel {
	classes: ["Panel_Common_Message"]
	closeOperation: "OnClosePressed"
	backOperation: "OnBackPressed"

	function sample() {
		title.text = "The ink has run dry"
		message.text = "We could not reach the story. Please look at your connection and try again in a moment."
		loadPanel.active = false
	}

	Column {
		objectName: "warningContent"
		sizeDelta: "792x0"
		padding: [0, 20, 0, 20]
		spacing: Style.gap
		align: "top"

		Title {
			id: title
			objectName: "title"
			sizeDelta: "700x0"
			fontSize: 56
		}
		Divider { active: title.active && message.active }
		Body {
			id: message
			objectName: "message"
			sizeDelta: "720x0"
			align: "center"
		}
	}
	Spinner { id: loadPanel; objectName: "loadPanel" }
}
