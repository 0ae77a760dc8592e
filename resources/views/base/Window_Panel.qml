import QtQuick
import Game

// A window: paper in a gilt frame, in front of the darkened screen. What it holds stands below its title, one below the
// other. Its class finds the animation as closableWindow.
Node {
	id: window

	default property alias content: rows.data
	property string title
	property real breadth: 920
	// The drawing in the seal on the upper edge, if it has one.
	property string seal
	property alias isNight: paper.isNight
	// What the close button calls; without it there is none. And the same for a tap beside the window.
	property string closeOperation
	property alias backOperation: beside.operation
	// The player has to answer: a tap beside the window does nothing.
	property bool isModal: false

	// The class that shows and hides it, Window_Common_Closable or one derived from it.
	property string animation: "Window_Common_Closable"
	readonly property Node canvasGroup: group
	readonly property Node shading: shade

	place: "fill"
	Component.onCompleted: classes = [...classes, animation]

	Image {
		id: shade
		objectName: "shade"
		place: "fill"
		color: Style.shade
	}
	Node {
		id: group
		objectName: "window"
		place: "fill"

		Back_Area { id: beside; active: !window.isModal }
		Paper {
			id: paper
			objectName: "panel"
			sizeDelta: Qt.size(window.breadth, 0)
			padding: [Style.margin, window.seal ? 116 : Style.margin, Style.margin, Style.margin]
			// A window that would not fit on the screen is shown smaller.
			scale: Math.min(1, (window.height - 240) / Math.max(1, height))
			shadowColor: "#80100428"
			shadowBlur: 48

			Title {
				active: window.title !== ""
				sizeDelta: Qt.size(window.breadth - 2 * Style.margin - 120, 0)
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

				Seal {
					active: window.seal !== ""
					place: "top"
					margin: -88
					icon: window.seal
				}
				Icon_Button {
					objectName: "closeButton"
					active: window.closeOperation !== ""
					place: "top " + Style.end
					margin: -20
					icon: "close"
					onClicked: call(window.closeOperation)
				}
			}
		}
	}
}
