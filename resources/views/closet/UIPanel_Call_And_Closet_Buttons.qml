import Game

// The button that opens the closet from a chapter.
Node {
	classes: ["Panel_Call_And_Closet_Buttons"]
	place: "fill"

	Node { objectName: "fadeInPosition" }
	Node { objectName: "fadeOutPosition"; anchoredPosition: Qt.point(240 * Style.forward, 0) }
	Node {
		objectName: "animationParent"
		sizeDelta: Qt.size(parent.width, parent.height)

		Icon_Button {
			objectName: "closetButton"
			isNight: true
			place: "top " + Style.end
			anchoredPosition: Qt.point(-Style.edge * Style.forward, -136)
			icon: "dress"
			onClicked: call("OnClosetButtonPressed")
		}
	}
}
