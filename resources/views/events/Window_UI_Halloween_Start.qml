import QtQuick
import Game

// Offers to start the Halloween quiz, and shows how long that is still possible.
Window_Offer {
	classes: ["Window_UI_Halloween_Start"]
	closeOperation: "Close"
	scene: "events/halloween"
	title: "#halloween_start_title"
	message: "#halloween_start_message"
	subject: Pumpkin_Halloween { animation: "winking" }

	function sample() { time = "47:12:30" }

	Space { sizeDelta: "0x4" }
	Button {
		objectName: "startButton"
		sizeDelta: "872x132"
		kind: "halloween"
		text: "#halloween_start"
		onClicked: call("OnStartButtonClick")
	}
	Button {
		objectName: "laterButton"
		kind: "quiet"
		isNight: true
		sizeDelta: "872x76"
		text: "#halloween_later"
		onClicked: call("Close")
	}
}
