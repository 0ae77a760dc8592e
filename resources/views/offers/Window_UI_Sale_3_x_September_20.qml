import QtQuick
import Game

// Sells packs with three times as many diamonds as usual for the same price.
Window_Offer {
	id: window

	classes: ["Window_UI_Sale_3_x_September_20"]
	title: "#sale_3x_title"
	message: "#sale_3x_message"
	closeOperation: "Close"
	moon.sizeDelta: "720x720"

	function sample() {
		time = "26:14:09"
		one.fill("60", "20", "$1.99")
		two.fill("180", "60", "$4.99")
		three.fill("360", "120", "$9.99")
	}

	component Product: Pressable {
		id: product

		function fill(now, before, price) {
			amount.text = now
			old.text = before
			cost.text = price
		}

		objectName: "product"
		classes: ["Product_UI_Sale_3_x"]
		buttonId: "pack"
		isTemplate: true
		sizeDelta: "282x300"
		radius: 36
		gradient: pressed ? [Style.dusk, Style.night] : [Style.plum, Style.dusk]
		outlineWidth: 2
		outlineColor: Qt.alpha(Style.paleGold, 0.6)

		Column {
			place: "top"
			anchoredPosition: "0,-24"
			align: "top"
			spacing: 2
			Row {
				align: "center"
				spacing: 10
				Image { sizeDelta: "60x60"; picture: "rewards/diamond"; takesTouches: false }
				Text {
					id: amount
					objectName: "quantityTextNew"
					font: "title"
					bold: true
					fontSize: 70
					color: Style.moon
				}
			}
			Text {
				id: old
				objectName: "quantityTextOld"
				fontSize: 36
				color: Style.faintMoon
				Image {
					anchorMin: "0,0.5"
					anchorMax: "1,0.5"
					sizeDelta: "10x3"
					color: Style.faintMoon
					takesTouches: false
				}
			}
		}
		Image {
			place: "bottom stretch"
			anchoredPosition: "0,20"
			sizeDelta: "-40x84"
			radius: 42
			gradient: Style.gilt
			takesTouches: false
			Text {
				id: cost
				objectName: "priceText"
				place: "fill"
				margin: 8
				align: "center"
				bold: true
				fontSize: 40
				smallestFontSize: Style.smallest
				color: Style.giltInk
			}
		}
	}

	subject: Image { anchoredPosition: "0,-6"; sizeDelta: "960x860"; picture: "offers/mirror"; takesTouches: false }
	Space { sizeDelta: "0x8" }
	Row {
		spacing: 22
		Product { id: one }
		Product { id: two }
		Product { id: three }
	}
}
