import QtQuick
import Game

// How long a book's chapters still cost no key.
Row {
	objectName: "dailyFreeKeyTag"
	active: false
	padding: [12, 4, 16, 4]
	align: "center"
	spacing: 6
	radius: 22
	color: "white"
	gradient: Style.gilt
	takesTouches: false

	Icon { name: "key"; sizeDelta: "30x30"; color: Style.giltInk }
	Text { objectName: "dailyFreeKeyText"; text: "23:59:41"; bold: true; fontSize: 28; color: Style.giltInk }
}
