import Game

// Extra space between two rows, such as between a window's text and the answers.
Node {
	sizeDelta: "0x8"
}
