import QtQuick
import Game

// One tab of the bar. The object with the name that light gives is on while the tab is the current one.
Plain_Button {
	property string text
	property alias light: glow.objectName

	color: "transparent"

	Node {
		id: glow
		active: false
	}
	Label {
		place: "fill"
		align: "center"
		text: parent.text
		color: glow.active ? "#a465cc" : "#80708c"
	}
}
