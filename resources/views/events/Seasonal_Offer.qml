import QtQuick
import Game

// The bundle of a feast: what is bought, what comes on top of it, and for how long.
Window_Offer {
	id: window
	closeOperation: "Close"

	function sample() {
		countdown.text = "26:05:09"
		for (const [drawing, amount] of [["diamond", "300"], ["key", "10"], ["outfit_ticket", "3"], ["choice_ticket", "3"]])
			reward.copy({reward: {reward: drawing, amount: amount}})
		for (const [drawing, amount] of [["diamond", "60"], ["hour_pass", "1"]])
			bonus.copy({bonusReward: {reward: drawing, amount: amount}})
		buy.price = "$7.99"
	}

	Row {
		objectName: "rewards"
		spacing: 40
		Template { id: reward; objectName: "reward"; Prize { objectName: "reward"; size: 72 } }
	}
	Row {
		align: "center"
		spacing: 30
		Label { text: "#seasonal_bonus"; wraps: false; fontSize: 34; color: Style.paleGold }
		Row {
			objectName: "bonusRewards"
			spacing: 30
			Template { id: bonus; objectName: "bonusReward"; Prize { objectName: "bonusReward"; size: 60 } }
		}
	}
	Row {
		align: "center"
		spacing: 14
		Label { text: "#xmas_timer"; wraps: false; fontSize: 32; color: Style.moon }
		Timer_Label { id: countdown; objectName: "countdown"; color: Style.paleGold }
	}
	Price_Button { id: buy; objectName: "buyButton"; sizeDelta: "872x132"; onClicked: call("OnBuyButtonClick") }
}
