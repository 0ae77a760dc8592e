import Game

// The shop's entry for the makers' other game.
List_Row {
	classes: ["Panel_UI_Halvetta_Promo_Shop"]
	buttonId: "sisterGame"
	isNight: true
	sizeDelta: "1000x150"
	icon: "book"
	text: "#sister_title"
	remark: "#sister_shop_remark"
	onClicked: call("OnButtonClick")

	Icon { name: Style.forward > 0 ? "next" : "back"; sizeDelta: "44x44"; color: Style.paleGold }
}
