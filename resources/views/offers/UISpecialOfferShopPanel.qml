import Game

// The dish of the day: one offer after the other, in the carousel of the shop. Its seal says which one of the day's it
// is.
Offer_Card {
	picture: "offers/cloche"
	title: "#special_offer_title"

	function sample() {
		time = "08:20:14"
		prizes = [["diamond", "105"], ["key", "2"], ["choice_ticket", "1"], ["outfit_ticket", "1"], ["haircut_ticket", "1"]]
		discount = "2/3"
		price = "$5.99"
	}
}
