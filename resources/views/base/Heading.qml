import Game

// The title of a section, of a book or of a thing.
Label {
	font: "title"
	bold: true
	fontSize: Style.heading
	align: "left"
	color: Style.ink
}
