import QtQuick
import Game

// Sells the contents of the full piggy bank.
Window_Offer {
	id: window
	classes: ["Window_UI_Piggy_Bank_Buyout"]

	title: "#pig_buyout_title"
	message: "#piggibank_full_offer_no_bonus"
	closeOperation: "Close"
	moon.sizeDelta: "780x780"
	parts: Pig_Tips {}

	function sample() {
		total.amount = "300"
		plus.amount = "+60"
		bonus.active = true
		price.text = Style.forward > 0 ? "Unlock for $9.99" : "افتحيها مقابل $9.99"
	}

	subject: Figure {
		objectName: "chest"
		anchoredPosition: "0,-20"
		sizeDelta: "1010x842"
		figure: "offers/pig"
		animation: "opened"
	}
	Row {
		align: "center"
		spacing: 36
		Prize { id: total; objectName: "diamondsTotal"; size: 100 }
		Row {
			id: bonus
			objectName: "bonus"
			active: false
			sizeDelta: "0x76"
			padding: [20, 0, 24, 0]
			align: "center"
			radius: 38
			color: Style.glass
			outlineWidth: 2
			outlineColor: Style.hairline
			Prize { id: plus; objectName: "diamondsBonus"; size: 50; color: Style.paleGold }
		}
	}
	Space { sizeDelta: "0x4" }
	Button {
		id: price
		objectName: "buyButton"
		kind: "gold"
		captionName: "unlockPrice"
		sizeDelta: "872x132"
		onClicked: call("OnButtonClick")
	}
	Button { objectName: "button_cancel"; kind: "quiet"; isNight: true; sizeDelta: "872x76"; text: "#button_cancel"; onClicked: call("Close") }
}
