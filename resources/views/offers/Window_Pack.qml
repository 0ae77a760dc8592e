import QtQuick
import Game

// A pack that is offered for a while: the thing that it comes in, what lies in it, for how long and for how much.
Window_Offer {
	id: window

	property alias picture: drawing.drawing
	// What the player saves or gets on top, in a seal on the picture.
	property alias discount: discount.text
	// For pictures: [["diamond", "60"], ...].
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
		// Whoever buys this pack opens the piggy bank too.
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
		// However many there are, they fit.
		scale: Math.min(1, 1000 / Math.max(1, width))
		Template { id: reward; objectName: "reward"; Prize { objectName: "reward"; size: 92 } }
	}
	Space { sizeDelta: "0x4" }
}
