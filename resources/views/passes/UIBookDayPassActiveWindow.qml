import QtQuick
import Game

// Says how much longer a book that the player has opened for a day stays open.
Window_Offer {
	id: window
	classes: ["Window_UI_Book_DayPassActive"]
	closeOperation: "Close"
	title: "#book_day_active_title"
	message: "#book_day_active_message"
	scene: "events/afternoon"

	function sample() {
		cover.book = "splash/waltz"
		timer.time = "23:59:41"
	}

	subject: [
		Book_Cover {
			id: cover
			anchoredPosition: "0,-776"
			sizeDelta: "420x560"
			rotation: -2
		},
		Time_Flag { id: timer; objectName: "BookTimer"; classes: ["Countdown"]; anchoredPosition: "0,-466" }
	]
	Space {}
	Button { objectName: "okButton"; sizeDelta: "872x132"; text: "#reward_thanks"; onClicked: call("Close") }
}
