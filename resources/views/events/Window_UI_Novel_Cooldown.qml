import QtQuick
import Game

// The water is empty until the next novel lands, but for those who are always there.
Novel_Window {
	classes: ["Window_UI_Novel_Cooldown", "Novel_Festival_Scene"]
	boat.active: false
	subject: Figure { anchoredPosition: "10,-960"; sizeDelta: "620x240"; figure: "events/ducks"; animation: "idle" }
	timeFormat: "#novel_next_in"

	function sample() { show() }

	Space {}
	Button { objectName: "okButton"; sizeDelta: "872x132"; text: "#novel_wait"; onClicked: call("Close") }
}
