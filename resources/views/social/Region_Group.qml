import QtQuick
import Game

// The regions that begin with the same letter.
Column {
	id: group
	classes: ["RegionItemContent"]

	property alias letter: letter.text
	// For pictures.
	property var names: []
	onNamesChanged: names.forEach(name => row.copy({region: {text: name}}))

	sizeDelta: "872x0"
	padding: [0, 24, 0, 0]

	Node {
		objectName: "TitlePanel"
		sizeDelta: "872x76"
		Text {
			id: letter
			objectName: "Title"
			place: Style.start
			font: "title"
			bold: true
			fontSize: 56
			color: Style.plum
		}
		Image { place: "bottom stretch"; sizeDelta: "0x3"; gradient: [Style.paleGold, Style.gold]; takesTouches: false }
	}
	Column {
		objectName: "Parent"
		Template {
			id: row
			objectName: "Item"
			Pressable {
				objectName: "region"
				classes: ["RegionItem"]
				isTemplate: true
				property alias text: name.text

				sizeDelta: "872x92"
				color: pressed ? Style.parchment : "transparent"
				onClicked: call("OnRegionClick")
				Label {
					id: name
					objectName: "regionName"
					place: "fill"
					text: parent.text
					align: "left"
					fontSize: 38
					color: Style.ink
				}
				Image { place: "bottom stretch"; sizeDelta: "0x2"; color: Style.line; takesTouches: false }
			}
		}
	}
}
