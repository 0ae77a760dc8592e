import QtQuick
import Game

// What is there from the first frame to the last.
Node {
	classes: ["Controller_Main"]
	place: "fill"

	Node {
		objectName: "coroutineRunner"
		classes: ["Runner_Coroutine"]
	}
	Node {
		classes: ["Util_Drag_Threshold"]
		property int delta: 450
	}
	// The backgrounds of the stories.
	World {
		objectName: "storyWorld"

		Camera { objectName: "storyCamera" }
	}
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
	// Development screens lie in front of everything.
	Node {
		objectName: "debugCanvas"
		place: "fill"
	}
}
