import QtQuick
import Game

// One pack of the never-ending sale, drawn as a postscript of a letter: its contents, and its price if it isn't free.
// Only the first card can be taken.
Image {
	id: card
	classes: ["NesCard"]

	property string text
	property string price
	property bool isLocked: false
	property alias isFree: free.active
	// For screenshots: pairs of a drawing and an amount.
	function sample(items) { items.forEach(([reward, amount]) => item.copy({item: {reward, amount, size: 74, color: Style.ink}})) }

	objectName: "card"
	sizeDelta: "880x330"
	radius: 30
	gradient: ["#fffdf6", Style.parchment]
	outlineWidth: 2
	outlineColor: Style.line
	shadowColor: Style.deepShadow
	shadowBlur: 24
	shadowOffset: "0,-8"
	takesTouches: true

	Node { id: free; objectName: "isFree"; active: false }
	// A line as on writing paper.
	component Line: Image {
		property real at
		place: "top"
		anchoredPosition: Qt.point(0, at)
		sizeDelta: "800x2"
		color: Style.line
		takesTouches: false
	}
	Line { at: -88 }
	Line { at: -206 }
	Label {
		objectName: "postscript"
		place: "top"
		anchoredPosition: "0,-24"
		sizeDelta: "800x64"
		align: "left"
		text: card.text
		font: "story"
		italic: Style.forward > 0
		fontSize: 44
		smallestFontSize: Style.smallest
		color: Style.plum
	}
	Row {
		objectName: "items"
		anchoredPosition: "0,14"
		align: "center"
		spacing: 34
		// Shrinks a row that holds many.
		scale: Math.min(1, 800 / Math.max(1, width))
		Template {
			id: item
			objectName: "itemTemplate"
			Prize {
				objectName: "item"
				color: Style.ink
				size: 74
				Plain_Button { place: "fill"; color: "transparent" }
			}
		}
	}
	Price_Button {
		objectName: "availableButton"
		isTemplate: true
		kind: card.isFree ? "primary" : "gold"
		active: !card.isLocked
		place: "bottom"
		anchoredPosition: "0,22"
		sizeDelta: "620x92"
		price: card.price
		onClicked: call("OnButtonClick")
	}
	Pressable {
		objectName: "lockedButton"
		isTemplate: true
		active: card.isLocked
		place: "bottom"
		anchoredPosition: "0,22"
		sizeDelta: "620x92"
		radius: 46
		gradient: Style.ash
		onClicked: call("OnButtonClick")
		Row {
			place: "center"
			align: "center"
			spacing: 14
			Figure { objectName: "lockSpine"; sizeDelta: "46x46"; figure: "offers/lock" }
			Text { objectName: "lockedButtonText"; text: card.price; bold: true; fontSize: 40; color: Style.faintInk }
		}
	}
	Image {
		objectName: "shadow"
		active: card.isLocked
		place: "fill"
		radius: 30
		color: Qt.alpha(Style.dusk, 0.12)
		takesTouches: false
	}
}
