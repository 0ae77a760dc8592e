import QtQuick
import Game

// A coupon for one story of the player's choice.
Window_Offer {
	id: window

	classes: ["Window_UI_Sale_Book_Price_Promo", "Offer_Card"]
	title: "#coupon_title"
	closeOperation: "Close"
	moon.sizeDelta: "760x760"

	function sample() {
		coupon.discount = "−30%"
		time = "23:10"
		price = "$2.99"
		words.text = Style.forward > 0 ? "Everything in one story costs 30% fewer diamonds. You choose which."
			: "كل ما ثمنه ماس في قصة واحدة أرخص بنسبة 30%، والقصة تختارينها أنتِ."
	}

	subject: Coupon { id: coupon; objectName: "coupon"; rotation: -6 }
	Body {
		id: words
		objectName: "description"
		sizeDelta: "840x0"
		align: "center"
		fontSize: 40
		color: Style.moon
	}
	Space {}
}
