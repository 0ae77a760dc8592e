import QtQuick
import Game

// One answer of the quiz. Once chosen, it shows the lamp's comment and whether it was right.
Pressable {
	id: answer

	property alias text: words.text

	component Look: Image {
		place: "fill"
		radius: 56
		outlineWidth: 3
		outlineColor: Style.paleGold
		takesTouches: false
	}
	component Words: Label {
		place: "fill"
		margin: 20
		bold: true
		align: "center"
		fontSize: 42
		smallestFontSize: Style.caption
		color: Style.moon
	}

	classes: ["Answer_Halloween_Quiz"]
	objectName: "answers"
	buttonId: "answer"
	isTemplate: true
	sizeDelta: "872x112"
	radius: 56
	color: "transparent"
	onClicked: call("OnAnswer", this)

	Node {
		objectName: "animatedContainer"
		place: "fill"

		Look {
			objectName: "defaultOverlay"
			gradient: [Style.glass]
			outlineColor: Style.hairline
			Words { id: words; objectName: "text" }
		}
		Look {
			objectName: "rightOverlay"
			active: false
			gradient: Style.coupon
			Words { objectName: "rightText" }
		}
		Look {
			objectName: "wrongOverlay"
			active: false
			gradient: Style.dayPass
			Words { objectName: "wrongText" }
		}
		Look {
			objectName: "buyOverlay"
			active: false
			gradient: Style.gilt
			Words { objectName: "buyText"; color: Style.giltInk }
		}
	}
}
