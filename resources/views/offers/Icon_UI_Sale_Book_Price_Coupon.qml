import Game

// A coupon for one story, in the column at the edge of the lobby.
Promotion_Icon {
	function sample() {
		coupon.discount = "−30%"
		time = "23:10"
	}

	Coupon { id: coupon; objectName: "coupon"; size: 168; rotation: -6 * Style.forward }
}
