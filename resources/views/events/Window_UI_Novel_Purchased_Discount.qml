import QtQuick
import Game

// The discount is the player's already: diamonds for the new novel.
Novel_Window {
	title: "#novel_special_title"

	function sample() {
		show()
		diamonds.amount = "120"
		buy.price = "$2.99"
	}

	Prize { id: diamonds; objectName: "diamonds"; size: 92 }
	Price_Button {
		id: buy
		objectName: "buyButton"
		sizeDelta: "872x132"
		onClicked: call("BuyDiamonds")
		Glare { objectName: "buttonAnimation" }
	}
}
