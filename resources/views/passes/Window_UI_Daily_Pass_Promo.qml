import QtQuick
import Game

// The day pass can be had for a while, in the preview of any story.
Window_Offer {
	classes: ["Window_UI_Daily_Pass_Promo"]
	closeOperation: "Close"
	title: "#day_pass_title"
	message: "#day_pass_message"
	moon.sizeDelta: "820x820"

	subject: Reward_Medal { isOnMoon: true; reward: "day_pass"; scale: 2.6; anchoredPosition: "0,-104" }
	Space {}
	Button { objectName: "okButton"; sizeDelta: "872x132"; text: "#day_pass_choose"; onClicked: call("Close") }
}
