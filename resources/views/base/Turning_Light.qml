import QtQuick
import Game

// Rays that turn slowly behind something precious.
Image {
	property real angle: 20

	Component.onCompleted: classes = ["Effect_Light_Rotation", ...classes]
	takesTouches: false
	picture: "effects/rays"
	color: Style.gold
	// The rays have no sharp edges that need smoothing, and without a graphics card this takes a third of the time.
	smooth: false
}
