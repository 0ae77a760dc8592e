import QtQuick
import Game

// A button that says what it costs, and what it cost before.
Button {
	id: button

	property string price
	property string oldPrice
	// A drawing of resources/pictures/rewards; none for money.
	property string currency

	buttonId: objectName || "price"
	kind: "gold"

	Row {
		place: "center"
		align: "center"
		spacing: 12

		Image {
			active: button.currency !== ""
			picture: button.currency ? "rewards/" + button.currency : ""
			opacity: button.interactableInTree ? 1 : 0.4
			sizeDelta: "60x60"
			takesTouches: false
		}
		Text {
			objectName: "price"
			text: button.price
			bold: true
			fontSize: 44
			color: button.ink
		}
		Text {
			id: before

			readonly property color ink: button.interactableInTree ? "#7d5223" : Style.faintInk

			objectName: "oldPrice"
			active: button.oldPrice !== ""
			text: button.oldPrice
			fontSize: 32
			color: ink

			Image {
				anchorMin: "0,0.5"
				anchorMax: "1,0.5"
				sizeDelta: "8x3"
				color: before.ink
				takesTouches: false
			}
		}
	}
}
