import QtQuick
import Game

// Sells a small and cheap pack.
Window_Pack {
	classes: ["Window_UI_Conversion_Promo", "Offer_Card"]
	title: "#conversion_title"
	message: "#conversion_message"
	picture: "offers/matchbox"
	timeFormat: "#starter_pack_promo_ends_in"

	function sample() {
		time = "18:22"
		prizes = [["diamond", "100"], ["key", "3"]]
		discount = "300%"
		price = "$1.99"
		oldPrice = "$7.99"
	}
}
