import QtQuick
import Game

// One reward of the long-term offer: the diamonds at the purchase, or those of each following day.
Column {
	id: reward

	property string text
	property alias amount: amount.text
	property alias duration: duration.text
	property alias ribbon: ribbon.text

	classes: ["Reward_Long_Term_Offer"]
	sizeDelta: "420x0"
	align: "top"
	spacing: 6

	Label { text: reward.text; fontSize: Style.caption; color: Style.faintMoon }
	Row {
		align: "center"
		spacing: 12
		Image { sizeDelta: "84x84"; picture: "rewards/diamond"; takesTouches: false }
		Text { id: amount; objectName: "rewardText"; font: "title"; bold: true; fontSize: 86; color: Style.moon }
		// The highest bonus that the offer may reach, in a seal.
		Seal {
			id: ribbon
			textName: "ribbonText"
			active: text !== ""
			sizeDelta: "116x116"
			rotation: 8 * Style.forward
		}
	}
	Text {
		id: duration
		objectName: "durationText"
		active: text !== ""
		fontSize: Style.caption
		color: Style.paleGold
	}
}
