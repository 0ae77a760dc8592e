import QtQuick
import Game

// From the page of a story: what a membership would change in it.
Window_Offer {
	classes: ["Window_UI_Subscription_Plot"]
	title: "#member_title"
	message: "#member_plot_message"
	closeOperation: "Close"
	moon.sizeDelta: "780x780"

	subject: Image {
		anchoredPosition: "0,-10"
		sizeDelta: "980x816"
		picture: "shop/opera_glasses"
		takesTouches: false
	}
	Space {}
	Button { objectName: "member_look"; sizeDelta: "872x132"; text: "#member_look"; onClicked: call("OnSubscriptionPressed") }
}
