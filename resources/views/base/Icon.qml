import Game

// One of the line drawings in resources/pictures/icons.
Image {
	property string name

	picture: "icons/" + name
	sizeDelta: "56x56"
	color: Style.ink
	takesTouches: false
}
