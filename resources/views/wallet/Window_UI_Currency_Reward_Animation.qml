import QtQuick
import Game

// Shows several rewards at once, and at the top the new totals.
Window_Frame {
	id: window
	classes: ["Window_UI_Currency_Reward_Animation"]
	isModal: true

	function sample() {
		diamonds.amount = "107"
		token.amount = "45"
		keys.active = tickets.active = flowers.active = false
		item.copy({ amount: { text: "2" } })
		item.copy({ icon: { picture: "rewards/token" }, amount: { text: "5" } })
	}

	Image {
		place: "fill"
		// Also under the notch.
		sizeDelta: "0x600"
		gradient: [Style.night, Style.dusk, Style.night]
	}
	Turning_Light {
		anchoredPosition: "0,120"
		sizeDelta: "1700x1700"
		angle: 5
		color: Style.lilac
		opacity: 0.5
	}
	Column {
		place: "top"
		margin: 330
		align: "top"
		spacing: Style.gap

		Title { text: "#reward_yours"; fontSize: 76; color: Style.paleGold }
		Divider {}
	}
	Grid {
		objectName: "list"
		anchoredPosition: "0,60"
		sizeDelta: "1000x0"
		align: "center"
		columns: 3
		cellSize: "260x250"
		spacing: 110
		rowSpacing: 170

		Template {
			id: item
			objectName: "item"
			Reward_Medal { classes: ["Holder_Reward_UI"]; scale: 1.4 }
		}
	}
	Button {
		objectName: "claimButton"
		place: "bottom"
		margin: 120
		sizeDelta: "872x124"
		text: "#reward_thanks"
		onClicked: call("OnClaimClick")
	}
	Top_Bar {
		Row {
			place: Style.end
			align: "center"
			spacing: 14

			Currency_Chip { id: flowers; objectName: "flowers"; currency: "flower"; hasPlus: false }
			Currency_Chip { id: tickets; objectName: "tickets"; currency: "choice_ticket"; hasPlus: false }
			Currency_Chip { id: token; objectName: "token"; currency: "token"; hasPlus: false }
			Currency_Chip { id: keys; objectName: "keys"; currency: "key"; hasPlus: false }
			Currency_Chip { id: diamonds; objectName: "diamonds"; hasPlus: false }
		}
	}
}
