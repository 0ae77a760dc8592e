import QtQuick
import Game

// A round button with a drawing.
Pressable {
	id: button

	property string icon
	property color iconColor: Style.ink

	buttonId: objectName || icon
	sizeDelta: "88x88"
	radius: 44
	color: pressed ? Style.parchment : Style.paper
	outlineWidth: 3
	outlineColor: interactableInTree ? Style.gold : Style.line
	shadowColor: interactableInTree ? Style.shadow : "transparent"
	shadowBlur: 12
	shadowOffset: "0,-4"

	Icon {
		name: button.icon
		sizeDelta: "48x48"
		color: button.interactableInTree ? button.iconColor : Style.disabled
	}
}
