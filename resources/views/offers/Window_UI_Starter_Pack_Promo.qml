import QtQuick
import Game

// Sells a pack of diamonds and keys to new players. Its picture, a bag, gets larger from one pack to the next.
Window_Pack {
	classes: ["Window_UI_Starter_Pack_Promo", "Offer_Card"]
	title: "#starter_pack_title"
	message: "#starter_pack_message"
	picture: "offers/evening_bag"
	timeFormat: "#starter_pack_promo_ends_in"

	function sample() {
		time = "21:14:09"
		prizes = [["diamond", "100"], ["key", "3"]]
		discount = "60%"
		price = "$1.99"
		oldPrice = "$4.99"
	}
}
