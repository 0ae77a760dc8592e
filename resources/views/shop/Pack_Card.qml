import QtQuick
import Game

// One pack of diamonds, keys or flowers: its picture, amount and price.
Pressable {
	id: card

	// The id of the store's product.
	property string bundleId
	property string picture
	// A drawing in resources/pictures/rewards beside the number.
	property string currency: "diamond"
	property string amount
	property string price
	// The amount without the bonus, and the flowers that come with the pack.
	property string before
	property string flowers
	property string discount
	// A label such as "Most liked".
	property string mark

	// For screenshots.
	function fill(amount, price, flowers) {
		card.amount = amount
		card.price = price
		card.flowers = flowers || ""
	}

	Component.onCompleted: classes = ["Pack_Card", ...classes]

	objectName: "pack"
	buttonId: "pack"
	isTemplate: true
	sizeDelta: "322x410"
	radius: 36
	gradient: pressed ? [Style.dusk, Style.night] : [Style.plum, Style.dusk, Style.night]
	outlineWidth: 2
	outlineColor: Qt.alpha(Style.paleGold, 0.6)
	shadowColor: Style.deepShadow
	shadowBlur: 18
	shadowOffset: "0,-8"
	onClicked: call("Buy")

	// Highlights this pack when a message has led the player to it.
	Image {
		objectName: "selection"
		active: false
		place: "fill"
		margin: -8
		radius: 44
		color: "transparent"
		outlineWidth: 6
		outlineColor: Style.paleGold
		takesTouches: false
	}
	Image {
		place: "top"
		anchoredPosition: "0,30"
		sizeDelta: "360x320"
		picture: "effects/glow"
		color: Qt.alpha(Style.lilac, 0.7)
		maskArea: card
		takesTouches: false
	}
	Image {
		objectName: "picture"
		place: "top"
		anchoredPosition: "0,-8"
		sizeDelta: "284x236"
		fit: "inside"
		picture: card.picture
		takesTouches: false
	}
	Row {
		place: "bottom"
		anchoredPosition: "0,98"
		align: "center"
		spacing: 14

		Image {
			sizeDelta: "46x46"
			picture: "rewards/" + card.currency
			takesTouches: false
		}
		Text { objectName: "amount"; text: card.amount; font: "title"; bold: true; fontSize: 54; color: Style.moon }
		Text {
			objectName: "amountBefore"
			active: text !== ""
			text: card.before
			fontSize: 30
			color: Style.faintMoon

			Image {
				anchorMin: "0,0.5"
				anchorMax: "1,0.5"
				sizeDelta: "8x3"
				color: Style.faintMoon
				takesTouches: false
			}
		}
	}
	Image {
		place: "bottom stretch"
		anchoredPosition: "0,18"
		sizeDelta: "-40x72"
		radius: 36
		gradient: Style.gilt
		outlineWidth: 2
		outlineColor: Style.paleGold
		takesTouches: false

		Text {
			objectName: "price"
			place: "fill"
			margin: 6
			align: "center"
			text: card.price
			bold: true
			fontSize: 36
			smallestFontSize: Style.smallest
			color: Style.giltInk
		}
	}
	Row {
		active: flowers.text !== ""
		place: "top " + Style.start
		anchoredPosition: Qt.point(14 * Style.forward, -14)
		sizeDelta: "0x46"
		padding: [6, 0, 14, 0]
		spacing: 4
		align: "center"
		radius: 23
		color: Style.glass
		takesTouches: false

		Image { sizeDelta: "36x36"; picture: "rewards/flower"; takesTouches: false }
		Text { id: flowers; objectName: "flowers"; text: card.flowers; bold: true; fontSize: 26; color: Style.moon }
	}
	Badge {
		textName: "discount"
		active: text !== ""
		place: "top " + Style.end
		anchoredPosition: Qt.point(-12 * Style.forward, -12)
		text: card.discount
	}
	// Shown when buying this pack also opens the piggy bank.
	Image {
		objectName: "piggyIcon"
		active: false
		place: "top " + Style.start
		anchoredPosition: Qt.point(8 * Style.forward, -152)
		sizeDelta: "112x95"
		fit: "inside"
		picture: "offers/pig_full"
		takesTouches: false
	}
	Flag { textName: "mark"; active: text !== ""; place: "top"; anchoredPosition: "0,36"; text: card.mark }
}
