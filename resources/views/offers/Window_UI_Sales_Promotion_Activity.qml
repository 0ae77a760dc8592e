import QtQuick
import Game

// Announces that some of the shop's packs hold more than usual for a few days.
Window_Offer {
	id: window

	classes: ["Window_UI_Sales_Promotion_Activity"]
	title: "#sales_promotion_title"
	closeOperation: "Close"
	timeFormat: "#PC_3L_EI_T"
	moon.sizeDelta: "780x780"

	function sample() {
		time = Style.forward > 0 ? "Ends in 2 d 06 h" : "ينتهي خلال 2 ي 06 س"
		both.active = true
		bonus.text = "+50%"
	}

	subject: [
		Image {
			objectName: "Banner"
			anchoredPosition: "0,-6"
			sizeDelta: "960x860"
			fit: "inside"
			picture: "offers/scales"
			takesTouches: false
		},
		Seal { id: bonus; textName: "discount"; anchoredPosition: "-330,320"; sizeDelta: "220x220"; rotation: -10 }
	]
	// Names the packs to which the promotion applies.
	Body {
		objectName: "OnlyDiamonds"
		active: false
		sizeDelta: "860x0"
		align: "center"
		text: "#sales_promotion_diamonds"
		color: Style.moon
		fontSize: 40
	}
	Body {
		objectName: "OnlyKeys"
		active: false
		sizeDelta: "860x0"
		align: "center"
		text: "#sales_promotion_keys"
		color: Style.moon
		fontSize: 40
	}
	Body {
		id: both
		objectName: "AllDiamondsKeys"
		active: false
		sizeDelta: "860x0"
		align: "center"
		text: "#sales_promotion_both"
		color: Style.moon
		fontSize: 40
	}
	Row {
		align: "center"
		spacing: 20
		Image { objectName: "DiamondsIcon"; sizeDelta: "96x96"; picture: "rewards/diamond"; takesTouches: false }
		Icon { objectName: "AddIcon"; name: "plus"; sizeDelta: "44x44"; color: Style.paleGold }
		Image { objectName: "KeysIcon"; sizeDelta: "96x96"; picture: "rewards/key"; takesTouches: false }
	}
	Space {}
	Button { objectName: "sales_promotion_shop"; sizeDelta: "872x132"; text: "#sales_promotion_shop"; onClicked: call("OnGoToShop") }
}
