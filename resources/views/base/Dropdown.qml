import QtQuick
import Game

// One choice out of a list that opens when it is pressed. For development screens.
Plain_Button {
	id: dropdown

	sizeDelta: "520x88"
	radius: Style.corner
	color: Style.parchment
	onClicked: call("OnDropdownPressed")
	Component.onCompleted: classes = ["Dropdown", ...classes]

	Text {
		objectName: "caption"
		place: "fill"
		margin: 24
		align: "left"
		color: Style.ink
	}
	Image {
		place: "right"
		margin: 32
		sizeDelta: "16x16"
		rotation: 45
		color: Style.violet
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
			color: Style.paper
			outlineWidth: 2
			outlineColor: Style.gold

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
			color: pressed ? Style.parchment : "transparent"

			Text {
				place: "fill"
				margin: 24
				align: "left"
				color: Style.ink
			}
		}
	}
}
