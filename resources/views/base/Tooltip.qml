import QtQuick
import Game

// A bubble with a few lines of text beside a control, and a tip that points to it. Its class places it.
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
