import QtQuick
import Game

// What the progress offer is worth in total, and how long it is still for sale.
Node {
	id: frame

	property bool isNight: true
	property alias isForSale: time.active

	classes: ["Frame_UI_Progress_Offer"]
	sizeDelta: Qt.size(900, isForSale ? 190 : 124)

	function sample() {
		total.text = "480"
		percent.text = "320 %"
		active.text = Style.forward > 0 ? "Still here for 5 d" : "ما زال متاحًا لمدة 5 ي"
	}

	Row {
		place: "top"
		align: "center"
		spacing: 26
		Image { sizeDelta: "96x96"; picture: "rewards/diamond"; takesTouches: false }
		Text {
			id: total
			objectName: "getUpValueText"
			font: "title"
			bold: true
			fontSize: 96
			color: frame.isNight ? Style.paleGold : Style.plum
		}
		Column {
			align: "left"
			Label {
				objectName: "valueText"
				text: "#progress_offer_value"
				fontSize: 30
				color: frame.isNight ? Style.faintMoon : Style.faintInk
			}
			Text {
				id: percent
				objectName: "valuePercentText"
				bold: true
				fontSize: 46
				color: frame.isNight ? Style.paleGold : Style.plum
			}
		}
	}
	Row {
		id: time
		objectName: "activePanel"
		place: "bottom"
		align: "center"
		spacing: 10
		Icon { name: "clock"; sizeDelta: "36x36"; color: frame.isNight ? Style.paleGold : Style.rose }
		Text {
			id: active
			objectName: "activeText"
			fontSize: Style.caption
			color: frame.isNight ? Style.paleGold : Style.rose
		}
	}
}
