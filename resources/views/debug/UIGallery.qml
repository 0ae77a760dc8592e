import QtQuick
import Game

// All views of the game, to look at each of them without playing up to it.
Node {
	classes: ["Gallery"]
	place: "fill"

	// The class fills the list.
	function sample() {}

	Image {
		place: "fill"
		gradient: [Style.night, Style.dusk, Style.plum]
	}
	Text {
		place: "top stretch"
		margin: 60
		sizeDelta: "0x110"
		text: "Views"
		font: "title"
		fontSize: 72
		align: "center"
		color: Style.paleGold
	}
	Scroll_View {
		anchorMin: "0,0"
		anchorMax: "1,1"
		sizeDelta: "0x-220"
		anchoredPosition: "0,-110"

		Column {
			objectName: "list"
			place: "top"
			sizeDelta: "960x0"
			padding: [0, 0, 0, 60]
			spacing: 20
			stretches: true

			Template {
				objectName: "entry"
				Plain_Button {
					classes: ["Row_View"]
					sizeDelta: "0x92"
					radius: Style.corner
					color: pressed ? Style.line : Style.paper
					onClicked: call("OnViewChosen", name.text)

					Text {
						id: name
						objectName: "name"
						place: "fill"
						align: "center"
						fontSize: 38
						color: Style.ink
					}
				}
			}
		}
	}

	// The chosen view lies here, in front of the list.
	Node {
		objectName: "stage"
		place: "fill"
		active: false

		Image {
			place: "fill"
			gradient: [Style.dusk, Style.plum]
			takesTouches: true
		}
		Node {
			objectName: "shownView"
			place: "fill"
		}
		Button {
			objectName: "Back"
			place: "bottom"
			margin: 40
			text: "Back"
			onClicked: call("OnBackPressed")
		}
	}
}
