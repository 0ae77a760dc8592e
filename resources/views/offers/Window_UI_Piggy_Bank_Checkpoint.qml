import QtQuick
import Game

// Gives the reward of a checkpoint that the piggy bank has reached.
Window_Offer {
	id: window
	classes: ["Window_UI_Piggy_Bank_Checkpoint"]

	title: "#pig_checkpoint_title"
	message: "#pig_checkpoint_message"
	isModal: true
	moon.sizeDelta: "760x760"
	parts: Pig_Tips {}

	function sample() {
		amount.amount = "20"
		bar.sample(0.66, "198 / 300", [[0.33, "+10"], [0.66, "+20"], [1, ""]])
	}

	subject: Figure {
		objectName: "art"
		anchoredPosition: "0,-20"
		sizeDelta: "960x800"
		figure: "offers/pig"
		animation: bar.pig
	}
	Prize { id: amount; objectName: "rewardAmount"; size: 100 }
	Checkpoint_Bar { id: bar; objectName: "progressBar"; sizeDelta: "840x150" }
	Button { objectName: "getButton"; sizeDelta: "872x132"; text: "#claim"; onClicked: call("OnGet") }
}
