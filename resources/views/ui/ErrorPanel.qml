import QtQuick
import Game

// The name of an error and what it means.
Paper {
	classes: ["ErrorPanel"]
	sizeDelta: "920x0"

	function sample() {
		header.text = "The ink has run dry"
		description.text = "We could not reach the story. Please look at your connection and try again in a moment."
	}

	Title { id: header; objectName: "header"; sizeDelta: "720x0" }
	Divider {}
	Body {
		id: description
		objectName: "description"
		sizeDelta: "720x0"
		align: "center"
	}
	Space {}
	Button { objectName: "button_ok"; text: "#button_ok"; onClicked: call("FadeOut") }
}
