import QtQuick
import Game

// Announces that the previews of all stories sell the day pass for a while.
Window_Offer {
	classes: ["Window_UI_Daily_Pass_Promo"]
	closeOperation: "Close"
	title: "#day_pass_title"
	message: "#day_pass_message"
	scene: "events/day_off"

	Space {}
	Button { objectName: "okButton"; sizeDelta: "872x132"; text: "#day_pass_choose"; onClicked: call("Close") }
}
