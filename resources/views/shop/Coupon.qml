import QtQuick
import Game

// A coupon and its discount. It has a seal once the player has bought it, and is green while a story uses it.
Node {
	id: coupon

	// Its width.
	property real size: 860
	property alias discount: discount.text
	property alias time: time.text
	property alias isBought: bought.active
	// Set for the coupon from the Halloween quiz.
	property alias isHalloween: halloween.active

	sizeDelta: Qt.size(size, size * 0.54)
	Component.onCompleted: classes = ["Icon_UI_Sale_Book_Price_Coupon", ...classes]

	component Ground: Image {
		place: "fill"
		picture: "offers/coupon"
		shadowColor: Style.deepShadow
		shadowBlur: coupon.size * 0.05
		shadowOffset: Qt.point(0, -coupon.size * 0.02)
		takesTouches: false
	}

	Ground { gradient: Style.gilt }
	Ground { id: halloween; objectName: "halloween"; active: false; gradient: Style.halloween }
	Ground { id: activated; objectName: "activated"; active: false; gradient: Style.coupon }
	Image {
		place: "fill"
		picture: "offers/coupon_print"
		color: Qt.alpha(discount.color, 0.6)
		takesTouches: false
	}
	Text {
		id: discount
		objectName: "discount"
		wraps: false
		font: "title"
		bold: true
		fontSize: Math.max(Style.smallest, coupon.size * 0.23)
		color: activated.active || halloween.active ? Style.moon : Style.giltInk
	}
	Seal {
		id: bought
		objectName: "bought"
		active: false
		place: "top " + Style.end
		anchoredPosition: Qt.point(coupon.size * 0.03 * Style.forward, coupon.size * 0.04)
		scale: coupon.size * 0.0012
	}
	Time_Plate {
		id: time
		objectName: "countdown"
		place: "bottom"
		anchoredPosition: Qt.point(0, -coupon.size * 0.04 - 14)
		scale: Math.max(1, coupon.size / 500)
	}
}
