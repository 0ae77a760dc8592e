import QtQuick
import Game

// Stands for one page of several, and is larger for the present one. Those of one Toggle_Group belong together.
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
