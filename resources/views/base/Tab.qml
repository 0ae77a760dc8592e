import QtQuick
import Game

// One of several pages that share a place. Tabs of one Toggle_Group stand side by side in a Row.
Pressable_Toggle {
	id: tab

	property string text

	buttonId: objectName || text.replace("#", "")
	sizeDelta: "280x96"
	color: "transparent"

	Label {
		objectName: "caption"
		place: "fill"
		text: tab.text
		font: "title"
		bold: true
		align: "center"
		fontSize: 42
		smallestFontSize: Style.smallest
		color: tab.checked ? Style.plum : Style.faintInk
	}
	Image {
		active: tab.checked
		place: "bottom stretch"
		sizeDelta: "-60x5"
		radius: 3
		gradient: [Style.paleGold, Style.gold]
		takesTouches: false
	}
}
