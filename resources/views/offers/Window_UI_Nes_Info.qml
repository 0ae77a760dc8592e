import QtQuick
import Game

// Explains the never-ending sale in three sentences.
Window_Letter {
	classes: ["Window_UI_Nes_Info"]
	thing: "offers/letter"
	creature.animation: "loop"
	title: "#nes_title"
	closeOperation: "Close"

	function sample() { timer.text = Style.forward > 0 ? "1 d 23 h 12 m" : "1 ي 23 س 12 د" }

	Timer_Label { id: timer; objectName: "countdown" }
	Body { sizeDelta: "820x0"; align: "center"; text: "#nes_info_1" }
	Body { sizeDelta: "820x0"; align: "center"; text: "#nes_info_2" }
	Space { sizeDelta: "0x2" }
	Button { objectName: "button_ok"; sizeDelta: "872x116"; text: "#button_ok"; onClicked: call("Close") }
}
