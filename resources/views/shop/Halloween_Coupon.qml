import Game

// The coupon that the lamp has written.
Coupon {
	size: 620
	isHalloween: true
}
