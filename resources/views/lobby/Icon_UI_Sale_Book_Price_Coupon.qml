import QtQuick
import Game

// A coupon for one story, in the column at the edge of the lobby.
Promotion_Icon {
	// The player may have several coupons.
	isTemplate: true

	function sample() {
		coupon.discount = "−30%"
		time = "23:10"
	}

	// Placed so that the seal at the coupon's corner stays on the screen.
	Coupon {
		id: coupon
		objectName: "coupon"
		anchoredPosition: Qt.point(-10 * Style.forward, 0)
		size: 156
		rotation: -6 * Style.forward
	}
}
