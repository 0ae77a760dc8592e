import QtQuick
import Game

// Sells a pack for a limited time: its picture, contents, time left and price.
Window_Offer {
	id: window

	property alias picture: drawing.drawing
	// What the player saves or gets extra, in a seal on the picture.
	property alias discount: discount.text
	// The contents, for screenshots: [["diamond", "60"], ...].
	property var prizes: []
	onPrizesChanged: prizes.forEach(([drawing, amount]) => reward.copy({reward: {reward: drawing, amount: amount}}))

	closeOperation: "Close"
	moon.sizeDelta: "800x800"

	subject: [
		Creature {
			id: drawing
			objectName: "picture"
			anchoredPosition: "0,-10"
			sizeDelta: "980x860"
		},
		Seal {
			id: discount
			textName: "discount"
			active: text !== ""
			anchoredPosition: Qt.point(330 * Style.forward, 300)
			sizeDelta: "220x220"
			rotation: 10 * Style.forward
		},
		// Shown when buying this pack also opens the piggy bank.
		Image {
			objectName: "piggyIcon"
			active: false
			anchoredPosition: Qt.point(-330 * Style.forward, -240)
			sizeDelta: "250x212"
			fit: "inside"
			picture: "offers/pig_full"
			takesTouches: false
		}
	]
	Row {
		objectName: "rewards"
		align: "center"
		spacing: 44
		// Shrinks a row that holds many.
		scale: Math.min(1, 1000 / Math.max(1, width))
		Template { id: reward; objectName: "reward"; Prize { objectName: "reward"; size: 92 } }
	}
	Space { sizeDelta: "0x4" }
}
