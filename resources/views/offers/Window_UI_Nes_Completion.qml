import QtQuick
import Game

// Says that the never-ending sale is over.
Window_Offer {
	classes: ["Window_UI_Nes_Completion"]
	title: "#nes_end_title"
	message: "#nes_end_message"
	isModal: true
	moon.sizeDelta: "760x760"

	subject: Figure {
		objectName: "spine"
		anchoredPosition: "0,-20"
		sizeDelta: "1000x560"
		rotation: -4
		figure: "offers/last_letter"
		animation: "loop_final"
	}
	Space {}
	Button { objectName: "button_ok"; sizeDelta: "872x132"; text: "#button_ok"; onClicked: call("Close") }
}
