import QtQuick
import Game

// The four benefits of a membership, each with its number.
Grid {
	id: perks

	columns: 2
	cellSize: "440x132"
	spacing: 20
	rowSpacing: 8

	function sample() {
		discount.text = "−20%"
		restoration.text = "×2"
		rewards.text = "×2"
		diamonds.text = "+30"
	}

	component Perk: Node {
		property alias text: value.text
		property string words
		property string reward

		classes: ["Perk_UI_Subscription"]

		Image {
			place: Style.start
			sizeDelta: "92x92"
			fit: "inside"
			picture: "rewards/" + parent.reward
			takesTouches: false
		}
		Column {
			place: Style.start
			anchoredPosition: Qt.point(110 * Style.forward, 0)
			align: Style.start
			spacing: 2
			Text { id: value; objectName: "perkValue"; bold: true; fontSize: 42; color: Style.paleGold }
			Label { sizeDelta: "320x0"; align: "left"; text: parent.parent.words; fontSize: 28; color: Style.moon }
		}
	}
	// modifierType is a value of the enum ModifierType: discount, restoration, rewards, daily diamonds.
	Perk { id: discount; property int modifierType: 0; reward: "coupon"; words: "#member_discount" }
	Perk { id: restoration; property int modifierType: 1; reward: "key"; words: "#member_keys" }
	Perk { id: rewards; property int modifierType: 2; reward: "gift"; words: "#member_rewards" }
	Perk { id: diamonds; property int modifierType: 3; reward: "diamond"; words: "#member_diamonds" }
}
