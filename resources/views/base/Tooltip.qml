import QtQuick
import Game

// A bubble beside a control, with a tip that points to it. It holds a few lines of words; the class says where it
// stands.
Node {
	default property alias lines: bubble.data

	place: "fill"

	Plain_Button {
		objectName: "background"
		place: "fill"
		color: "transparent"
		onClicked: call("OnPointerClick")
	}
	Node {
		objectName: "tooltipRoot"

		Node {
			objectName: "tooltipBackground"

			Column {
				id: bubble
				objectName: "bubble"
				pivot: "0.5,1"
				anchoredPosition: "0,-20"
				padding: [36, 24, 36, 26]
				spacing: Style.smallGap / 2
				align: Style.start
				color: Style.dusk
				radius: Style.corner
				outlineWidth: 3
				outlineColor: Style.gold
				shadowColor: Style.shadow
				shadowBlur: Style.shadowBlur
				shadowOffset: Style.shadowOffset
				takesTouches: false
			}
			Image {
				objectName: "arrow"
				pivot: "0.5,1"
				sizeDelta: "48x24"
				picture: "window/tip"
				takesTouches: false
			}
		}
	}
}
