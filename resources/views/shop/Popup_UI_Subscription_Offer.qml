import QtQuick
import Game

// Sells the membership. The buttons show its prices, and a text below them how to cancel it.
Member_Window {
	id: window
	classes: ["Popup_UI_Subscription_Offer"]

	closeOperation: "Close"

	function sample() {
		perks.sample()
		week.text = Style.forward > 0 ? "$4.99 a week" : "$4.99 في الأسبوع"
		month.text = Style.forward > 0 ? "$12.99 a month" : "$12.99 في الشهر"
	}

	Member_Perks { id: perks }
	Space { sizeDelta: "0x2" }
	Column {
		objectName: "CardContent"
		align: "top"
		spacing: 20
		Button {
			id: month
			objectName: "activateMonthly"
			kind: "gold"
			captionName: "MonthCardPrice"
			sizeDelta: "872x132"
			onClicked: call("OnMonthlyPressed")
		}
		Button {
			id: week
			objectName: "activateWeekly"
			kind: "secondary"
			isNight: true
			captionName: "WeekCardPrice"
			sizeDelta: "872x116"
			onClicked: call("OnWeeklyPressed")
		}
	}
	Column {
		objectName: "CardActivated"
		active: false
		align: "top"
		Heading { objectName: "TimerText"; color: Style.paleGold }
	}
	Caption {
		objectName: "finePrint"
		sizeDelta: "872x0"
		align: "center"
		text: "#member_fine_print"
		fontSize: 28
		color: Style.faintMoon
	}
	Button {
		objectName: "TermsPanel"
		kind: "quiet"
		isNight: true
		sizeDelta: "560x64"
		fontSize: 32
		text: "#member_terms"
		onClicked: call("OnTermsPressed")
	}
}
