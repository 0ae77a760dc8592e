import QtQuick
import Game

// Gives the day's diamonds of the long-term offer, or says that the next ones come tomorrow.
Window_Offer {
	id: window

	classes: ["Window_UI_Long_Term_Offer_Reward"]
	title: "#tree_title"
	closeOperation: "Close"
	moon.sizeDelta: "740x740"

	function sample() {
		available.amount = "15"
		available.duration = Style.forward > 0 ? "Days left: 9" : "الأيام الباقية: 9"
	}

	subject: Image { anchoredPosition: "0,20"; sizeDelta: "900x844"; picture: "offers/tree"; takesTouches: false }
	Tree_Reward { id: available; objectName: "rewardAvailable"; text: "#tree_ripe" }
	Tree_Reward { objectName: "rewardCollected"; active: false; text: "#tree_tomorrow" }
	Button { objectName: "button"; sizeDelta: "872x132"; text: "#tree_pick"; onClicked: call("OnCollectPressed") }
}
