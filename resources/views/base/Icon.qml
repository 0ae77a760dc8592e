import Game

// One of the line drawings in resources/pictures/icons.
Image {
	property string name

	picture: name ? "icons/" + name : ""
	sizeDelta: "56x56"
	color: name ? Style.ink : "transparent"
	takesTouches: false
}
