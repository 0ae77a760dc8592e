import QtQuick
import Game

// Promotes the makers' other game, with a postcard.
Window_Offer {
	classes: ["Window_UI_Halvetta_Promo"]
	title: "#sister_title"
	message: "#sister_message"
	closeOperation: "Close"
	moon.sizeDelta: "780x780"

	subject: Image {
		anchoredPosition: "0,-6"
		sizeDelta: "980x820"
		fit: "inside"
		picture: "offers/postcard"
		takesTouches: false
	}
	Space {}
	Button {
		objectName: "confirmButton"
		sizeDelta: "872x132"
		text: "#sister_visit"
		onClicked: call("OnConfirmPressed")
	}
	Button { objectName: "button_cancel"; kind: "quiet"; isNight: true; sizeDelta: "872x76"; text: "#button_cancel"; onClicked: call("Close") }
}
