import QtQuick
import Game

// A present that the player can collect several times a day. Watching an advert doubles it.
Window_Letter {
	id: window
	classes: ["Window_UI_DailyTaskReward"]
	closeOperation: "Close"
	person: "events/mina_gift"
	title: "#daily_reward_title"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		description.text = words("I always have something in the drawer. You have had 1 of 3 today.", "في دُرجي دائمًا شيء لك. أخذتِ اليوم 1 من 3.")
		count.text = "10"
		twice.text = "20"
	}

	Body { id: description; objectName: "DescText"; sizeDelta: "800x0"; align: "center" }
	Row {
		objectName: "NextKey"
		active: false
		align: "center"
		spacing: 14
		Label { text: "#daily_reward_wait"; wraps: false; fontSize: 34; color: Style.ink }
		Timer_Label { objectName: "countdown" }
	}
	Space {}
	Button {
		objectName: "adButton"
		sizeDelta: "872x124"
		text: "#daily_reward_double"
		room: twice.width + 14
		onClicked: call("OnWatchAdClick")
		Button_Pill { id: twice; objectName: "AdRewardCount"; currency: "token" }
	}
	Button {
		objectName: "claimButton"
		kind: "secondary"
		sizeDelta: "872x112"
		text: "#claim"
		room: count.width + 14
		onClicked: call("OnClaimClick")
		Button_Pill { id: count; objectName: "rewardCount"; currency: "token" }
	}
}
