import QtQuick
import Game

// One value that can be chosen before the game starts.
Column {
	id: row

	property alias name: name.text
	// For pictures.
	property var options: []
	onOptionsChanged: options.forEach((text, i) => option.copy({option: {text: text}}))

	sizeDelta: "940x0"
	padding: [36, 20, 36, 26]
	spacing: 14
	radius: Style.corner
	color: Style.paper

	Node {
		sizeDelta: "868x64"
		Text { id: name; objectName: "nameText"; place: Style.start; bold: true; fontSize: 36; color: Style.ink }
		Icon_Button {
			objectName: "infoButton"
			place: Style.end
			sizeDelta: "60x60"
			icon: "info"
			onClicked: call("ShowInfo")
		}
	}
	Toggle_Group {
		id: group
		allowsNone: true
		sizeDelta: "868x84"
		Row {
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
