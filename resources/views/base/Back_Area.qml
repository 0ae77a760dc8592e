import Game

// What lies around a window, below its frame: a tap on it closes the window.
Plain_Button {
	classes: ["BackArea"]
	place: "fill"
	color: "transparent"
}
