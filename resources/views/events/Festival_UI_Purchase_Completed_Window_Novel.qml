import QtQuick
import Game

// The receipt for the diamonds of the novel festival, sometimes sold with a lower price for the new novel.
Window_Receipt {
	person: ""
	thing: "events/paper_boat_lit"

	Node {
		objectName: "ribbon"
		active: false
		sizeDelta: "792x110"
		Row {
			place: "center"
			align: "center"
			spacing: 18
			Body { text: "#purchase_festival_price"; wraps: false }
			Text { objectName: "priceText"; font: "title"; bold: true; fontSize: 56; color: Style.plum }
		}
	}
}
