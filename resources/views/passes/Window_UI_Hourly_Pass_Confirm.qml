import QtQuick
import Game

// Asks again when the player declines the hour pass, because it won't be offered again in this story.
Window_Question {
	classes: ["Window_UI_Hourly_Pass_Confirm"]
	title: "#hour_pass_confirm_title"
	message: "#hour_pass_confirm_message"
	reward: "hour_pass"
	yes: "#hour_pass_confirm_back"
	no: "#hour_pass_reject"
	isModal: true
	yesOperation: "OnAccept"
	noOperation: "OnReject"
}
