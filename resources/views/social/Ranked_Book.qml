import QtQuick
import Game

// One of the three books with the most flowers, on a podium.
Pressable {
	id: book

	property int rank: 1
	property alias cover: picture.book
	property alias name: name.text
	property alias author: author.text
	property alias amount: amount.text
	property bool isThere: false

	readonly property real breadth: rank === 1 ? 300 : 240
	readonly property real step: [190, 152, 130][rank - 1]

	classes: ["FlowersRankLoobyItem"]
	buttonId: "rankedBook" + rank
	sizeDelta: Qt.size(324, 720)
	color: "transparent"

	Image {
		place: "bottom stretch"
		sizeDelta: Qt.size(0, book.step + 116)
		radius: 20
		color: "white"
		gradient: [Style.plum, Style.dusk]
		outlineWidth: 2
		outlineColor: Style.hairline
		takesTouches: false

		Text {
			place: "top"
			margin: 92
			text: book.rank
			font: "title"
			bold: true
			fontSize: book.rank === 1 ? 84 : 64
			gradient: Style.giltLetters
		}
		Row {
			objectName: "flowers"
			active: info.active
			place: "bottom"
			margin: 20
			align: "center"
			spacing: 8
			Image { sizeDelta: "42x42"; picture: "rewards/flower"; takesTouches: false }
			Text { id: amount; objectName: "bookFlowersAmount"; bold: true; fontSize: 36; color: Style.moon }
		}
	}
	Image {
		place: "bottom"
		anchoredPosition: Qt.point(0, book.step + 14)
		sizeDelta: "390x149"
		picture: "flowers/garland"
		takesTouches: false
	}
	Node {
		id: info
		objectName: "BookInfoPanel"
		active: book.isThere
		place: "bottom"
		anchoredPosition: Qt.point(0, book.step + 116)

		Book_Cover {
			id: picture
			anchorMin: "0.5,0"
			anchorMax: "0.5,0"
			pivot: "0.5,0"
			sizeDelta: Qt.size(book.breadth, book.breadth * 4 / 3)
		}
		Label {
			id: name
			objectName: "bookName"
			pivot: "0.5,0"
			anchoredPosition: Qt.point(0, book.breadth * 4 / 3 + 44)
			sizeDelta: "320x92"
			shortens: true
			bold: true
			align: "bottom"
			fontSize: 32
			color: Style.moon
		}
		Label {
			id: author
			objectName: "bookAuthorName"
			pivot: "0.5,0"
			anchoredPosition: Qt.point(0, book.breadth * 4 / 3 + 8)
			sizeDelta: "320x46"
			wraps: false
			shortens: true
			align: "center"
			fontSize: 27
			color: Style.faintMoon
		}
	}
	Image {
		objectName: "NotPanel"
		active: !book.isThere
		place: "bottom"
		anchoredPosition: Qt.point(0, book.step + 130)
		sizeDelta: Qt.size(book.breadth, book.breadth * 4 / 3)
		radius: Style.corner
		color: Style.glass
		outlineWidth: 2
		outlineColor: Style.hairline
		takesTouches: false
		Icon { name: "flower"; sizeDelta: "90x90"; color: Style.faintMoon }
	}
}
