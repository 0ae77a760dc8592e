import QtQuick
import Game

// The receipt for a new membership.
Member_Window {
	id: window

	classes: ["Window_UI_Purchase_Completed_Unique_Item"]
	title: ""
	isModal: true

	function sample() {
		days.text = Style.forward > 0 ? "Yours until 24 January" : "لك حتى 24 يناير"
		discount.text = "−20%"
	}

	Column {
		objectName: "success"
		align: "top"
		spacing: 20
		Display { sizeDelta: "960x0"; text: "#member_welcome"; fontSize: 84 }
		Heading { id: days; objectName: "daysLeft"; color: Style.paleGold }
		Row {
			align: "center"
			spacing: 14
			Text { id: discount; objectName: "DiscountText"; bold: true; fontSize: 40; color: Style.paleGold }
			Body { wraps: false; text: "#member_discount"; color: Style.moon }
		}
		Space {}
		Button { objectName: "member_sit"; sizeDelta: "872x132"; text: "#member_sit"; onClicked: call("OnButtonClick") }
		Button {
			objectName: "member_terms"
			kind: "quiet"
			isNight: true
			sizeDelta: "560x64"
			fontSize: 32
			text: "#member_terms"
			onClicked: call("OnTermsPressed")
		}
	}
	Purchase_Failed { isNight: true }
}
