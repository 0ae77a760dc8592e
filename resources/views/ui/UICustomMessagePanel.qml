import QtQuick
import Game

// The general dialog: a message, and one or two answers.
Window_Panel {
	classes: ["Window_Custom_Message"]
	seal: "quill"
	// A tap beside the window counts as the negative answer, if there is one.
	backOperation: "OnNegativeButtonPressed"

	property string messageIconDefault: "icons/quill"
	property string messageIconBook: "icons/book"
	property string messageIconChapter: "icons/film"

	function sample() {
		titleText.text = "Please note"
		messageText.text = "We have lost the connection, at the best part of all. Please check your internet and try again."
		infoText.text = "Time: 14.02.2027 20:15:00, Platform: Android, Version: 1.0.0 \n 93828263448c8bceda516438f1194b1d"
		positiveButton.text = "Try again"
	}

	Title { id: titleText; objectName: "titleText"; sizeDelta: "720x0" }
	Divider {}
	Body {
		id: messageText
		objectName: "messageText"
		sizeDelta: "720x0"
		align: "center"
	}
	Pressable {
		objectName: "info"
		sizeDelta: "792x110"
		radius: Style.corner
		color: Style.parchment
		onClicked: call("CopyAccountId")

		Text {
			id: infoText
			objectName: "infoText"
			place: Style.start
			margin: 30
			sizeDelta: "650x0"
			align: "center"
			fontSize: Style.smallest
			color: Style.faintInk
		}
		Icon {
			name: "copy"
			place: Style.end
			margin: 30
			sizeDelta: "44x44"
			color: Style.plum
		}
	}
	Space {}
	Button {
		id: positiveButton
		objectName: "positiveButton"
		captionName: "positiveButtonText"
		onClicked: call("OnPositiveButtonPressed")
	}
	Button {
		objectName: "negativeButton"
		kind: "quiet"
		text: "#button_cancel"
		onClicked: call("OnNegativeButtonPressed")
	}
}
