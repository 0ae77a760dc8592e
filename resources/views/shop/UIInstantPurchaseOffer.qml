import QtQuick
import Game

// The player is short of something in the middle of a scene. The shopkeeper happens to be near: two packs, and at most
// one offer of those that are live.
Window_Letter {
	id: window

	person: "shop/magpie_person"
	closeOperation: "OnEmptyAreaClicked"
	backOperation: "OnEmptyAreaClicked"

	function sample() { show("diamonds") }
	// For pictures, what is short: "diamonds", "keys" or "flowers".
	function show(what) {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		diamondCards.active = what === "diamonds"
		keyCards.active = what === "keys"
		flowerCards.active = what === "flowers"
		caption.text = {
			diamonds: words("You are 7 short. It happens in the best families.", "ينقصك من الماس 7. يحدث هذا في أعرق العائلات."),
			keys: words("No key left for this chapter. One grows back in 02:14:08.", "لم يبقَ مفتاح لهذا الفصل."),
			flowers: words("Not enough flowers for that bouquet.", "لا تكفي الأزهار لهذه الباقة.")
		}[what]
		diamondCard.fill("15", "$1.99", "+8")
		diamondCardSecond.fill("120", "$9.99", "+40")
		keysCard.fill("5", "$1.99")
		keysCardSecond.fill("30", "$9.99")
		flowersCard1.fill("100", "$4.99")
		flowersCard2.fill("500", "$19.99")
		pig.active = what === "diamonds"
		pig.prizes = [["diamond", "300"]]
		pig.price = "$9.99"
		starter.active = what === "keys"
		starter.prizes = [["diamond", "100"], ["key", "3"]]
		starter.price = "$1.99"
		starter.oldPrice = "$4.99"
		starter.discount = "−60%"
		starter.time = "21:14:09"
	}

	component Card: Pack_Card { sizeDelta: "400x410" }
	component Extra: Offer_Card { active: false; sizeDelta: "872x380" }

	Title { id: caption; objectName: "caption"; sizeDelta: "800x0"; fontSize: 50 }
	Space { sizeDelta: "0x2" }
	Column {
		objectName: "offerCardsParent"
		align: "top"
		spacing: 30

		Row {
			id: diamondCards
			active: false
			spacing: 28
			Card { id: diamondCard; objectName: "diamondCard"; picture: "shop/diamonds_1" }
			Card { id: diamondCardSecond; objectName: "diamondCardSecond"; picture: "shop/diamonds_3" }
		}
		Row {
			id: keyCards
			active: false
			spacing: 28
			Card { id: keysCard; objectName: "keysCard"; currency: "key"; picture: "shop/keys_1" }
			Card { id: keysCardSecond; objectName: "keysCardSecond"; currency: "key"; picture: "shop/keys_2" }
		}
		Column {
			id: flowerCards
			active: false
			align: "top"
			spacing: 24
			Row {
				spacing: 28
				Card {
					id: flowersCard1
					objectName: "flowersCard1"
					currency: "flower"
					picture: "shop/flowers_1"
				}
				Card {
					id: flowersCard2
					objectName: "flowersCard2"
					currency: "flower"
					picture: "shop/flowers_2"
				}
			}
			Button {
				objectName: "JumpToShop"
				kind: "secondary"
				sizeDelta: "828x104"
				text: "#instant_more"
				onClicked: call("SetJumpToShop")
			}
		}
		Extra {
			id: starter
			objectName: "CardStarterPackPromo"
			picture: "offers/evening_bag"
			title: "#starter_pack_title"
		}
		Extra {
			objectName: "CardThreeDayStarterPackPromo"
			picture: "offers/carpet_bag"
			title: "#three_day_pack_title"
		}
		Extra {
			objectName: "CardSevenDayStarterPackPromo"
			picture: "offers/trunk"
			title: "#seven_day_pack_title"
		}
		Extra {
			id: pig
			objectName: "PiggyPack"
			picture: "offers/pig_full"
			title: "#pig_title"
		}
		Extra {
			objectName: "ProgressOfferPack"
			picture: "offers/book"
			title: "#progress_offer_title"
		}
		Extra {
			objectName: "ShopPack"
			picture: "offers/cloche"
			title: "#special_offer_title"
		}
		Extra {
			objectName: "GoldenPassPack"
			picture: "rewards/gold_pass"
			title: "#golden_pass"
			Caption { objectName: "AllPayDiamond"; sizeDelta: "420x0"; color: Style.moon }
		}
		UISubscriptionShopWidget { objectName: "uiSubscriptionWidget"; active: false; sizeDelta: "872x440" }
	}
}
