import QtQuick
import Game

// The new novel costs less for a while, and diamonds come with the discount.
Novel_Window {
	function sample() {
		show()
		book.text = "90"
		diamonds.amount = "60"
		buy.price = "$1.99"
	}

	Prize { id: diamonds; objectName: "diamonds"; size: 92 }
	Row {
		align: "center"
		spacing: 16
		Label { text: "#novel_book_costs"; wraps: false; fontSize: 38; color: Style.moon }
		Image { sizeDelta: "52x52"; picture: "rewards/diamond"; takesTouches: false }
		Text { id: book; objectName: "bookPriceWithDiscountText"; bold: true; fontSize: 46; color: Style.paleGold }
	}
	Price_Button {
		id: buy
		objectName: "buyButton"
		sizeDelta: "872x132"
		onClicked: call("BuyDiscountAndDiamonds")
		Glare { objectName: "buttonAnimation" }
	}
}
