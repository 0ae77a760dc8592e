import QtQuick
import Game

// A window onto something larger. The class Scroll_View moves the content.
Image {
	// The child that moves; without one, the first.
	property Node content: null
	property bool horizontal: false
	property bool vertical: true
	property bool elastic: true
	// The class that moves it, Scroll_View or one derived from it.
	property string scroller: "Scroll_View"

	color: "transparent"
	clip: true
	Component.onCompleted: classes = [scroller, ...classes]
}
