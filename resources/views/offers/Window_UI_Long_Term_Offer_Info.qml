import QtQuick
import Game

// Sells the long-term offer, a tree that gives diamonds every day.
Window_Offer {
	id: window

	classes: ["Window_UI_Long_Term_Offer_Info", "Offer_Card"]
	title: "#tree_title"
	message: "#tree_message"
	closeOperation: "Close"
	moon.sizeDelta: "740x740"

	function sample() {
		instant.amount = "120"
		daily.amount = "15"
		daily.duration = Style.forward > 0 ? "Days: 14" : "الأيام: 14"
		price = "$9.99"
	}

	subject: Image { anchoredPosition: "0,20"; sizeDelta: "900x844"; picture: "offers/tree"; takesTouches: false }
	Row {
		align: "top"
		Tree_Reward { id: instant; objectName: "rewardInstant"; text: "#tree_now" }
		Image { sizeDelta: "2x150"; color: Style.hairline; takesTouches: false }
		Tree_Reward { id: daily; objectName: "rewardDaily"; text: "#tree_daily" }
	}
}
