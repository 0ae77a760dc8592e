import QtQuick
import Game

// Offers an advert to a player who lacks some diamonds and doesn't want to pay. It gives at least as many as he lacks.
Window_Offer {
	id: window
	classes: ["Window_UI_Instant_Ads_Offer"]

	title: "#film_title"
	message: "#film_message"
	closeOperation: "Close"
	moon.sizeDelta: "740x740"

	function sample() { reward.amount = "8" }

	subject: Image { anchoredPosition: "0,6"; sizeDelta: "940x842"; picture: "shop/theatre"; takesTouches: false }
	Prize { id: reward; objectName: "rewardText"; size: 96 }
	Space { sizeDelta: "0x2" }
	Button {
		objectName: "playButton"
		icon: "play"
		sizeDelta: "872x132"
		text: "#shop_watch"
		onClicked: call("OnPlayPressed")
	}
}
