import QtQuick
import Game

// Somebody or something by the name of its drawing. Who is at home in content/creatures moves.
Image {
	id: creature

	property string drawing
	property alias animation: figure.animation
	// For code that says what it does.
	property alias figureName: figure.objectName

	picture: figure.figure ? "" : drawing
	color: figure.figure || !drawing ? "transparent" : "white"
	fit: "inside"
	takesTouches: false

	Figure { id: figure; place: "fill"; figure: creature.drawing; animation: "idle" }
}
