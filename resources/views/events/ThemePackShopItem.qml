import Game

// A pack of the theme among the offers of the shop.
Theme_Pack_Item {
	picture: "events/mask_swan"

	function sample() {
		price = "$9.99"
		discount = "−55%"
		prizes = [["diamond", "420"], ["key", "12"], ["choice_ticket", "5"], ["hour_pass", "1"]]
	}
}
