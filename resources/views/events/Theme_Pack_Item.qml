import QtQuick
import Game

// One pack of a theme: a mask, what comes with it, and its price. Once bought it is the player's.
Image {
	id: pack

	property string picture: "events/mask_fox"
	property alias price: buy.price
	property alias discount: discount.text
	property alias isBought: bought.active
	// The contents, for screenshots: [["diamond", "60"], ...].
	property var prizes: []
	onPrizesChanged: prizes.forEach(([drawing, amount]) => reward.copy({reward: {reward: drawing, amount: amount}}))

	classes: ["Offer_Card"]
	sizeDelta: "318x560"
	radius: 40
	gradient: Style.velvet
	outlineWidth: 3
	outlineColor: Style.gold
	shadowColor: Style.deepShadow
	shadowBlur: 30
	takesTouches: true

	Image {
		objectName: "picture"
		place: "top"
		anchoredPosition: "0,70"
		sizeDelta: "340x244"
		fit: "inside"
		picture: pack.picture
		takesTouches: false
	}
	Grid {
		objectName: "rewards"
		place: "center"
		anchoredPosition: "0,-8"
		sizeDelta: "290x0"
		// More than two rows become smaller.
		scale: Math.min(1, 260 / Math.max(1, height))
		columns: children.length > 4 ? 3 : 2
		align: "center"
		cellSize: "0x126"
		spacing: 8

		Template { id: reward; objectName: "reward"; Prize { isTall: true; objectName: "reward"; size: 84 } }
	}
	Price_Button {
		id: buy
		objectName: "buyButton"
		isTemplate: true
		place: "bottom"
		anchoredPosition: "0,24"
		sizeDelta: "270x96"
	}
	Bought_Veil { id: bought; radius: 40 }
	Badge { id: discount; textName: "discount"; active: text !== "" && !bought.active; margin: -14 }
}
