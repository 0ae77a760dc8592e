import QtQuick
import Game

// Lies over a window that goes, and over a page that comes in from the side, until it has its place. It keeps touches
// from the window and from what lies below: a second tap would reach a button that the player doesn't mean.
Image {
	objectName: "shield"
	active: false
	anchorMin: "-1,0"
	anchorMax: "2,1"
	color: "transparent"
	takesTouches: true
}
