import QtQuick
import Game

// How much longer a book's chapters cost no key.
Row {
	id: tag

	// On a small cover.
	property bool isSmall: false
	property alias text: time.text

	objectName: "dailyFreeKeyTag"
	classes: ["Tag_Daily_Free_Key_Cover"]
	active: false
	padding: isSmall ? [10, 2, 10, 3] : [12, 4, 16, 4]
	align: "center"
	spacing: 6
	radius: 22
	color: "white"
	gradient: Style.gilt
	takesTouches: false

	Icon { active: !tag.isSmall; name: "key"; sizeDelta: "30x30"; color: Style.giltInk }
	Text {
		id: time
		objectName: "dailyFreeKeyText"
		text: "23:59:41"
		bold: true
		fontSize: tag.isSmall ? 22 : 28
		color: Style.giltInk
	}
}
