import QtQuick
import Game

// What the player has bought or been given, as a receipt: the shopkeeper writes it himself. Once it is closed, the
// things fly to the counters at the top.
Window_Letter {
	id: window

	// Below the rows.
	default property alias rest: rest.data

	person: "shop/magpie_person"
	isModal: true

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		show([["diamond", words("Diamonds", "الماس"), "120"], ["flower", words("Flowers", "الزهور"), "40"]])
	}
	function show(things) {
		things.forEach(([reward, text, amount], i) => item.copy({item: {reward, text, amount: "×" + amount, isFirst: i === 0}}))
		diamonds.amount = "1370"
		flowers.amount = "95"
	}

	Column {
		align: "top"
		spacing: 8
		Title { objectName: "headingText"; sizeDelta: "800x0"; text: "#purchase_success_header"; color: Style.ink }
		Column {
			objectName: "subheading"

			Body { objectName: "subheadingText"; sizeDelta: "800x0"; align: "center"; text: "#purchase_success" }
		}
		Column {
			objectName: "successPurchaseDescription"

			Caption {
				objectName: "successPurchaseDescriptionText"
				sizeDelta: "800x0"
				align: "center"
				text: "#purchase_desc"
			}
		}
		Body {
			objectName: "failPurchaseDescription"
			active: false
			sizeDelta: "800x0"
			align: "center"
			text: "#purchase_failed"
		}
	}
	Divider {}
	Column {
		objectName: "verticalLayoutContainer"
		sizeDelta: "792x0"
		align: "top"

		Column {
			objectName: "verticalLayout"
			sizeDelta: "792x0"
			Template { id: item; objectName: "itemTemplate"; Reward_Row { objectName: "item" } }
		}
	}
	Column { id: rest; align: "top"; spacing: Style.gap }
	Button {
		objectName: "button"
		captionName: "buttonText"
		sizeDelta: "872x124"
		text: "#purchase_button_collect"
		onClicked: call("OnButtonClick")
	}

	parts: Row {
		place: "top " + Style.end
		anchoredPosition: Qt.point(-Style.edge * Style.forward, -34)
		spacing: 14

		component Counter: Currency_Chip { hasPlus: false; interactable: false }
		Counter { objectName: "ticketsCounter"; currency: "choice_ticket"; active: false }
		Counter { objectName: "hourPassCounter"; currency: "hour_pass"; active: false }
		Counter { objectName: "keysCounter"; currency: "key"; amount: "4" }
		Counter { id: flowers; objectName: "flowersCounter"; currency: "flower" }
		Counter { id: diamonds; objectName: "diamondsCounter"; currency: "diamond" }
	}
}
