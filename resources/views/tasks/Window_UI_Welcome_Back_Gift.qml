import QtQuick
import Game

// Presents for a player who comes back after some time.
Window_Letter {
	id: window
	classes: ["Window_UI_Welcome_Back_Gift"]
	person: "events/mina_book"
	title: "#welcome_back_title"
	backOperation: "Close"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		const gifts = [["outfit_ticket", "+2", "Outfit tickets", "تذاكر أزياء"], ["haircut_ticket", "+1", "Haircut ticket", "تذكرة تسريحة"],
			["choice_ticket", "+3", "Choice tickets", "تذاكر اختيار"], ["key", "+5", "Keys", "مفاتيح"], ["diamond", "+40", "Diamonds", "ماس"]]
		gifts.forEach(([reward, amount, english, arabic], i) =>
			(i < 3 ? top : bottom).copy({gift: {reward: reward, amount: amount, text: words(english, arabic)}}))
	}

	component Gift: Column {
		id: gift

		property string reward
		property alias amount: amount.text
		property alias text: text.text

		objectName: "gift"
		classes: ["Reward_Row"]
		sizeDelta: "264x0"
		align: "top"
		spacing: 2

		Image {
			objectName: "icon"
			sizeDelta: "128x128"
			fit: "inside"
			picture: gift.reward ? "rewards/" + gift.reward : ""
			takesTouches: false
		}
		Text { id: amount; objectName: "amount"; bold: true; fontSize: 46; color: Style.plum }
		Text { id: text; objectName: "text"; sizeDelta: "250x0"; align: "center"; fontSize: 28; color: Style.faintInk }
	}

	Body { sizeDelta: "800x0"; align: "center"; text: "#welcome_back_message" }
	// Up to three presents in the first row, the others in the second.
	Row { objectName: "topLine"; Template { id: top; objectName: "topGift"; Gift {} } }
	Row { objectName: "bottomLine"; Template { id: bottom; objectName: "bottomGift"; Gift {} } }
	Space {}
	Button { objectName: "button"; sizeDelta: "872x124"; text: "#welcome_back_button"; onClicked: call("Close") }
}
