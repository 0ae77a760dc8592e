import Game

// The running text of a window.
Label {
	fontSize: Style.body
	lineSpacing: 1.1
	align: "left"
	color: Style.ink
}
