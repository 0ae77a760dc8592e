import QtQuick
import Game

// Sells diamonds together with a discount on the new novels.
Novel_Window {
	classes: ["Window_UI_Novel_Not_Purchased_Discount", "Offer_Card", "Novel_Festival_Scene"]

	function sample() {
		show()
		book.text = "90"
		diamonds.copy({reward: {amount: "60"}})
		price = "$1.99"
	}

	Row { objectName: "rewards"; Template { id: diamonds; objectName: "reward"; Prize { objectName: "reward"; size: 92 } } }
	Row {
		align: "center"
		spacing: 16
		Label { text: "#novel_book_costs"; wraps: false; fontSize: 38; color: Style.moon }
		Image { sizeDelta: "52x52"; picture: "rewards/diamond"; takesTouches: false }
		Text { id: book; objectName: "bookPriceWithDiscountText"; bold: true; fontSize: 46; color: Style.paleGold }
	}
	Space {}
}
