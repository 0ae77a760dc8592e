import QtQuick
import Game

// A book in the strip of its series. What is special about it lies on its foot.
Pressable {
	id: book

	// For pictures: one of the five groups, and whether there are no chapters yet.
	property alias picture: cover.picture
	property string group: "defaultGroup"
	property bool isLocked: false
	// While it costs less than usual: for how long, and the price before.
	property string time
	property string oldPrice

	component Mark: Row {
		property string price

		active: book.group === objectName
		place: "bottom"
		anchoredPosition: "0,-8"
		sizeDelta: "0x38"
		padding: [10, 0, 12, 0]
		spacing: 4
		align: "center"
		radius: 19
		color: "white"
		takesTouches: false
	}

	classes: ["Template_More_Books_In_Series_Cover"]
	buttonId: "book"
	isTemplate: true
	sizeDelta: "120x160"
	radius: 16
	gradient: [Style.plum, Style.dusk]

	Image {
		id: cover
		objectName: "cover"
		place: "fill"
		fit: "cover"
		radius: 16
		takesTouches: false
	}
	Image {
		place: "fill"
		radius: 16
		color: "transparent"
		outlineWidth: 2
		outlineColor: Style.hairline
		takesTouches: false
	}
	Node { objectName: "defaultGroup"; active: book.group === objectName }
	Mark {
		objectName: "notBoughtExclusiveGroup"
		gradient: Style.gilt
		Image { sizeDelta: "28x28"; fit: "inside"; picture: "rewards/diamond"; takesTouches: false }
		Text { objectName: "exclusivePriceText"; text: "120"; bold: true; fontSize: 24; color: Style.giltInk }
		Text {
			objectName: "crossedPriceText"
			active: text !== ""
			text: book.oldPrice
			fontSize: 22
			color: Style.giltInk

			Image { anchorMin: "0,0.5"; anchorMax: "1,0.5"; sizeDelta: "6x2"; color: Style.giltInk; takesTouches: false }
		}
	}
	Mark {
		objectName: "boughtExclusiveGroup"
		gradient: Style.gilt
		Icon { name: "crown"; sizeDelta: "30x30"; color: Style.giltInk }
	}
	Mark {
		objectName: "notBoughtNovelGroup"
		gradient: Style.jewel
		Image { sizeDelta: "28x28"; fit: "inside"; picture: "rewards/diamond"; takesTouches: false }
		Text { objectName: "novelPriceText"; text: "90"; bold: true; fontSize: 24; color: Style.moon }
	}
	Mark {
		objectName: "boughtNovelGroup"
		gradient: Style.jewel
		Icon { name: "quill"; sizeDelta: "30x30"; color: Style.paleGold }
	}
	Image {
		objectName: "timerContainer"
		active: book.time !== ""
		place: "top stretch"
		sizeDelta: "0x34"
		radius: 16
		color: Qt.alpha(Style.night, 0.8)
		takesTouches: false

		Text { objectName: "timerText"; text: book.time; bold: true; fontSize: 22; color: Style.paleGold }
	}
	Image {
		objectName: "lockPanel"
		active: book.isLocked
		place: "fill"
		radius: 16
		color: Qt.alpha(Style.night, 0.6)
		takesTouches: false

		Icon { name: "lock"; sizeDelta: "48x48"; color: Style.paleGold }
	}
}
