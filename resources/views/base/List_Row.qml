import QtQuick
import Game

// One line of a list: a drawing, what it is called, and a remark. What else stands in it is put at its end.
Pressable {
	id: row

	default property alias end: end.data
	property string icon
	property string text
	property string remark

	buttonId: objectName || text.replace("#", "")
	sizeDelta: "792x132"
	radius: Style.corner
	color: pressed ? Style.line : Style.parchment

	Icon {
		active: row.icon !== ""
		place: Style.start
		margin: 32
		name: row.icon || "check"
		color: Style.plum
	}
	Column {
		readonly property real before: row.icon ? 116 : 32
		readonly property real behind: 32 + end.sizeDelta.width

		anchorMin: "0,0.5"
		anchorMax: "1,0.5"
		anchoredPosition: Qt.point(Style.forward * (before - behind) / 2, 0)
		sizeDelta: Qt.size(-before - behind, 0)
		stretches: true

		Body { objectName: "text"; text: row.text }
		Caption { objectName: "remark"; active: text !== ""; text: row.remark }
	}
	Row {
		id: end
		place: Style.end
		margin: 32
		align: "center"
		spacing: Style.smallGap
	}
}
