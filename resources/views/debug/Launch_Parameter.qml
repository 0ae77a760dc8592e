import QtQuick
import Game

// One value that can be chosen before the game starts.
Column {
	id: row

	property alias name: name.text
	// For screenshots.
	property var options: []
	onOptionsChanged: options.forEach((text, i) => option.copy({option: {text: text}}))

	classes: ["Toggle_Launch_Parameters_Screen_AB"]
	sizeDelta: "940x0"
	padding: [36, 20, 36, 26]
	spacing: 14
	radius: Style.corner
	color: Style.paper

	Text { id: name; objectName: "nameText"; sizeDelta: "868x0"; bold: true; fontSize: 36; color: Style.ink }
	Text { objectName: "info"; active: text !== ""; sizeDelta: "868x0"; fontSize: 28; color: Style.faintInk }
	Toggle_Group {
		id: group
		objectName: "group"
		allowsNone: true
		sizeDelta: "868x84"

		Row {
			objectName: "options"
			place: Style.start
			spacing: 14

			Template {
				id: option
				objectName: "toggleTemplate"
				Option { objectName: "option"; group: group; sizeDelta: "276x84" }
			}
		}
	}
}
