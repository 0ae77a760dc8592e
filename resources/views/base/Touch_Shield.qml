import QtQuick
import Game

// Covers a window while it closes, and a page while it slides in. It catches all touches, so that a second tap doesn't
// reach a button that the player didn't mean.
Image {
	objectName: "shield"
	active: false
	anchorMin: "-1,0"
	anchorMax: "2,1"
	color: "transparent"
	takesTouches: true
}
