import QtQuick
import Game

// The mark on a cover of a book that is free through a pass, with the time left.
Pressable {
	buttonId: "pass"
	isTemplate: true
	classes: ["Book_Pass_Mark"]
	active: false
	sizeDelta: "64x64"
	radius: 32
	color: Style.glass
	outlineWidth: 2
	outlineColor: Style.paleGold

	Image {
		objectName: "passIcon"
		sizeDelta: "46x46"
		fit: "inside"
		picture: "rewards/gold_pass"
		takesTouches: false
	}
	Row {
		active: time.text !== ""
		anchorMin: "0.5,0"
		anchorMax: "0.5,0"
		anchoredPosition: "0,-20"
		padding: [10, 0, 10, 0]
		radius: 16
		color: Style.glass
		takesTouches: false

		Text { id: time; objectName: "passTime"; bold: true; fontSize: 26; color: Style.moon }
	}
}
