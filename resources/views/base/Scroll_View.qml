import QtQuick
import Game

// An area that scrolls its content.
Image {
	// The child that scrolls. If it is null, the first child does.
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
