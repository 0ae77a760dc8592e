import QtQuick
import Game

// The languages that the player can choose from.
Window_Panel {
	classes: ["Window_Language_Settings"]
	title: "#language"

	// The entries come from the content.
	function sample() {}

	Toggle_Group { id: choice; sizeDelta: "0x0" }
	Column {
		objectName: "languages"
		sizeDelta: "792x0"
		spacing: 16
		stretches: true

		Template {
			objectName: "toggleTemplate"
			Plain_Toggle {
				id: entry
				sizeDelta: "0x108"
				radius: Style.corner
				group: choice
				color: Style.parchment
				outlineWidth: checked ? 4 : 0
				outlineColor: Style.gold

				Text {
					objectName: "languageText"
					place: "fill"
					align: "center"
					fontSize: 42
					bold: entry.checked
					color: entry.checked ? Style.plum : Style.faintInk
				}
			}
		}
	}
	Caption {
		sizeDelta: "720x0"
		text: "#change_language_warning_message"
		align: "center"
	}
	Button {
		text: "#button_ok"
		onClicked: call("OnLanguageSelected")
	}
}
