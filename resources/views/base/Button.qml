import QtQuick
import Game

// The usual button: a caption on a pill, with a drawing in front of it if it is given one.
Pressable {
	id: button

	property string text
	property string icon
	// For a window that writes the caption itself.
	property alias captionName: caption.objectName
	// "primary" is what the window is about, and stands there once. "secondary" is another way to go on, "quiet" the
	// way out, "gold" costs something.
	property string kind: "primary"

	readonly property var look: ({
		primary: {ground: ["#c184e8", "#8d4dba"], edge: Style.paleGold, ink: Style.moon, shadow: Style.shadow},
		secondary: {ground: [Style.paper, Style.parchment], edge: Style.gold, ink: Style.ink, shadow: "#301a0833"},
		quiet: {ground: ["transparent"], edge: "transparent", ink: Style.plum, shadow: "transparent"},
		gold: {ground: ["#fff0c4", "#e9b45c"], edge: Style.paleGold, ink: "#4d2a12", shadow: Style.shadow}
	})[kind]
	readonly property color ink: interactableInTree ? look.ink : Style.faintInk

	buttonId: objectName || text.replace("#", "") || "button"
	sizeDelta: "560x112"
	radius: 56
	gradient: !interactableInTree && kind != "quiet" ? ["#ebe4ec", "#d6ccda"]
		: pressed ? look.ground.map(color => Qt.darker(color, 1.12)) : look.ground
	outlineWidth: kind == "quiet" ? 0 : 3
	outlineColor: interactableInTree ? look.edge : "#c9bccf"
	shadowColor: interactableInTree ? look.shadow : "transparent"
	shadowBlur: 14
	shadowOffset: "0,-6"

	Icon {
		active: button.icon !== ""
		place: Style.start
		margin: 36
		name: button.icon || "check"
		sizeDelta: "52x52"
		color: button.ink
	}
	Label {
		id: caption
		objectName: "caption"
		anchorMin: "0,0"
		anchorMax: "1,1"
		// Beside the drawing, and otherwise in the middle.
		sizeDelta: button.icon ? "-148x-32" : "-64x-32"
		anchoredPosition: Qt.point(button.icon ? 32 * Style.forward : 0, 0)
		text: button.text
		bold: true
		align: "center"
		fontSize: 40
		smallestFontSize: Style.smallest
		color: button.ink
	}
}
