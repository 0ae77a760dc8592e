import QtQuick
import Game

// What the coupon is for, whether it shall be used in this story, or that it is.
Window_Offer {
	id: window

	classes: ["Window_UI_Sale_Book_Price_Info"]
	title: "#coupon_title"
	closeOperation: "Close"
	moon.sizeDelta: "760x760"

	function sample() { show(true) }
	// For pictures: in a story's preview, or without one.
	function show(canBeUsed) {
		coupon.discount = "−30%"
		coupon.isBought = true
		description.text = canBeUsed ? "#coupon_activate" : "#coupon_info"
		use.active = canBeUsed
		ok.active = !canBeUsed
	}

	subject: Coupon { id: coupon; objectName: "coupon"; rotation: -6 }
	Body {
		id: description
		objectName: "description"
		sizeDelta: "860x0"
		align: "center"
		fontSize: 40
		color: Style.moon
	}
	Space {}
	Button {
		id: use
		objectName: "useButton"
		active: false
		kind: "coupon"
		sizeDelta: "872x132"
		text: "#coupon_use"
		onClicked: call("OnActivatePressed")
	}
	Button { id: ok; objectName: "okButton"; sizeDelta: "872x132"; text: "#button_ok"; onClicked: call("Close") }
}
