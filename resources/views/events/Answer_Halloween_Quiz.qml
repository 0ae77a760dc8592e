import QtQuick
import Game

// One answer of the quiz, and what the lamp thinks of it.
Pressable {
	id: answer

	property string text
	// "default", "right", "wrong" or "buy".
	property string state: "default"

	component Look: Image {
		property string state

		active: answer.state === state
		place: "fill"
		radius: 56
		outlineWidth: 3
		takesTouches: false
	}
	component Remark: Label {
		place: "fill"
		margin: 20
		bold: true
		align: "center"
		fontSize: 42
		smallestFontSize: Style.caption
		color: Style.moon
	}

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
			active: answer.state !== "buy"
			state: "default"
			gradient: [Style.glass]
			outlineColor: Style.hairline
		}
		Look {
			objectName: "rightOverlay"
			state: "right"
			gradient: Style.coupon
			outlineColor: Style.paleGold
			Remark { objectName: "rightText" }
		}
		Look {
			objectName: "wrongOverlay"
			state: "wrong"
			gradient: Style.dayPass
			outlineColor: Style.paleGold
			Remark { objectName: "wrongText" }
		}
		Look { objectName: "buyOverlay"; state: "buy"; gradient: Style.gilt; outlineColor: Style.paleGold }
		Remark {
			objectName: "text"
			active: answer.state === "default" || answer.state === "buy"
			text: answer.text
			color: answer.state === "buy" ? Style.giltInk : Style.moon
		}
	}
}
