import QtQuick
import Game

// A window: paper in a gilt frame, in front of the darkened screen. What it holds stands below its title, one below the
// other.
Node {
	id: window

	default property alias content: rows.data
	property string title
	property bool closable: true
	property real breadth: 920
	// Night in place of the paper, for what is festive. Words on it take the colour Style.moon.
	property bool isNight: false
	signal closed

	place: "fill"

	Image {
		objectName: "shade"
		place: "fill"
		color: Style.shade
		opacity: 0.7
	}
	Back_Area {}
	Column {
		objectName: "panel"
		sizeDelta: Qt.size(window.breadth, 0)
		padding: Style.margin
		spacing: Style.gap
		align: "top"
		picture: window.isNight ? "frame/night" : "frame/paper"
		pictureBorder: 100
		color: "white"
		shadowColor: "#80100428"
		shadowBlur: 48
		takesTouches: true

		Title {
			objectName: "title"
			active: text !== ""
			sizeDelta: Qt.size(window.breadth - 2 * Style.margin - 140, 0)
			text: window.title
			color: window.isNight ? Style.paleGold : Style.ink
		}
		Divider { active: window.title !== "" }
		Column {
			id: rows
			objectName: "content"
			sizeDelta: Qt.size(window.breadth - 2 * Style.margin, 0)
			spacing: Style.gap
			align: "top"
		}
		Node {
			place: "fill"

			Icon_Button {
				objectName: "closeButton"
				active: window.closable
				place: "top right"
				margin: -16
				icon: "close"
				onClicked: window.closed()
			}
		}
	}
}
