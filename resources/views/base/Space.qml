import Game

// More room than between other rows, as between what a window says and the answers.
Node {
	sizeDelta: "0x8"
}
