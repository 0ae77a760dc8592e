import QtQuick
import Game

// A bubble beside a control, with a tip that points to it. The class says where it stands.
Node {
	classes: ["Panel_Text_Tooltip"]
	place: "fill"

	function sample() {
		title.text = "Golden keys"
		words.text = "Each opens one chapter. A new one comes every three hours."
	}

	Plain_Button {
		objectName: "background"
		place: "fill"
		color: "transparent"
		onClicked: call("OnPointerClick")
	}
	Node {
		objectName: "tooltipRoot"

		Node {
			objectName: "tooltipbeijing"

			Column {
				id: bubble
				objectName: "bubble"
				pivot: "0.5,1"
				anchoredPosition: "0,-20"
				padding: [36, 24, 36, 26]
				spacing: Style.smallGap / 2
				align: Style.start
				color: Style.dusk
				radius: Style.corner
				outlineWidth: 3
				outlineColor: Style.gold
				shadowColor: Style.shadow
				shadowBlur: Style.shadowBlur
				shadowOffset: Style.shadowOffset
				takesTouches: false

				Body { id: title; objectName: "tooltipText"; widest: 560; bold: true; color: Style.paleGold }
				Body { id: words; objectName: "tooltipText"; widest: 560; color: Style.moon }
				Body { objectName: "tooltipText"; widest: 560; active: false; color: Style.moon }
				Body { objectName: "tooltipText"; widest: 560; active: false; color: Style.moon }
			}
			Image {
				objectName: "arrow"
				pivot: "0.5,1"
				sizeDelta: "48x24"
				picture: "frame/tip"
				takesTouches: false
			}
		}
	}
}
