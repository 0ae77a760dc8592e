import QtQuick
import Game

// Sells a bundle for Christmas or St Valentine's Day: its contents, the extra gifts, and the time left.
Window_Offer {
	id: window

	// The name of the product.
	property alias season: product.text
	readonly property bool isChristmas: season === "ChristmasOffer"

	classes: ["Window_UI_Seasonal_Offer", "Offer_Card"]
	closeOperation: "Close"
	scene: isChristmas ? "events/christmas" : "events/valentine"
	title: heading.text
	message: words.text
	timeFormat: "#xmas_timer"

	function sample() {
		const choose = (english, arabic) => Style.forward > 0 ? english : arabic
		season = "ChristmasOffer"
		heading.text = choose("Noel came early", "جاء نويل مبكرًا")
		words.text = choose("He couldn’t decide, so he brought everything.", "لم يعرف ماذا يختار، فأحضر كل شيء.")
		time = choose("For another 26:05:09", "بقي 26:05:09")
		for (const [drawing, amount] of [["diamond", "300"], ["key", "10"], ["outfit_ticket", "3"], ["choice_ticket", "3"]])
			reward.copy({reward: {reward: drawing, amount: amount}})
		for (const [drawing, amount] of [["diamond", "60"], ["hour_pass", "1"]])
			onTop.copy({reward: {reward: drawing, amount: amount}})
		price = "$7.99"
	}

	subject: [
		Text { id: product; objectName: "season"; active: false },
		Text { id: heading; objectName: "heading"; active: false },
		Text { id: words; objectName: "words"; active: false },
		Node {
			objectName: "santa"
			place: "top"

			Image {
				active: window.isChristmas
				place: "top"
				anchoredPosition: "0,-166"
				sizeDelta: "1200x864"
				picture: "events/noel"
				fadeOut: "770,860"
				takesTouches: false
			}
		},
		Season_Air { active: window.isChristmas }
	]
	Row {
		objectName: "offerRewards"
		spacing: 40
		// Shrinks a row that holds many.
		scale: Math.min(1, 1000 / Math.max(1, width))
		Template { id: reward; objectName: "offerReward"; Prize { objectName: "reward"; size: 72 } }
	}
	Row {
		objectName: "bonus"
		align: "center"
		spacing: 30
		scale: Math.min(1, 1000 / Math.max(1, width))
		Label { text: "#seasonal_bonus"; wraps: false; fontSize: 34; color: Style.paleGold }
		Row {
			objectName: "bonusRewards"
			spacing: 30
			Template { id: onTop; objectName: "bonusReward"; Prize { objectName: "reward"; size: 60 } }
		}
	}
	Space {}
}
