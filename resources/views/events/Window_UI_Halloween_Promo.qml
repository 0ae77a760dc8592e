import QtQuick
import Game

// Announces the Halloween quiz.
Window_Offer {
	classes: ["Window_UI_Halloween_Promo"]
	closeOperation: "Close"
	scene: "events/halloween"
	title: "#halloween_title"
	message: "#halloween_message"
	subject: Pumpkin_Halloween {}

	Space {}
	Button {
		objectName: "okButton"
		sizeDelta: "872x132"
		kind: "halloween"
		text: "#halloween_see"
		onClicked: call("Close")
	}
}
