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
			Option { classes: ["Row_Language"]; captionName: "languageText"; group: choice }
		}
	}
	Button {
		objectName: "button_ok"
		text: "#button_ok"
		onClicked: call("OnBackPressed")
	}
}
