import Game

// The next pack of the theme, where the player runs short of something.
Theme_Pack_Item {
	function sample() {
		price = "$4.99"
		discount = "−40%"
		prizes = [["diamond", "180"], ["key", "6"], ["choice_ticket", "2"]]
	}
}
