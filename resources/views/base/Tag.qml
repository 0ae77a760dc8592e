import QtQuick
import Game

// A small label such as a book's genre. The class TagsText gives the labels of a row their colours in turn.
Row {
	id: tag

	property string text
	property bool isUesBgColor: true
	property string bgColor: [Style.plum, Style.rose, Style.leaf, Style.deepGold].join(" ")

	Component.onCompleted: classes = ["TagsText", ...classes]
	padding: [Style.gap, 8, Style.gap, 8]
	color: "transparent"
	takesTouches: false

	Image {
		objectName: "bgTemplate"
		place: "fill"
		radius: Style.corner
		color: Style.plum
		takesTouches: false
	}
	Caption {
		objectName: "textTemplate"
		text: tag.text
		color: Style.moon
	}
}
