import QtQuick
import Game

// The bought coupon: where it can be used, whether here, or that it is in use already.
Window_Offer {
	id: window
	closeOperation: "Close"
	scene: "events/halloween"
	title: "#halloween_coupon_title"

	function sample() { coupon.discount = "−30%" }

	component Words: Column {
		property alias text: words.text

		align: "top"
		Body {
			id: words
			objectName: "descriptions"
			sizeDelta: "840x0"
			align: "center"
			fontSize: 40
			color: Style.moon
		}
	}

	subject: [
		Pumpkin_Halloween { mood: "winking" },
		Halloween_Coupon {
			id: coupon
			objectName: "coupon"
			isBought: true
			size: 540
			anchoredPosition: "0,-1010"
			rotation: -4
		}
	]
	Words { objectName: "groupToActivate"; text: "#halloween_coupon_activate" }
	Words { objectName: "groupAlreadyActivated"; active: false; text: "#halloween_coupon_active" }
	Words { objectName: "groupInfo"; active: false; text: "#halloween_coupon_info" }
	Space {}
	Button {
		objectName: "button"
		sizeDelta: "872x132"
		kind: "halloween"
		text: "#halloween_coupon_use"
		onClicked: call("OnButtonClick")
	}
}
