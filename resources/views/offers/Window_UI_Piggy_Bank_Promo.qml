import QtQuick
import Game

// Introduces a new piggy bank. It is made of glass, so its contents are visible.
Window_Offer {
	classes: ["Window_UI_Piggy_Bank_Promo"]
	title: "#pig_promo_title"
	message: "#pig_promo_message"
	closeOperation: "Close"
	moon.sizeDelta: "800x800"
	parts: Pig_Tips {}

	subject: Figure {
		anchoredPosition: "0,-20"
		sizeDelta: "1010x842"
		figure: "offers/pig"
		animation: "closed"
	}
	Space {}
	Button { objectName: "pig_promo_button"; sizeDelta: "872x132"; text: "#pig_promo_button"; onClicked: call("Close") }
}
