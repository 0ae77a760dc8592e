import QtQuick
import Game

// Turns while the player waits.
Image {
	Component.onCompleted: classes = ["Spinner_Simple_Loading", ...classes]
	picture: "window/spinner"
	sizeDelta: "120x120"
	takesTouches: false
}
