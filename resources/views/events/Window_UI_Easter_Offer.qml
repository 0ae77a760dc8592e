import QtQuick
import Game

// The Easter hunt: how many eggs the player has caught, and the rewards at certain numbers of eggs.
Window_Offer {
	id: window
	classes: ["Window_UI_Easter_Offer"]
	closeOperation: "Close"
	scene: "events/easter"
	title: "#easter_title"
	message: "#easter_message"
	subject: Figure { anchoredPosition: "50,-800"; sizeDelta: "960x800"; figure: "events/brood"; animation: "idle" }

	function sample() {
		time = "62:14:09"
		bar.value = 0.6
		count.text = "12/20"
		confirm.active = false
		collect.active = true
		for (const place of [0.25, 0.5])
			mark.copy({separator: {at: place}})
	}

	Node {
		sizeDelta: "872x120"

		Progress_Bar {
			id: bar
			objectName: "progressBar"
			sizeDelta: "760x34"
			anchoredPosition: Qt.point(-20 * Style.forward, 0)
		}
		Node {
			objectName: "marks"
			sizeDelta: "760x34"
			anchoredPosition: Qt.point(-20 * Style.forward, 0)

			Template {
				id: mark
				objectName: "separatorTemplate"
				Image {
					// The position on the bar, from 0 to 1.
					property real at: 0.5

					objectName: "separator"
					anchorMin: Qt.point(Style.forward > 0 ? at : 1 - at, 0.5)
					anchorMax: Qt.point(Style.forward > 0 ? at : 1 - at, 0.5)
					sizeDelta: "62x62"
					picture: "rewards/gift"
					takesTouches: false
				}
			}
		}
		Image { place: Style.end; sizeDelta: "120x120"; picture: "events/egg"; rotation: 9; takesTouches: false }
	}
	Text { id: count; objectName: "eggsText"; bold: true; fontSize: 40; color: Style.moon }
	Space {}
	Button {
		id: confirm
		objectName: "confirmButton"
		sizeDelta: "872x132"
		text: "#easter_hunt"
		onClicked: call("Close")
	}
	Button {
		id: collect
		objectName: "collectButton"
		active: false
		sizeDelta: "872x132"
		text: "#claim"
		onClicked: call("OnCollect")
	}
}
