import QtQuick
import Game

// A sheet in a gilt frame, with things one below the other.
Column {
	// Night in place of the paper, for what is festive. Words on it take the colour Style.moon.
	property bool isNight: false

	padding: Style.margin
	spacing: Style.gap
	align: "top"
	picture: isNight ? "window/night" : "window/paper"
	pictureBorder: 100
	color: "white"
	shadowColor: Style.shadow
	shadowBlur: Style.shadowBlur
	takesTouches: true
}
