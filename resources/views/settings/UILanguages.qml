import QtQuick
import Game

// The languages that the player can choose from.
Node {
	classes: ["Window_Language_Settings"]
	place: "fill"

	// The entries come from the content.
	function sample() {}

	Column {
		place: "center"
		sizeDelta: "880x0"
		padding: 56
		spacing: 28
		stretches: true
		color: "white"
		radius: 48
		shadowColor: "#50000000"
		shadowBlur: 40

		Label {
			text: "#language"
			font: "title"
			fontSize: 64
			align: "center"
			color: "#3b2a4a"
		}
		Toggle_Group { id: choice; sizeDelta: "0x0" }
		Column {
			objectName: "languages"
			spacing: 16
			stretches: true

			Template {
				objectName: "toggleTemplate"
				Plain_Toggle {
					id: entry
					sizeDelta: "0x104"
					radius: 52
					group: choice
					color: checked ? "#a465cc" : "#f3eff6"

					Text {
						objectName: "languageText"
						place: "fill"
						align: "center"
						fontSize: 42
						color: entry.checked ? "white" : "#80708c"
					}
				}
			}
		}
		Label {
			text: "#change_language_warning_message"
			fontSize: 34
			align: "center"
			color: "#80708c"
		}
		Button {
			text: "#button_ok"
			onClicked: call("OnLanguageSelected")
		}
	}
}
