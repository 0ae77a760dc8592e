import QtQuick
import Game

// A new novel has appeared that the lobby doesn't have yet, so the lobby is loaded again.
Window_Offer {
	classes: ["Window_UI_Novel_Released"]
	isModal: true
	scene: "events/festival"
	title: "#novel_released_title"
	message: "#novel_released_message"

	subject: Image {
		anchoredPosition: "0,-1000"
		sizeDelta: "700x518"
		rotation: -3
		picture: "events/paper_boat_lit"
		takesTouches: false
	}
	Space {}
	Button {
		objectName: "okButton"
		sizeDelta: "872x132"
		text: "#novel_released_button"
		onClicked: call("CloseAndReloadLobby")
	}
}
