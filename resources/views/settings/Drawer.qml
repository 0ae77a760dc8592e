import QtQuick
import Game

// A button drawn as a drawer of the player's desk, with its name on the label.
Pressable {
	id: drawer

	default property alias marks: marks.data
	property string text
	property string icon
	// A wide drawer has two knobs. A small one has only its label.
	property bool isWide: false

	buttonId: objectName || text.replace("#", "")
	sizeDelta: "325x150"
	picture: "desk/drawer"
	pictureBorder: 44
	color: pressed ? Style.faintMoon : "white"

	Image {
		active: drawer.isWide
		place: "left"
		margin: 40
		sizeDelta: "64x64"
		picture: "desk/knob"
		takesTouches: false
	}
	Image {
		active: drawer.isWide
		place: "right"
		margin: 40
		sizeDelta: "64x64"
		picture: "desk/knob"
		takesTouches: false
	}
	Image {
		place: "center"
		sizeDelta: Qt.size(drawer.isWide ? drawer.width - 260 : drawer.width - 64, drawer.isWide ? 104 : 90)
		picture: "desk/label"
		pictureBorder: 24
		takesTouches: false

		Icon {
			active: drawer.icon !== ""
			place: Style.start
			margin: 30
			name: drawer.icon || "check"
			sizeDelta: "48x48"
			color: Style.plum
		}
		Label {
			readonly property real before: drawer.icon ? 66 : 0
			readonly property real behind: marks.width ? marks.width + 14 : 0

			anchorMin: "0,0"
			anchorMax: "1,1"
			anchoredPosition: Qt.point((before - behind) / 2 * Style.forward, 2)
			sizeDelta: Qt.size(-44 - before - behind, -20)
			text: drawer.text
			align: drawer.icon ? "left" : "center"
			bold: true
			fontSize: drawer.isWide ? 37 : 32
			smallestFontSize: Style.smallest
			color: Style.ink
		}
		Row { id: marks; place: Style.end; margin: 24; align: "center"; spacing: 14 }
	}
}
