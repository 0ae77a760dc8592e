import QtQuick
import Game

// Sells the lucky offer, the purse that a black cat has lost.
Window_Pack {
	classes: ["Window_UI_Lucky_Offer", "Offer_Card"]
	title: "#lucky_offer_title"
	message: "#lucky_offer_message"
	picture: "offers/cat"

	function sample() {
		time = "00:42:18"
		prizes = [["diamond", "180"]]
		discount = "−50%"
		price = "$4.99"
		oldPrice = "$9.99"
	}
}
