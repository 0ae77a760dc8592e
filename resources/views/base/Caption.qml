import Game

// A remark in small type.
Label {
	fontSize: Style.caption
	align: "left"
	color: Style.faintInk
}
