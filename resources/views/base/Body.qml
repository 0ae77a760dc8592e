import Game

// What a window says.
Label {
	fontSize: Style.body
	lineSpacing: 1.1
	align: "left"
	color: Style.ink
}
