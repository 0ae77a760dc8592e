import QtQuick
import Game

// The quiz can begin, as long as the candle burns.
Window_Offer {
	closeOperation: "Close"
	scene: "events/halloween"
	title: "#halloween_start_title"
	message: "#halloween_start_message"
	subject: Pumpkin_Halloween { mood: "winking" }

	function sample() { timer.text = "47:12:30" }

	Timer_Label { id: timer; objectName: "countdown"; color: Style.paleGold }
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
