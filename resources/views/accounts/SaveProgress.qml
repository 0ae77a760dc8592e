import QtQuick
import Game

// Links the stories to an account, so that the player can continue on another device. Signs out of it too.
Window_Letter {
	id: window
	classes: ["Panel_Save_Progress"]
	closeOperation: "Close"
	thing: "creatures/cloud"
	thingSize: "600x437"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		google.text = words("Sign in with Google Play", "الدخول عبر Google Play")
		facebook.text = words("Sign in with Facebook", "الدخول عبر Facebook")
		description.text = words("Phones fall into lakes. Sign in, and your stories stay dry.",
			"الهواتف تسقط في البحيرات. سجّلي الدخول، وستبقى قصصك جافة.")
		diamonds.amount = "50"
		keys.amount = "2"
		apple.active = false
	}

	// While the player is signed in.
	Column {
		id: linked
		objectName: "transferDataHeader"
		active: false
		align: "top"
		spacing: Style.smallGap

		Image { objectName: "loginIcon"; sizeDelta: "116x116"; picture: "accounts/google"; takesTouches: false }
		Title { sizeDelta: "760x0"; text: "#save_progress_linked" }
	}
	Title { active: !linked.active; sizeDelta: "760x0"; text: "#save_progress_title" }
	Body { id: description; objectName: "description"; sizeDelta: "760x0"; align: "center" }
	Column {
		id: reward
		objectName: "rewardInfo"
		align: "top"

		Caption { text: "#save_progress_reward" }
		Row {
			spacing: 64
			Reward_Band { id: diamonds; amountName: "rewardDiamonds" }
			Reward_Band { id: keys; reward: "key"; amountName: "rewardKeys" }
		}
	}
	Sign_In_Button { id: google; socialNetworkType: 1; network: "google" }
	Sign_In_Button { id: facebook; socialNetworkType: 3; network: "facebook" }
	Sign_In_Button { id: apple; socialNetworkType: 5; network: "apple" }
	Button {
		objectName: "logOutButton"
		active: linked.active
		kind: "secondary"
		sizeDelta: "872x116"
		text: "#sign_out"
		onClicked: call("OnLogOutPressed")
	}
}
