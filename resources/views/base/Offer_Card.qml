import QtQuick
import Game

// An offer as a dark card: texts, contents and price on one side, and the picture in a glow on the other. Used in the
// shop, in its carousel and in other windows. An offer with a window of its own is a Window_Offer.
Image {
	id: card

	// Between the words and the price.
	default property alias content: rows.data
	property alias picture: drawing.picture
	property string title
	property string remark
	// How much longer the offer lasts.
	property alias time: time.text
	property alias price: price.price
	property alias oldPrice: price.oldPrice
	// What the player saves or gets extra, in a seal on the picture.
	property alias discount: discount.text
	// False where there is no price, such as on a card whose own button opens a window.
	property bool hasPrice: true
	// False where the view shows the contents in its own way.
	property bool hasRewards: true
	property alias isBought: bought.active
	// The contents, for screenshots: [["diamond", "60"], ...].
	property var prizes: []
	onPrizesChanged: prizes.forEach(([drawing, amount]) => reward.copy({reward: {reward: drawing, amount: amount}}))

	readonly property real room: sizeDelta.width * 0.49

	Component.onCompleted: classes = ["Offer_Card", ...classes]

	sizeDelta: "1000x460"
	radius: 48
	gradient: [Style.plum, Style.dusk, Style.night]
	outlineWidth: 3
	outlineColor: Style.gold
	shadowColor: Style.deepShadow
	shadowBlur: 30
	takesTouches: true

	Image {
		place: Style.end
		anchoredPosition: Qt.point(40 * Style.forward, 0)
		sizeDelta: "560x560"
		picture: "effects/glow"
		color: Qt.alpha(Style.lilac, 0.8)
		maskArea: card
		takesTouches: false
	}
	Image {
		id: drawing
		objectName: "picture"
		place: Style.end
		anchoredPosition: Qt.point(-14 * Style.forward, 6)
		sizeDelta: Qt.size(card.sizeDelta.width * 0.45, card.sizeDelta.height - 36)
		fit: "inside"
		takesTouches: false
	}
	Column {
		place: Style.start
		anchoredPosition: Qt.point(44 * Style.forward, 0)
		sizeDelta: Qt.size(card.room, 0)
		align: Style.start
		spacing: card.sizeDelta.height / 26

		Timer_Label { id: time; objectName: "countdown"; active: text !== ""; color: Style.paleGold }
		Display {
			objectName: "title"
			active: text !== ""
			// One line, however long the name is.
			sizeDelta: Qt.size(card.room, 66)
			align: "left"
			fontSize: 54
			smallestFontSize: Style.caption
			text: card.title
		}
		Caption {
			objectName: "remark"
			active: text !== ""
			sizeDelta: Qt.size(card.room, 0)
			text: card.remark
			color: Style.moon
		}
		Node {
			active: card.hasRewards && rewards.width > 0
			sizeDelta: Qt.size(card.room, 64)

			Row {
				id: rewards
				objectName: "rewards"
				place: Style.start
				spacing: 26
				// Shrinks the row when it holds many rewards.
				scale: Math.min(1, card.room / Math.max(1, width))
				Template { id: reward; objectName: "reward"; Prize { objectName: "reward" } }
			}
		}
		Column { id: rows; align: Style.start; spacing: card.sizeDelta.height / 26 }
		Price_Button {
			id: price
			objectName: "buyButton"
			isTemplate: true
			active: card.hasPrice
			sizeDelta: Qt.size(card.room * 0.9, 100)
		}
	}
	Bought_Veil { id: bought; radius: card.radius }
	Seal {
		id: discount
		textName: "discount"
		active: text !== "" && !bought.active
		place: "top " + Style.end
		anchoredPosition: Qt.point(-26 * Style.forward, -22)
		sizeDelta: "132x132"
		rotation: 8 * Style.forward
	}
}
