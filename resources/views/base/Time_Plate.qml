import QtQuick
import Game

// How much longer something lasts, on a plate that lies on its picture.
Row {
	property alias text: time.text

	Component.onCompleted: classes = ["Countdown", ...classes]
	active: text !== ""
	sizeDelta: "0x44"
	padding: [16, 0, 16, 0]
	align: "center"
	radius: 22
	color: "white"
	gradient: Style.velvet
	outlineWidth: 2
	outlineColor: Style.gold
	takesTouches: false

	Text { id: time; objectName: "timer"; bold: true; fontSize: 27; color: Style.moon }
}
