import QtQuick
import Game

// Explains a coupon, offers to use it in this story, or says that the story already uses it.
Window_Offer {
	id: window

	classes: ["Window_UI_Sale_Book_Price_Info", "Coupon_Info"]
	title: "#coupon_title"
	closeOperation: "Close"
	moon.sizeDelta: "760x760"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		coupon.discount = "−30%"
		coupon.isBought = true
		description.text = words("30% fewer diamonds for everything in this story? A coupon can be used only once.",
			"خصم 30% على كل ما ثمنه ماس في هذه القصة؟ تُستخدم القسيمة مرة واحدة فقط.")
		use.active = true
		ok.active = false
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
