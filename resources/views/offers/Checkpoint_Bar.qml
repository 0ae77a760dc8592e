import QtQuick
import Game

// A progress bar with a jewel at each checkpoint that gives a reward.
Node {
	id: bar
	classes: ["Bar_Promo_Custom_Progress"]

	property bool isNight: true
	property alias text: value.text
	property alias progress: fill.value
	// The animation of the piggy bank that fits the progress.
	readonly property string pig: fill.position <= 0 ? "closed" : fill.position >= 1 ? "opened"
		: String(20 * Math.max(1, Math.min(4, Math.round(5 * fill.position))))

	sizeDelta: "840x120"

	// For screenshots: checkpoints as positions from 0 to 1, and the text of each.
	function sample(part, words, checkpoints) {
		fill.value = part
		value.text = words
		checkpoints.forEach(([at, text]) => {
			const place = Qt.point(Style.forward > 0 ? at : 1 - at, 0.5)
			mark.copy({checkpoint: {anchorMin: place, anchorMax: place}, text: {text}, reached: {active: at <= part}})
		})
	}

	Text {
		id: value
		objectName: "value"
		place: "top"
		bold: true
		fontSize: 38
		color: bar.isNight ? Style.moon : Style.ink
	}
	Progress_Bar {
		id: fill
		objectName: "fill"
		sizeDelta: "800x20"
		color: bar.isNight ? Style.glass : Style.line
		outlineWidth: bar.isNight ? 2 : 0
		outlineColor: Style.hairline
	}
	Node {
		objectName: "checkpointRoot"
		sizeDelta: "800x20"

		Template {
			id: mark
			objectName: "checkpoint"

			Image {
				objectName: "checkpoint"
				sizeDelta: "34x34"
				rotation: 45
				color: "white"
				gradient: [Style.plum, Style.dusk]
				outlineWidth: 3
				outlineColor: Style.paleGold
				takesTouches: false

				Image { objectName: "reached"; active: false; place: "fill"; gradient: Style.gilt; takesTouches: false }
				Node {
					rotation: -45
					Text {
						objectName: "text"
						anchoredPosition: "0,-46"
						fontSize: 30
						bold: true
						color: bar.isNight ? Style.paleGold : Style.plum
					}
				}
			}
		}
	}
}
