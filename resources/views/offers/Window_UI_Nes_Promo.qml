import QtQuick
import Game

// Announces a new never-ending sale.
Window_Offer {
	classes: ["Window_UI_Nes_Promo"]
	title: "#nes_title"
	message: "#nes_promo_message"
	closeOperation: "Close"
	moon.sizeDelta: "760x760"

	subject: Figure {
		objectName: "spine"
		anchoredPosition: "0,10"
		sizeDelta: "960x900"
		figure: "offers/letter"
		animation: "loop"
	}
	Space {}
	Button { objectName: "nes_open"; sizeDelta: "872x132"; text: "#nes_open"; onClicked: call("OnButtonClick") }
}
