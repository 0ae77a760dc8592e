import QtQuick
import Game

// A tip of a few lines.
Tooltip {
	classes: ["Panel_Text_Tooltip"]

	function sample() {
		title.text = "Golden keys"
		words.text = "Each opens one chapter. A new one comes every two hours."
	}

	Body { id: title; objectName: "tooltipText"; widest: 560; bold: true; color: Style.paleGold }
	Body { id: words; objectName: "tooltipText"; widest: 560; color: Style.moon }
	Body { objectName: "tooltipText"; widest: 560; active: false; color: Style.moon }
	Body { objectName: "tooltipText"; widest: 560; active: false; color: Style.moon }
}
