import QtQuick
import Game

// How many outfits, haircuts and answers the player has tickets for.
Tooltip {
	classes: ["Panel_Tickets_Tooltip"]

	function sample() { outfits.count = haircuts.count = choices.count = "2" }

	component Tickets: Row {
		id: row
		property string ticket
		property alias count: number.text
		align: "center"
		spacing: 20
		Image { sizeDelta: "72x72"; fit: "inside"; picture: "rewards/" + row.ticket; takesTouches: false }
		Body { id: number; objectName: "tooltipText"; bold: true; color: Style.moon }
	}

	Tickets { id: outfits; ticket: "outfit_ticket" }
	Tickets { id: haircuts; ticket: "haircut_ticket" }
	Tickets { id: choices; ticket: "choice_ticket" }
}
