import QtQuick
import Game

// Lets the player choose how many flowers to give to a book. The picture of what carries them depends on the number.
Window_Offer {
	id: window
	classes: ["Window_UI_Flower_Vote"]
	title: "#flowers_give_title"
	closeOperation: "Close"
	isModal: true
	moon.sizeDelta: "760x760"

	function sample() {
		input.text = "50"
		fifty.checked = true
		thanks.text = Style.forward > 0 ? "A bouquet of 50 has arrived. The author is blushing."
			: "وصلت باقة من 50. وراء الباب من يحمرّ خجلًا."
		mine.text = Style.forward > 0 ? "You have 64" : "لديك 64"
	}

	readonly property int amount: Number(input.text) || 0
	readonly property var carriers: [5, 20, 50, 100, 500, 999]
	readonly property int carrier: Math.max(0, carriers.filter(count => amount >= count).length - 1)

	subject: Image {
		anchoredPosition: "0,-10"
		sizeDelta: Qt.size(590 + 48 * window.carrier, 590 + 48 * window.carrier)
		fit: "inside"
		picture: "flowers/" + window.carriers[window.carrier]
		shadowColor: Style.shadow
		shadowBlur: 24
		shadowOffset: "0,-12"
		takesTouches: false
	}

	// Confirms that the flowers have been given.
	parts: Row {
		objectName: "ToastPanel"
		active: false
		anchoredPosition: "0,120"
		padding: [44, 30, 52, 30]
		align: "center"
		spacing: 24
		color: "white"
		gradient: Style.velvet
		outlineWidth: 3
		outlineColor: Style.gold
		radius: Style.corner
		shadowColor: Style.deepShadow
		shadowBlur: 40

		Image { sizeDelta: "84x84"; picture: "rewards/flower"; takesTouches: false }
		Text { id: thanks; objectName: "ToastText"; widest: 640; fontSize: 40; color: Style.moon }
	}

	component Step: Icon_Button {
		isNight: true
		sizeDelta: "104x104"
	}

	// As high as the question that takes its place, so that the title and the picture stay where they are.
	Column {
		id: panel
		objectName: "FlowerPanel"
		align: "top"
		spacing: 42

		Row {
			align: "center"
			spacing: 30

			Step {
				objectName: "BtnDrop"
				icon: "minus"
				interactable: window.amount > 0
				onClicked: call("OnClickedDrop")
			}
			Text_Field {
				id: input
				objectName: "InputAmount"
				isSigned: true
				sizeDelta: "300x130"
				font: "title"
				fontSize: 100
				limit: 6
				textColor: Style.moon
			}
			Step { objectName: "BtnAdd"; icon: "plus"; onClicked: call("OnClickedAdd") }
		}
		Row {
			spacing: 16
			Flowers_Cost_Item { index: 0; count: 5 }
			Flowers_Cost_Item { index: 1; count: 20 }
			Flowers_Cost_Item { id: fifty; index: 2; count: 50 }
			Flowers_Cost_Item { index: 3; count: 100 }
			Flowers_Cost_Item { index: 4; count: 500 }
			Flowers_Cost_Item { index: 5; count: 999 }
		}
		Row {
			align: "center"
			spacing: 20
			Fact { id: mine; textName: "CurrentFlowersAmount"; icon: "flower"; color: Style.faintMoon }
			Button {
				objectName: "BtnMax"
				kind: "secondary"
				isNight: true
				sizeDelta: "190x72"
				fontSize: 32
				text: "#flowers_all_mine"
				onClicked: call("OnClickedMax")
			}
		}
		Button {
			objectName: "confirm"
			isNight: true
			interactable: window.amount > 0
			sizeDelta: "872x132"
			text: "#flowers_give"
			onClicked: call("OnClickedConFirm")
		}
	}
	// Asks the player to confirm the number.
	Column {
		objectName: "SendFlowerPanel"
		active: false
		align: "top"
		spacing: 16

		Heading { sizeDelta: "840x0"; align: "center"; text: "#flowers_deliver_title"; color: Style.paleGold }
		Body { sizeDelta: "840x0"; align: "center"; text: "#flowers_deliver_message"; color: Style.moon }
		Reward_Band { reward: "flower"; amount: window.amount; amountName: "SendFlowerAmount"; isNight: true }
		Button {
			objectName: "send"
			isNight: true
			sizeDelta: "872x132"
			text: "#flowers_deliver"
			onClicked: call("OnClickedSendFlowers")
		}
		Button {
			objectName: "again"
			kind: "quiet"
			isNight: true
			sizeDelta: "872x84"
			text: "#flowers_again"
			onClicked: call("OnClickedSendClose")
		}
	}
}
