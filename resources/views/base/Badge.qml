import QtQuick
import Game

// A small mark on a corner: a number or a short word, or a dot when it says nothing.
Image {
	property alias text: words.text
	property alias textName: words.objectName

	place: "top right"
	sizeDelta: words.text ? Qt.size(Math.max(52, words.sizeDelta.width + 28), 52) : Qt.size(28, 28)
	radius: 26
	gradient: ["#f0709a", Style.alarm]
	outlineWidth: 3
	outlineColor: Style.paper
	takesTouches: false

	// Keeps the text out of the badge's layout, because the badge's size depends on the text.
	Node {
		Label {
			id: words
			objectName: "badgeText"
			bold: true
			align: "center"
			fontSize: 28
			color: Style.moon
		}
	}
}
