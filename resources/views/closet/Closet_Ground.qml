import QtQuick
import Game

// The ground of the closet's lower part. Its left half is higher, for the tabs, and a slope leads down just before the
// middle. However wide the screen is, the slope keeps its width.
Node {
	id: ground

	// From the middle back to where the slope begins.
	property real xShift: 130
	property real xWidth: 120
	// The parts overlap a little, so that no line shows between them, even in a small window.
	readonly property real lap: 5

	scaleX: Style.forward

	component Part: Image { takesTouches: true }

	Part {
		anchorMin: "0,0"
		anchorMax: "0.5,1"
		anchoredPosition: Qt.point((ground.lap - ground.xShift) / 2, 0)
		sizeDelta: Qt.size(ground.lap - ground.xShift, 0)
		picture: "closet/ground_left"
	}
	Part {
		anchorMin: "0.5,0"
		anchorMax: "0.5,1"
		anchoredPosition: Qt.point(ground.xWidth / 2 - ground.xShift, 0)
		sizeDelta: Qt.size(ground.xWidth, 0)
		picture: "closet/ground_slope"
	}
	Part {
		readonly property real end: ground.xWidth - ground.xShift - ground.lap

		anchorMin: "0.5,0"
		anchorMax: "1,1"
		anchoredPosition: Qt.point(end / 2, 0)
		sizeDelta: Qt.size(-end, 0)
		picture: "closet/ground_right"
	}
}
