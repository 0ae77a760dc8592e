import QtQuick
import Game

// One of the seven days of Window_Daily_Reward: a phase of the moon, and the diamonds of that day. It has the class of
// a Reward_Tile.
Column {
	id: night

	property int number: 1
	property alias amount: amount.text
	property alias isCurrent: current.active
	property alias isTaken: taken.active

	objectName: "nights"
	Component.onCompleted: classes = ["Reward_Tile", ...classes]
	sizeDelta: "140x0"
	padding: [0, 14, 0, 16]
	align: "top"
	spacing: 6

	Image {
		id: current
		objectName: "current"
		active: false
		place: "fill"
		radius: 36
		color: Style.glass
		outlineWidth: 3
		outlineColor: Style.paleGold
		takesTouches: false
	}
	Node {
		sizeDelta: "134x134"
		Image {
			place: "fill"
			picture: "events/moon_" + night.number
			opacity: night.isTaken ? 0.45 : 1
			takesTouches: false
		}
		Icon { id: taken; objectName: "taken"; active: false; name: "check"; sizeDelta: "64x64"; color: Style.moon }
	}
	Row {
		align: "center"
		spacing: 4
		Image { objectName: "icon"; sizeDelta: "34x34"; picture: "rewards/diamond"; takesTouches: false }
		Text { id: amount; objectName: "amount"; bold: true; fontSize: 34; color: Style.moon }
	}
}
