import QtQuick
import Game

// One single thing that the player has bought, or could not.
Window_Letter {
	id: window

	property string heading: "#purchase_rejected"
	property string message
	property alias isFailed: failed.active

	isModal: true

	Title { objectName: "headingText"; sizeDelta: "800x0"; text: window.heading }
	Body { objectName: "message"; active: !window.isFailed; sizeDelta: "760x0"; align: "center"; text: window.message }
	Body {
		id: failed
		objectName: "failPurchaseDescription"
		active: false
		sizeDelta: "760x0"
		align: "center"
		text: "#purchase_failed"
	}
	Space { sizeDelta: "0x2" }
	Button {
		objectName: "button"
		captionName: "buttonText"
		sizeDelta: "872x124"
		text: window.isFailed ? "#button_ok" : "#purchase_button_collect"
		onClicked: call("OnButtonClick")
	}
}
