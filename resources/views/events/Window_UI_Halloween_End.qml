import QtQuick
import Game

// The end of the quiz: sells a coupon, whose discount depends on the right answers.
Window_Offer {
	id: window
	classes: ["Window_UI_Halloween_End", "Offer_Card"]
	closeOperation: "Close"
	scene: "events/halloween"
	title: "#halloween_end_title"
	message: "#halloween_end_message"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		right.text = words("Right answers: 4/5", "الإجابات الصحيحة: 4/5")
		time = "11:59:30"
		coupon.discount = "−40%"
		price = "$1.99"
	}

	subject: [
		Pumpkin_Halloween { animation: "happy" },
		Halloween_Coupon { id: coupon; objectName: "coupon"; size: 500; anchoredPosition: "190,-1020"; rotation: -7 }
	]
	Text { id: right; objectName: "subheadingText"; bold: true; fontSize: 38; color: Style.paleGold }
	Space { sizeDelta: "0x4" }
}
