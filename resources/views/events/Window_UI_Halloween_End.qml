import QtQuick
import Game

// The quiz is over: what the right answers are worth, written on a coupon.
Window_Offer {
	id: window
	backOperation: "OnShadeClick"
	closeOperation: "OnShadeClick"
	scene: "events/halloween"
	title: "#halloween_end_title"
	message: "#halloween_end_message"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		right.text = words("Right answers: 4/5", "الإجابات الصحيحة: 4/5")
		timer.text = "11:59:30"
		coupon.discount = "−40%"
		buy.price = "$1.99"
	}

	subject: [
		Pumpkin_Halloween { mood: "happy" },
		Halloween_Coupon { id: coupon; objectName: "coupon"; size: 500; anchoredPosition: "190,-1020"; rotation: -7 }
	]
	Row {
		align: "center"
		spacing: 20
		Text { id: right; objectName: "subheadingText"; bold: true; fontSize: 34; color: Style.paleGold }
		Jewel {}
		Timer_Label { id: timer; objectName: "countdown"; color: Style.paleGold }
	}
	Space { sizeDelta: "0x4" }
	Price_Button { id: buy; objectName: "buyButton"; sizeDelta: "872x132"; onClicked: call("OnButtonClick") }
}
