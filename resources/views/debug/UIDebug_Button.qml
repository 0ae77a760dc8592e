import QtQuick
import Game

// Opens the window for development, from wherever the player is.
Node {
	place: "fill"
	blocksTouches: false

	function sample() {}

	Icon_Button {
		objectName: "button"
		isNight: true
		place: "bottom left"
		anchoredPosition: "30,220"
		sizeDelta: "104x104"
		icon: "settings"
		onClicked: call("Open")
	}
}
