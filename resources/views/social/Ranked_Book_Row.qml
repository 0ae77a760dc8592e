import QtQuick
import Game

// A book in the ranking: its place, how far it has risen or fallen since the last one, and its flowers.
Pressable {
	id: row

	property alias rank: rank.text
	property alias book: cover.picture
	property alias name: name.text
	property alias author: author.text
	property alias change: change.text
	property alias amount: amount.text
	// "up", "down" or "same".
	property string trend: "up"
	property var tagTexts: []
	onTagTextsChanged: tags.sample(tagTexts)

	classes: ["FlowersRankLoobyItem"]
	buttonId: "rankedBook"
	isTemplate: true
	place: "fill"
	color: pressed ? Style.glass : "transparent"

	component Trend: Icon { sizeDelta: "32x32" }

	Image { place: "bottom stretch"; sizeDelta: "0x2"; color: Style.hairline; takesTouches: false }
	Column {
		place: Style.start
		sizeDelta: "110x0"
		align: "center"
		spacing: 2

		Text { id: rank; objectName: "bookRank"; font: "title"; bold: true; fontSize: 56; color: Style.paleGold }
		Row {
			objectName: "bookPreviousState"
			align: "center"
			spacing: 2
			Trend { objectName: "RankUp"; active: row.trend === "up"; name: "up"; color: Style.coupon[0] }
			Trend { objectName: "RankDown"; active: row.trend === "down"; name: "down"; color: Style.dayPass[0] }
			Trend { objectName: "RankSame"; active: row.trend === "same"; name: "minus"; color: Style.faintMoon }
			Text { id: change; objectName: "bookPreviousRank"; fontSize: 28; color: Style.faintMoon }
		}
	}
	Image {
		id: cover
		objectName: "cover"
		place: Style.start
		anchoredPosition: Qt.point(122 * Style.forward, 0)
		sizeDelta: "130x174"
		fit: "cover"
		radius: 14
		outlineWidth: 2
		outlineColor: Style.hairline
		takesTouches: false
	}
	Column {
		anchorMin: "0,0.5"
		anchorMax: "1,0.5"
		anchoredPosition: Qt.point(50 * Style.forward, 0)
		sizeDelta: "-460x0"
		stretches: true
		spacing: 4

		Label {
			id: name
			objectName: "bookName"
			sizeDelta: "0x58"
			wraps: false
			shortens: true
			bold: true
			align: "left"
			fontSize: 38
			color: Style.moon
		}
		Caption {
			id: author
			objectName: "bookAuthorName"
			sizeDelta: "0x48"
			wraps: false
			shortens: true
			color: Style.faintMoon
		}
		Book_Tag_Lines { id: tags; breadth: 540 }
	}
	Row {
		objectName: "flowersPanel"
		place: Style.end
		margin: 12
		align: "center"
		spacing: 10
		Text { id: amount; objectName: "bookFlowersAmount"; bold: true; fontSize: 38; color: Style.moon }
		Image { sizeDelta: "46x46"; picture: "rewards/flower"; takesTouches: false }
	}
}
