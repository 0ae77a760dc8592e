import QtQuick
import Game

// A theme for a few days, such as the masked ball: some packs, each of which can be bought once.
Window_Offer {
	id: window
	classes: ["Window_Theme_Pack"]
	closeOperation: "Close"
	scene: look.text
	title: heading.text
	timeFormat: "#PC_3L_EI_T"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		heading.text = words("Tonight, be anybody", "الليلة كوني من تشائين")
		time = words("Ends in 53:10:22", "ينتهي خلال 53:10:22")
		pack.copy({pack: {picture: "events/mask_moth", price: "$1.99", prizes: [["diamond", "60"], ["key", "2"]], isBought: true}})
		pack.copy({pack: {picture: "events/mask_fox", price: "$4.99", discount: words("40% off", "خصم 40%"),
			prizes: [["diamond", "180"], ["key", "6"], ["choice_ticket", "2"]]}})
		pack.copy({pack: {picture: "events/mask_swan", price: "$9.99", discount: words("55% off", "خصم 55%"),
			prizes: [["diamond", "420"], ["key", "12"], ["choice_ticket", "5"], ["hour_pass", "1"]]}})
	}

	subject: [
		Text { id: look; objectName: "scene"; active: false; text: "events/ball" },
		Text { id: heading; objectName: "heading"; active: false }
	]
	Space { sizeDelta: "0x50" }
	Row {
		objectName: "packs"
		spacing: 18
		// Shrinks a row that holds many.
		scale: Math.min(1, 1000 / Math.max(1, width))
		Template { id: pack; objectName: "pack"; Theme_Pack_Item { objectName: "pack" } }
	}
}
