import Game

// A gilt line with a jewel in the middle.
Image {
	picture: "window/ornament"
	sizeDelta: "480x32"
	takesTouches: false
}
