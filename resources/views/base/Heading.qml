import Game

// The name of a part of a window, of a book or of a thing.
Label {
	font: "title"
	bold: true
	fontSize: Style.heading
	align: "left"
	color: Style.ink
}
