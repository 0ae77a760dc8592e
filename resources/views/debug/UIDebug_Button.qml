import QtQuick
import Game

// Opens the window for development, from wherever the player is.
Node {
	classes: ["Panel_Debug_Button"]
	place: "fill"

	function sample() {}

	Performance_Monitor { objectName: "monitor" }
	Icon_Button {
		objectName: "button"
		buttonId: "tools"
		isNight: true
		place: "bottom left"
		anchoredPosition: "30,220"
		sizeDelta: "104x104"
		icon: "settings"
		onClicked: call("Open")
	}
}
