import QtQuick
import Game

// The animation of a few diamonds that the player gets: they appear one by one and fly to a counter.
Node {
	classes: ["Animation_Legacy_Ad_Reward"]
	sizeDelta: "640x640"

	function sample() {
		counter.opacity = 1
		quantity.text = "63"
		diamond.copy({})
	}

	Row {
		id: counter
		objectName: "diamondsTopMenuCanvasGroup"
		opacity: 0
		place: "top"
		align: "center"
		spacing: 10
		Image { objectName: "diamondsTopMenu"; sizeDelta: "64x64"; picture: "rewards/diamond"; takesTouches: false }
		Text {
			id: quantity
			objectName: "diamondsQuantityText"
			font: "title"
			bold: true
			fontSize: 54
			color: Style.moon
		}
	}
	Node {
		objectName: "diamonds"
		Template {
			id: diamond
			objectName: "diamondReward"
			Image { sizeDelta: "120x120"; fit: "inside"; picture: "rewards/diamond"; takesTouches: false }
		}
	}
}
