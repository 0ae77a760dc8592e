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
		gradient: ["#4a2a68", "#b473de"]
	}
	Text {
		place: "top stretch"
		margin: 60
		sizeDelta: "0x110"
		text: "Views"
		font: "title"
		fontSize: 72
		align: "center"
	}
	Column {
		objectName: "list"
		place: "top"
		anchoredPosition: "0,-230"
		sizeDelta: "960x0"
		spacing: 20
		stretches: true

		Template {
			objectName: "entry"
			Plain_Button {
				sizeDelta: "0x92"
				radius: 46
				color: pressed ? "#e6d6f2" : "white"
				onClicked: call("OnViewChosen", name.text)

				Text {
					id: name
					objectName: "name"
					place: "fill"
					align: "center"
					fontSize: 38
					color: "#3b2a4a"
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
			color: "#6b4a86"
			takesTouches: true
		}
		Node {
			objectName: "shownView"
			place: "fill"
		}
		Button {
			place: "bottom"
			margin: 40
			text: "Back"
			onClicked: call("OnBackPressed")
		}
	}
}
