import QtQuick
import Game

// How the books are ranked.
Window_Letter {
	classes: ["Window_UI_Flower_RankRule"]
	closeOperation: "Close"
	title: "#ranking_rules_title"
	reward: "flower"

	Rule { text: "#ranking_rules_1" }
	Rule { text: "#ranking_rules_2" }
	Rule { text: "#ranking_rules_3" }
	Space {}
	Button {
		objectName: "understood"
		sizeDelta: "872x116"
		text: "#button_understood"
		onClicked: call("Close")
	}
}
