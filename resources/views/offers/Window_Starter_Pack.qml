import QtQuick
import Game

// A pack for those who are new: diamonds and keys in a bag that grows with the days.
Window_Pack {
	message: "#starter_pack_message"

	function sample() {
		time = "21:14:09"
		prizes = [["diamond", "100"], ["key", "3"]]
		discount = "−60%"
		price = "$1.99"
		oldPrice = "$4.99"
	}
}
