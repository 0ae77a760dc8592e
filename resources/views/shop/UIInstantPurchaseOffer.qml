import QtQuick
import Game

// Opens when the player lacks a currency in the middle of a scene. Sells one or two packs and at most one current
// offer.
Window_Letter {
	id: window
	classes: ["Panel_Instant_Purchase_Offer"]

	person: "shop/magpie_person"
	closeOperation: "Close"

	function sample() { show("diamonds") }
	// For screenshots: the currency that the player lacks is "diamonds", "keys" or "flowers".
	function show(what) {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		caption.text = {
			diamonds: words("You are 7 short. It happens in the best families.", "ينقصك من الماس 7. يحدث هذا في أعرق العائلات."),
			keys: words("The next chapter is locked, and your keys are used up.", "الفصل التالي مقفل، ومفاتيحك نفدت."),
			flowers: words("Not enough flowers for this bouquet.", "لا تكفي الأزهار لهذه الباقة.")
		}[what]
		const packs = {
			diamonds: [[diamonds60, "60", "$4.99"], [diamonds250, "250", "$19.99"]],
			keys: [[keys15, "15", "$4.99"]],
			flowers: [[flowers100, "100", "$4.99"], [flowers1500, "1500", "$49.99"]]
		}[what]
		for (const pack of [diamonds60, diamonds250, diamonds550, keys15, keys50, flowers100, flowers1500])
			pack.active = false
		for (const [pack, amount, price] of packs) {
			pack.active = true
			pack.fill(amount, price)
		}
		more.active = what === "flowers"
		offers.active = what !== "flowers"
		if (what === "diamonds")
			offer.copy({offer: {picture: "offers/pig_full", title: words("The piggy bank", "الحصّالة"),
				prizes: [["diamond", "300"]], price: "$9.99"}})
		if (what === "keys")
			offer.copy({offer: {picture: "offers/evening_bag", title: words("The evening bag", "حقيبة السهرة"),
				prizes: [["diamond", "100"], ["key", "3"]], price: "$1.99", oldPrice: "$4.99", discount: "−60%",
				time: "21:14:09"}})
	}

	component Pack: Pack_Card { property string product; bundleId: "com.orvane.quillmere." + product; sizeDelta: "400x410" }

	Title { id: caption; objectName: "caption"; sizeDelta: "800x0"; fontSize: 50 }
	Space { sizeDelta: "0x2" }
	Row {
		spacing: 28
		Pack { id: diamonds60; product: "60_zuanshi"; picture: "shop/diamonds_2" }
		Pack { id: diamonds250; product: "250_zuanshi"; picture: "shop/diamonds_4" }
		Pack { id: diamonds550; product: "550_zuanshi"; picture: "shop/diamonds_5" }
		Pack { id: keys15; product: "15_keys"; currency: "key"; picture: "shop/keys_1" }
		Pack { id: keys50; product: "50_keys"; currency: "key"; picture: "shop/keys_2" }
		Pack { id: flowers100; product: "100_flowers"; currency: "flower"; picture: "shop/flowers_1" }
		Pack { id: flowers1500; product: "1500_flowers"; currency: "flower"; picture: "shop/flowers_3" }
	}
	Button {
		id: more
		objectName: "jumpToShop"
		kind: "secondary"
		sizeDelta: "828x104"
		text: "#instant_more"
		onClicked: call("SetJumpToShop")
	}
	Column {
		id: offers
		objectName: "offer"
		classes: ["Shop_Shelf"]
		active: false
		sizeDelta: "872x0"
		Template { id: offer; Offer_Card { objectName: "offer"; sizeDelta: "872x400" } }
	}
}
