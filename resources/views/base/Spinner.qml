import QtQuick
import Game

// Turns while the player waits.
Image {
	Component.onCompleted: classes = ["Spinner_Simple_Loading", ...classes]
	picture: "frame/spinner"
	sizeDelta: "120x120"
	takesTouches: false
}
