import QtQuick
import Game

// A setting that is on or off: its name, and a toggle at the end of the row.
Node {
	id: row

	property string text
	property string icon
	property alias checked: toggle.checked
	signal toggled

	sizeDelta: "792x104"

	Icon {
		active: row.icon !== ""
		place: Style.start
		name: row.icon || "check"
		color: Style.plum
	}
	Body {
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: Qt.point(Style.forward * (row.icon ? -34 : -74), 0)
		sizeDelta: row.icon ? "-228x0" : "-148x0"
		text: row.text
		smallestFontSize: Style.smallest
	}
	Toggle {
		id: toggle
		objectName: "toggle"
		buttonId: row.objectName
		place: Style.end
		onToggled: row.toggled()
	}
}
