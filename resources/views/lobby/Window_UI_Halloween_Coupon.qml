import QtQuick
import Game

// The coupon that the player has bought after the Halloween quiz: says which books can use it, offers to use it in this
// one, or says that it is in use.
Window_Offer {
	id: window
	classes: ["Window_UI_Halloween_Coupon", "Coupon_Info"]
	closeOperation: "Close"
	scene: "events/halloween"
	title: "#halloween_coupon_title"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		coupon.discount = "−40%"
		description.text = words("In this one, 40% off, until you have read it to the end?",
			"في هذا الكتاب، خصم 40% حتى آخر صفحة؟")
	}

	subject: [
		Pumpkin_Halloween { animation: "winking" },
		Halloween_Coupon {
			id: coupon
			objectName: "coupon"
			isBought: true
			size: 540
			anchoredPosition: "0,-1010"
			rotation: -4
		}
	]
	Body {
		id: description
		objectName: "description"
		sizeDelta: "840x0"
		align: "center"
		fontSize: 40
		color: Style.moon
	}
	Space {}
	Button {
		objectName: "useButton"
		sizeDelta: "872x132"
		kind: "halloween"
		text: "#halloween_coupon_use"
		onClicked: call("OnActivatePressed")
	}
	Button {
		objectName: "okButton"
		active: false
		sizeDelta: "872x132"
		kind: "halloween"
		text: "#button_ok"
		onClicked: call("Close")
	}
}
