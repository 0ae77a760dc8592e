import QtQuick
import Game

// What flowers are for.
Window_Letter {
	classes: ["Window_UI_Flower_Rule"]
	closeOperation: "Close"
	title: "#flowers_rules_title"
	reward: "flower"

	Rule { text: "#flowers_rules_1" }
	Rule { text: "#flowers_rules_2" }
	Rule { text: "#flowers_rules_3" }
	Rule { text: "#flowers_rules_4" }
	Space {}
	Button {
		objectName: "understood"
		sizeDelta: "872x116"
		text: "#button_understood"
		onClicked: call("Close")
	}
}
