import QtQuick
import Game

// A coupon for one story, in the column at the edge of the lobby.
Promotion_Icon {
	// He may have several.
	isTemplate: true

	function sample() {
		coupon.discount = "−30%"
		time = "23:10"
	}

	// The seal at its corner stays on the screen.
	Coupon {
		id: coupon
		objectName: "coupon"
		anchoredPosition: Qt.point(-10 * Style.forward, 0)
		size: 156
		rotation: -6 * Style.forward
	}
}
