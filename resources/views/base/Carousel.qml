import QtQuick
import Game

// Panels side by side, which the player swipes through one at a time, with a dot for each below them.
Node {
	default property alias panels: panels.data
	// Between two panels.
	property real panelsOffset: 50

	Component.onCompleted: classes = ["Carousel", ...classes]
	sizeDelta: "960x480"

	Scroll_View {
		objectName: "panels"
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: "0,28"
		sizeDelta: "0x-56"
		horizontal: true
		vertical: false
		content: panels

		Node {
			id: panels
			anchorMin: "0,0"
			anchorMax: "0,1"
			pivot: "0,0.5"
		}
	}
	Page_Dots {
		objectName: "dots"
		forward: 1
		place: "bottom"
		anchoredPosition: "0,28"
	}
}
