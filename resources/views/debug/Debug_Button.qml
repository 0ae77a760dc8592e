import Game

// One of several that stand side by side.
Button {
	kind: "secondary"
	sizeDelta: "280x88"
	fontSize: 30
}
