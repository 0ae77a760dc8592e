import QtQuick
import Game

// Somebody who gave flowers to a book, in the full list.
Node {
	id: row

	property alias rank: rank.text
	property alias face: portrait.face
	property alias frame: portrait.frame
	property alias name: name.text
	property alias amount: amount.text

	classes: ["Flower_Giver"]
	sizeDelta: "1000x140"

	Image { place: "bottom stretch"; sizeDelta: "0x2"; color: Style.hairline; takesTouches: false }
	Text {
		id: rank
		objectName: "RankText"
		place: Style.start
		sizeDelta: "100x80"
		align: "center"
		font: "title"
		bold: true
		fontSize: 44
		smallestFontSize: Style.smallest
		color: Style.paleGold
	}
	Portrait {
		id: portrait
		place: Style.start
		anchoredPosition: Qt.point(136 * Style.forward, 0)
		sizeDelta: "84x84"
	}
	Label {
		id: name
		objectName: "PlayerName"
		anchorMin: "0,0.5"
		anchorMax: "1,0.5"
		anchoredPosition: Qt.point(28 * Style.forward, 0)
		sizeDelta: "-500x60"
		wraps: false
		shortens: true
		align: "left"
		fontSize: 38
		color: Style.moon
	}
	Row {
		place: Style.end
		margin: 20
		align: "center"
		spacing: 10
		Text { id: amount; objectName: "FlowersAmount"; bold: true; fontSize: 38; color: Style.moon }
		Image { sizeDelta: "44x44"; picture: "rewards/flower"; takesTouches: false }
	}
}
