import QtQuick
import Game

// Shows a person, an animal or a thing by the name of its drawing. If content/creatures has an animated figure of that
// name, it moves.
Image {
	id: creature

	property string drawing
	property alias animation: figure.animation
	// The figure's name, for a class that plays its animations.
	property alias figureName: figure.objectName

	picture: figure.figure ? "" : drawing
	color: figure.figure || !drawing ? "transparent" : "white"
	fit: "inside"
	takesTouches: false

	Figure { id: figure; place: "fill"; figure: creature.drawing; animation: "idle" }
}
