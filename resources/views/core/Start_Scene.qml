import QtQuick
import Game

// What is there from the first frame to the last.
Node {
	classes: ["Controller_Main"]
	place: "fill"

	Node {
		objectName: "commonCanvas"
		classes: ["UIRoot"]
		place: "fill"

		Node {
			objectName: "recallMode"
			place: "fill"
			blocksTouches: false
			opacity: 0
		}
		Node {
			objectName: "uiRoot"
			place: "fill"
		}
	}
}
