import QtQuick
import Game

// The receipt for the progress offer: the diamonds paid at once, and those still to come.
Window_Receipt {
	id: window

	person: ""
	thing: "offers/book"

	function sample() {
		frame.sample()
		show([["diamond", Style.forward > 0 ? "Diamonds" : "الماس", "60"]])
	}

	Progress_Frame { id: frame; objectName: "frame"; isNight: false }
}
