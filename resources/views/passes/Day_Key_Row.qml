import QtQuick
import Game

// One way to open a book for a day: what it takes, and its mark when it is chosen.
Pressable {
	id: way

	property string reward: "day_key"
	property string text
	property alias isChosen: mark.active
	property alias selectName: mark.objectName
	property alias timerName: timer.objectName
	property alias time: timer.text
	default property alias end: end.data

	sizeDelta: "872x120"
	radius: 40
	color: way.isChosen ? Qt.alpha(Style.lilac, 0.3) : Style.glass
	outlineWidth: way.isChosen ? 4 : 2
	outlineColor: way.isChosen ? Style.paleGold : Style.hairline

	Node { id: mark; active: false }
	Row {
		place: Style.start
		margin: 28
		align: "center"
		spacing: 22
		Image { sizeDelta: "80x80"; fit: "inside"; picture: "rewards/" + way.reward; takesTouches: false }
		Label { text: way.text; wraps: false; bold: true; fontSize: 38; color: Style.moon }
	}
	Row {
		id: end
		place: Style.end
		margin: 32
		align: "center"
		spacing: 16
		Text { id: timer; active: text !== ""; bold: true; fontSize: 34; color: Style.paleGold }
	}
}
