import QtQuick
import Game

// A short word to the player that goes by itself.
Node {
	classes: ["Window_Bubble_Notice"]
	place: "fill"
	blocksTouches: false

	function sample() {
		tip.active = true
		words.text = "Copied"
	}

	Row {
		id: tip
		objectName: "tip"
		active: false
		anchoredPosition: "0,-420"
		padding: [52, 28, 52, 28]
		align: "center"
		gradient: [Style.dusk, Style.night]
		outlineWidth: 2
		outlineColor: Style.gold
		radius: Style.corner
		shadowColor: Style.shadow
		shadowBlur: Style.shadowBlur

		Text {
			id: words
			objectName: "conteneText"
			widest: 860
			fontSize: Style.body
			align: "center"
			color: Style.moon
		}
	}
}
