import QtQuick
import Game

// What the player gets for linking the game to an account.
Window_Letter {
	classes: ["Window_UI_Sign_In_Reward"]
	closeOperation: "Close"
	reward: "gift"
	title: "#sign_in_reward_title"

	function sample() {
		diamonds.amount = "50"
		keys.amount = "2"
	}

	Body { sizeDelta: "800x0"; align: "center"; text: "#sign_in_reward_message" }
	Row {
		spacing: 56
		Reward_Band { id: diamonds; amountName: "diamondsText" }
		Reward_Band { id: keys; amountName: "keysText"; reward: "key" }
	}
	Space {}
	Button {
		objectName: "confirmButton"
		sizeDelta: "872x124"
		text: "#sign_in_reward_link"
		onClicked: call("OpenSignInMenu")
	}
	Node {
		objectName: "cancelButtonContainer"
		sizeDelta: "872x76"
		Button {
			objectName: "cancelButton"
			place: "fill"
			kind: "quiet"
			text: "#sign_in_reward_later"
			onClicked: call("Close")
		}
	}
}
