import QtQuick
import Game

// A light that now and then glides over the button in which it lies, while that can be pressed.
Node {
	id: frame

	property real animationDelay: 5
	property real animationTime: 1.4
	property real animationCycleTime: 4
	property string ease: "in_out_sine"
	// The picture whose shape the light keeps to, when its parent has no shape of its own.
	property alias mask: glare.mask

	Component.onCompleted: classes = ["Animation_Action_Button", ...classes]
	active: interactableInTree
	place: "fill"

	Node {
		objectName: "from"
		place: "left"
		anchoredPosition: "-100,0"
	}
	Node {
		objectName: "to"
		place: "right"
		anchoredPosition: "100,0"
	}
	Image {
		id: glare
		objectName: "glare"
		takesTouches: false
		anchorMin: "0.5,0"
		anchorMax: "0.5,1"
		sizeDelta: "180x0"
		picture: "effects/glare"
		maskArea: frame.parent
	}
}
