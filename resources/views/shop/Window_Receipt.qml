import QtQuick
import Game

// The receipt for what the player has bought or been given, written by the shopkeeper. Once it is closed, the items fly
// to their counters at the top.
Window_Letter {
	id: window

	// Elements below the rows.
	default property alias rest: rest.data

	classes: ["Items_UI_Purchase_Completed_Window_With"]
	person: "shop/magpie_person"
	isModal: true

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		show([["diamond", words("Diamonds", "الماس"), "120"], ["flower", words("Flowers", "الزهور"), "40"]])
	}
	function show(things) {
		things.forEach(([reward, text, amount]) => item.copy({item: {reward, text, amount}}))
		diamonds.amount = "1370"
		flowers.amount = "95"
	}

	Column {
		align: "top"
		spacing: 8
		Title { objectName: "success"; sizeDelta: "800x0"; text: "#purchase_success_header"; color: Style.ink }
		Title { objectName: "fail"; active: false; sizeDelta: "800x0"; text: "#purchase_rejected"; color: Style.ink }
		Body { objectName: "success"; sizeDelta: "800x0"; align: "center"; text: "#purchase_success" }
		Caption { objectName: "given"; sizeDelta: "800x0"; align: "center"; text: "#purchase_desc" }
		Body { objectName: "fail"; active: false; sizeDelta: "800x0"; align: "center"; text: "#purchase_failed" }
	}
	Column {
		objectName: "verticalLayout"
		sizeDelta: "792x0"
		Template { id: item; objectName: "itemTemplate"; Reward_Row { objectName: "item" } }
	}
	Column { id: rest; align: "top"; spacing: Style.gap }
	Button {
		objectName: "given"
		sizeDelta: "872x124"
		text: "#purchase_button_collect"
		onClicked: call("OnButtonClick")
	}
	Button { objectName: "fail"; active: false; sizeDelta: "872x124"; text: "#button_ok"; onClicked: call("OnButtonClick") }

	parts: Node {
		objectName: "flight"
		place: "fill"

		// Hides another window behind the receipt, over which the items would fly.
		Top_Veil { objectName: "topVeil"; active: false; anchoredPosition: "0,120" }
		Row {
			place: "top " + Style.end
			anchoredPosition: Qt.point(-Style.edge * Style.forward, -34)
			spacing: 14

			Counting_Chip { objectName: "ticketsCounter"; currency: "choice_ticket"; active: false }
			Counting_Chip { objectName: "hourPassCounter"; currency: "hour_pass"; active: false }
			Counting_Chip { objectName: "keysCounter"; currency: "key"; amount: "4" }
			Counting_Chip { id: flowers; objectName: "flowersCounter"; currency: "flower" }
			Counting_Chip { id: diamonds; objectName: "diamondsCounter"; currency: "diamond" }
		}
		Template {
			objectName: "flyingIcon"
			Image {
				sizeDelta: "88x88"
				fit: "inside"
				takesTouches: false

				Image {
					objectName: "glow"
					sizeDelta: "190x190"
					picture: "effects/glow"
					color: Qt.alpha(Style.paleGold, 0.5)
					takesTouches: false
				}
			}
		}
	}
}
