import QtQuick
import Game

// A button that shows an advert for a reward. Afterwards it is disabled for a while, and shows the time until the next
// advert as a number and as a bar.
Pressable {
	id: button

	property string text
	property string operation
	property alias time: time.text
	// How much of the time has gone by.
	property alias part: bar.fill

	buttonId: objectName || "film"
	sizeDelta: "872x104"
	radius: 52
	color: Style.glass
	outlineWidth: 3
	outlineColor: interactableInTree ? Style.paleGold : Style.hairline
	onClicked: call(button.operation)
	classes: ["Button_Calendar_Ads"]

	Image {
		id: bar
		objectName: "fill"
		place: "fill"
		radius: 52
		gradient: Style.press
		fillFrom: Style.start
		takesTouches: false
	}
	Row {
		place: "center"
		align: "center"
		spacing: 16

		Icon { name: "film"; sizeDelta: "52x52"; color: Style.moon }
		Label {
			objectName: "text"
			active: button.interactableInTree
			text: button.text
			wraps: false
			bold: true
			fontSize: 40
			color: Style.moon
		}
		Text {
			id: time
			objectName: "timer"
			active: !button.interactableInTree
			bold: true
			fontSize: 40
			color: Style.moon
		}
	}
}
