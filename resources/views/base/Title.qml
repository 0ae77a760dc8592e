import Game

// The name of a window.
Label {
	font: "title"
	fontSize: Style.title
	smallestFontSize: Style.heading
	align: "center"
	color: Style.ink
}
