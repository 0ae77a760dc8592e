import QtQuick
import Game

// A sheet of paper in a gold frame, which lays out its children one below the other.
Column {
	// A dark sheet in place of paper, for festive windows. Text on it takes the colour Style.moon.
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
