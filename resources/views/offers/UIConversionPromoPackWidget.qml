import Game

// The matchbox, in the carousel of the shop.
Offer_Card {
	picture: "offers/matchbox"
	title: "#conversion_title"

	function sample() {
		time = "18:22"
		prizes = [["diamond", "100"], ["key", "3"]]
		discount = "300%"
		price = "$1.99"
		oldPrice = "$7.99"
	}
}
