import QtQuick
import Game

// Sells one of five bundles, which the player is offered one after the other. Their pictures are offers/jewel_1 to
// jewel_5.
Window_Pack {
	classes: ["Window_UI_Target_Bundle", "Offer_Card"]
	title: "#pack_luxury"
	message: "#target_bundle_message"

	picture: "offers/jewel_5"

	function sample() {
		time = Style.forward > 0 ? "4 d 11 h" : "4 ي 11 س"
		prizes = [["diamond", "960"], ["key", "12"]]
		discount = "+30%"
		price = "$54.99"
	}
}
