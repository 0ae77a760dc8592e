import QtQuick
import Game

// A collapsible section of the debug window, with all controls of one title.
Column {
	property alias titleText: title.text

	classes: ["Panel_Collapsable_Debug"]
	sizeDelta: "940x0"
	padding: [36, 20, 36, 28]
	spacing: 16
	align: "top"
	radius: Style.corner
	color: Style.paper

	Pressable {
		objectName: "toggleButton"
		sizeDelta: "868x64"
		color: "transparent"
		onClicked: call("Toggle")

		Text {
			id: title
			objectName: "title"
			place: Style.start
			font: "title"
			bold: true
			fontSize: 42
			color: Style.ink
		}
		Icon { objectName: "arrow"; place: Style.end; name: "up"; color: Style.plum }
	}
	Column {
		objectName: "content"
		sizeDelta: "868x0"
		spacing: 14
		align: "top"

		Template {
			objectName: "textTemplate"
			Text { sizeDelta: "868x0"; align: "center"; fontSize: 34; color: Style.ink; markup: false }
		}
		Grid {
			objectName: "buttons"
			sizeDelta: "868x0"
			columns: 3
			cellSize: "0x88"
			spacing: 14

			Template {
				objectName: "buttonTemplate"
				Button { objectName: "tool"; kind: "secondary"; fontSize: 30 }
			}
		}
		Template {
			objectName: "switchTemplate"
			Switch { objectName: "switch"; sizeDelta: "868x88" }
		}
		Template {
			objectName: "choiceTemplate"
			Dropdown { sizeDelta: "868x88" }
		}
	}
}
