import QtQuick
import Game

// One choice out of a list that opens when it is pressed. For development screens.
Plain_Button {
	id: dropdown

	sizeDelta: "520x88"
	radius: 20
	color: "#f1ebf6"
	onClicked: call("OnDropdownPressed")
	Component.onCompleted: classes = ["Dropdown", ...classes]

	Text {
		objectName: "caption"
		place: "fill"
		margin: 24
		align: "left"
		color: "#3a2a44"
	}
	Image {
		place: "right"
		margin: 32
		sizeDelta: "16x16"
		rotation: 45
		color: "#a465cc"
		takesTouches: false
	}
	Plain_Button {
		objectName: "shade"
		active: false
		place: "fill"
		color: "transparent"
		onClicked: call("OnDropdownPressed")

		Scroll_View {
			objectName: "list"
			pivot: "0,1"
			sizeDelta: "520x600"
			color: "white"
			outlineWidth: 2
			outlineColor: "#d9cfe2"

			Column {
				objectName: "rows"
				sizeDelta: "520x0"
			}
		}
	}
	Template {
		objectName: "option"

		Plain_Button {
			sizeDelta: "520x80"
			color: pressed ? "#e3d6ee" : "transparent"

			Text {
				place: "fill"
				margin: 24
				align: "left"
				color: "#3a2a44"
			}
		}
	}
}
