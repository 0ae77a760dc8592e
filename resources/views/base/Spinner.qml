import Game

// Turns while the player waits.
Image {
	classes: ["Spinner_Simple_Loading"]
	picture: "frame/spinner"
	sizeDelta: "120x120"
	takesTouches: false
}
