import QtQuick
import Game

// The first screen of a game started with --tools: chooses the values that the servers would send.
Window_Screen {
	classes: ["Screen_Launch_Parameters"]
	title: "Before the curtain"

	function sample() {
		parameter.copy({parameter: {name: "Wheel of Fortune", options: ["Disabled", "Enabled"]}})
		parameter.copy({parameter: {name: "Conversion Packs", options: ["Disabled", "Short", "Enabled"]}})
		parameter.copy({parameter: {name: "Bind reward", options: ["Default", "Increased"]}})
		parameter.copy({parameter: {name: "Cross promo", options: ["Disabled", "No delay", "5 min"]}})
		parameter.copy({parameter: {name: "Golden pass", options: ["Disabled", "Enabled"]}})
		device.text = "moon · Debian 12"
	}

	Scroll_View {
		place: "fill"
		Column {
			place: "top"
			padding: [0, 0, 0, 240]
			spacing: 20
			align: "top"

			Text { id: device; objectName: "deviceText"; align: "center"; fontSize: 30; color: Style.faintMoon }
			Column {
				objectName: "scrollContent"
				spacing: 20

				Template {
					id: parameter
					objectName: "abToggleTemplate"
					Launch_Parameter { objectName: "parameter" }
				}
			}
		}
	}
	Image {
		place: "bottom stretch"
		sizeDelta: "0x210"
		gradient: Style.velvet
		takesTouches: true
		Button { objectName: "Start"; isNight: true; sizeDelta: "872x124"; text: "Start"; onClicked: call("OnStartButtonPressed") }
	}
}
