import QtQuick
import Game

// A theme for a few days, here the masked ball: some packs, each to be had once.
Window_Offer {
	id: window
	closeOperation: "Close"
	scene: "events/ball"
	title: "#theme_pack_title"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		countdown.text = "2D 05H"
		pack.copy({pack: {picture: "events/mask_moth", price: "$1.99", prizes: [["diamond", "60"], ["key", "2"]], isBought: true}})
		pack.copy({pack: {picture: "events/mask_fox", price: "$4.99", discount: words("40% off", "خصم 40%"),
			prizes: [["diamond", "180"], ["key", "6"], ["choice_ticket", "2"]]}})
		pack.copy({pack: {picture: "events/mask_swan", price: "$9.99", discount: words("55% off", "خصم 55%"),
			prizes: [["diamond", "420"], ["key", "12"], ["choice_ticket", "5"], ["hour_pass", "1"]]}})
	}

	Row {
		align: "center"
		spacing: 14
		Label { text: "#theme_pack_ends"; wraps: false; fontSize: 32; color: Style.moon }
		Timer_Label { id: countdown; objectName: "countdown"; color: Style.paleGold }
	}
	Space { sizeDelta: "0x50" }
	Row {
		objectName: "packs"
		spacing: 18
		Template { id: pack; objectName: "pack"; Theme_Pack_Item { objectName: "pack" } }
	}
}
