import QtQuick
import Game

// Offers the hour pass to a player who lacks diamonds in a chapter: everything in it is free for an hour.
Window_Offer {
	classes: ["Window_UI_Hourly_Pass_Info"]
	title: "#hour_pass_title"
	message: "#hour_pass_message"
	isModal: true
	scene: "events/hour"

	function sample() { buy.price = "$0.99" }

	Space {}
	Price_Button { id: buy; objectName: "passButton"; sizeDelta: "872x132"; onClicked: call("OnAccept") }
	Button { objectName: "rejectButton"; kind: "quiet"; isNight: true; sizeDelta: "872x76"; text: "#hour_pass_reject"; onClicked: call("OnReject") }
}
