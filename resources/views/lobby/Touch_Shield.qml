import QtQuick
import Game

// Lies over a page that comes in from the side. Until the page has its place, it keeps touches from it and from what lies
// below: the second tap on a cover would reach a button, or another book.
Image {
	objectName: "shield"
	active: false
	anchorMin: "-1,0"
	anchorMax: "2,1"
	color: "transparent"
	takesTouches: true
}
