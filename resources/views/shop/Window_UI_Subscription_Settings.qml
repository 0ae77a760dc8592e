import QtQuick
import Game

// Sells the membership; the player selects a card first. Members see how long their membership lasts.
Member_Window {
	id: window
	classes: ["Window_UI_Subscription_Settings"]

	closeOperation: "Close"

	function sample() { show(false) }
	function show(isMember) {
		perks.sample()
		week.price = "$4.99"
		month.price = "$12.99"
		week.checked = true
		buy.active = !isMember
		running.active = isMember
		timer.text = Style.forward > 0 ? "Yours until 24 January" : "لك حتى 24 يناير"
	}

	Member_Perks { id: perks }
	Toggle_Group { id: cards }
	Row {
		spacing: 20
		Member_Card {
			id: week
			objectName: "weekCard"
			priceName: "WeekCardPrice"
			group: cards
			text: "#member_week"
		}
		Member_Card {
			id: month
			objectName: "monthCard"
			priceName: "MonthCardPrice"
			group: cards
			text: "#member_month"
		}
	}
	Column {
		id: buy
		objectName: "BtnContentPanel"
		align: "top"
		Button {
			objectName: "buyButton"
			kind: "gold"
			sizeDelta: "872x132"
			text: "#member_join"
			onClicked: call("OnBuyPressed")
		}
	}
	Column {
		id: running
		objectName: "InSubscriptionPanel"
		active: false
		align: "top"
		spacing: 18
		Heading { id: timer; objectName: "SubscriptionTimer"; color: Style.paleGold }
		Button { objectName: "Btn_Thanks"; sizeDelta: "872x116"; text: "#member_thanks"; onClicked: call("Close") }
	}
	Caption {
		objectName: "finePrint"
		sizeDelta: "872x0"
		align: "center"
		text: "#member_fine_print"
		fontSize: 28
		color: Style.faintMoon
	}
	Row {
		Button {
			objectName: "member_terms"
			kind: "quiet"
			isNight: true
			sizeDelta: "436x64"
			fontSize: 32
			text: "#member_terms"
			onClicked: call("OnTermsPressed")
		}
		Button {
			objectName: "settings_privacy"
			kind: "quiet"
			isNight: true
			sizeDelta: "436x64"
			fontSize: 32
			text: "#settings_privacy"
			onClicked: call("OnPrivacyPressed")
		}
	}
}
