import Game

// One of five jewels, each for those who have the one before: the pictures are offers/jewel_1 to jewel_5.
Offer_Card {
	picture: "offers/jewel_3"
	title: "#pack_superior"

	function sample() {
		time = Style.forward > 0 ? "4 d 11 h" : "4 ي 11 س"
		prizes = [["diamond", "420"], ["key", "6"]]
		discount = "+20%"
		price = "$24.99"
	}
}
