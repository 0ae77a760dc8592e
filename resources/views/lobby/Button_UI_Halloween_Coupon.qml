import Game

// The coupon from the Halloween quiz, in the column at the edge of the lobby and on a book's page.
Promotion_Icon {
	function sample() {
		coupon.discount = "−40%"
		coupon.isBought = true
		time = "11:59:30"
	}

	Halloween_Coupon { id: coupon; objectName: "coupon"; size: 168; rotation: -6 * Style.forward }
}
