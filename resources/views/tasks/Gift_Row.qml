import QtQuick
import Game

// A recurring present in the shop: a button leads to it, or a countdown shows when the next one is ready.
List_Row {
	id: gift

	property alias amount: amount.text
	property alias time: wait.text
	property alias isWaiting: wait.active
	// A drawing in resources/pictures/rewards.
	property string reward: "token"

	isNight: true
	sizeDelta: "1000x150"
	icon: "gift"

	Row {
		objectName: "reward"
		classes: ["Holder_Reward_UI"]
		align: "center"
		spacing: 8
		Image { objectName: "icon"; sizeDelta: "56x56"; picture: "rewards/" + gift.reward; takesTouches: false }
		Text { id: amount; objectName: "amount"; bold: true; fontSize: 38; color: Style.paleGold }
	}
	Node {
		sizeDelta: "230x88"
		Button {
			objectName: "claimButton"
			active: !wait.active
			sizeDelta: "230x88"
			fontSize: 34
			text: "#claim"
		}
		Timer_Label { id: wait; objectName: "countdown"; active: false; color: Style.paleGold }
	}
}
