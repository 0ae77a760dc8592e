import QtQuick
import Game

// A window that fills the screen: a way back and its title at the top, and below them room for what it holds, such as a
// Scroll_View with sheets of Paper. Its class finds the animation as closableWindow.
Node {
	id: window

	default property alias content: room.data
	property string title
	// What the button back calls.
	property string closeOperation

	// The class that shows and hides it, Window_Common_Closable or one derived from it.
	property string animation: "Window_Common_Closable"

	place: "fill"
	Component.onCompleted: classes = [...classes, animation]

	Image {
		place: "fill"
		// Also under the notch.
		sizeDelta: "0x600"
		gradient: [Style.night, Style.night, Style.dusk, Style.plum]
		takesTouches: true
	}
	Icon_Button {
		objectName: "closeButton"
		active: window.closeOperation !== ""
		place: "top " + Style.start
		margin: 32
		icon: Style.forward > 0 ? "back" : "next"
		onClicked: call(window.closeOperation)
	}
	Title {
		place: "top stretch"
		anchoredPosition: "0,-32"
		sizeDelta: "-280x88"
		text: window.title
		color: Style.paleGold
	}
	Divider {
		place: "top"
		anchoredPosition: "0,-128"
	}
	Node {
		id: room
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: "0,-84"
		sizeDelta: "0x-168"
	}
}
