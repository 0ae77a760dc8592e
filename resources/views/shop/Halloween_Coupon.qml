import Game

// The coupon from the Halloween quiz.
Coupon {
	size: 620
	isHalloween: true
}
