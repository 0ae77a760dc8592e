import QtQuick
import Game

// Sells an especially large pack.
Window_Pack {
	classes: ["Panel_UI_Big_Pack_Offer", "Offer_Card"]
	title: "#big_pack_title"
	message: "#big_pack_message"
	picture: "shop/diamonds_7"

	function sample() {
		prizes = [["diamond", "2400"]]
		price = "$99.99"
	}
}
