import QtQuick
import Game

// Shown until the next novel of the festival appears. Only the ducks are on the water.
Novel_Window {
	classes: ["Window_UI_Novel_Cooldown", "Novel_Festival_Scene"]
	boat.active: false
	subject: Figure { anchoredPosition: "10,-960"; sizeDelta: "620x240"; figure: "events/ducks"; animation: "idle" }
	timeFormat: "#novel_next_in"

	function sample() { show() }

	Space {}
	Button { objectName: "okButton"; sizeDelta: "872x132"; text: "#novel_wait"; onClicked: call("Close") }
}
