import QtQuick
import Game

// The player has bought the piggy bank's contents, and collects them.
Window_Offer {
	classes: ["Window_UI_Piggy_Bank_Final"]
	title: "#pig_final_title"
	message: "#pig_final_message"
	isModal: true
	moon.sizeDelta: "780x780"

	subject: [
		Figure {
			objectName: "chest"
			anchoredPosition: "0,-20"
			sizeDelta: "1010x842"
			figure: "offers/pig"
			animation: "bought"
		},
		Particles {
			anchoredPosition: "40,340"
			sizeDelta: "300x200"
			sprites: ["rewards/diamond", "effects/sparkle"]
			colors: ["white"]
			rate: 6
			lifetime: "0.8,1.5"
			size: "30,70"
			direction: 90
			spread: 90
			speed: "200,460"
			pull: "0,-500"
			spin: "-120,120"
			alphas: [1, 1, 0]
		}
	]
	Space {}
	Button { objectName: "collectButton"; sizeDelta: "872x132"; text: "#claim"; onClicked: call("OnButtonPressed") }
}
