import QtQuick
import Game

// Says that a story is a novel.
Row {
	sizeDelta: "0x52"
	padding: [18, 0, 24, 0]
	align: "center"
	spacing: 8
	radius: 26
	color: "white"
	gradient: Style.novel
	outlineWidth: 2
	outlineColor: Style.paleGold
	takesTouches: false

	Icon { name: "quill"; sizeDelta: "36x36"; color: Style.moon }
	Label { text: "#festival_tag"; wraps: false; bold: true; fontSize: 30; color: Style.moon }
}
