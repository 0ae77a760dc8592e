import QtQuick
import Game

// Announces the novel festival and its new books.
Window_Offer {
	id: window
	classes: ["Window_UI_Novel_Promo"]
	closeOperation: "Close"
	scene: "events/festival"

	function sample() {
		first.book = "splash/starlight"
		second.book = "splash/waltz"
		third.book = "splash/quillmere"
	}

	subject: [
		Paper_Boat { id: third; anchoredPosition: "330,-880"; scale: 0.6; rotation: 3 },
		Paper_Boat { id: first; anchoredPosition: "-300,-920"; scale: 0.74; rotation: -4 },
		Paper_Boat { id: second; anchoredPosition: "40,-1040"; scale: 0.96; rotation: 2 }
	]
	Display { id: header; objectName: "header"; sizeDelta: "1000x0"; fontSize: 88; text: "#novel_promo_header" }
	Body {
		id: description
		objectName: "description"
		sizeDelta: "840x0"
		align: "center"
		text: "#novel_promo_description"
		fontSize: 40
		color: Style.moon
	}
	Space {}
	Button {
		objectName: "learnButton"
		sizeDelta: "872x132"
		text: "#novel_learn"
		onClicked: call("CloseAndOpenInfoWindow")
		Glare { objectName: "buttonAnimation" }
	}
}
