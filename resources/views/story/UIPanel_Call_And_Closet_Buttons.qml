import Game

// Over a chapter: the way to the closet.
Node {
	place: "fill"

	Icon_Button {
		objectName: "closetButton"
		isNight: true
		place: "top " + Style.end
		anchoredPosition: Qt.point(-Style.edge * Style.forward, -136)
		icon: "dress"
		onClicked: call("OnClosetButtonPressed")
	}
}
