import QtQuick
import Game

// For players who already have the festival's discount: sells diamonds for the new novel.
Novel_Window {
	classes: ["Window_UI_Novel_Purchased_Discount", "Offer_Card", "Novel_Festival_Scene"]
	title: "#novel_special_title"

	function sample() {
		show()
		diamonds.copy({reward: {amount: "120"}})
		price = "$2.99"
	}

	Row { objectName: "rewards"; Template { id: diamonds; objectName: "reward"; Prize { objectName: "reward"; size: 92 } } }
}
