import QtQuick
import Game

// The dot of one page, larger for the current page. All dots of one row share a Toggle_Group.
Plain_Toggle {
	id: dot

	sizeDelta: "44x56"
	touchSize: "44x96"
	color: "transparent"

	Image {
		property real size: dot.checked ? 20 : 12

		Behavior on size { NumberAnimation { duration: 150; easing.type: Easing.OutQuad } }
		sizeDelta: Qt.size(size, size)
		radius: 4
		rotation: 45
		color: dot.checked ? Style.gold : Style.faintMoon
		takesTouches: false
	}
}
