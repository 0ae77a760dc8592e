import QtQuick
import Game

// A new member takes her seat.
Member_Window {
	id: window

	title: "#member_welcome"
	isModal: true

	function sample() {
		ok.active = true
		days.text = Style.forward > 0 ? "Yours until 24 January" : "لك حتى 24 يناير"
		discount.text = "−20%"
	}

	Heading { objectName: "headingText"; active: false }
	Node { objectName: "subheading"; active: false; Text { objectName: "subheadingText" } }
	Column {
		id: ok
		objectName: "successMonthly"
		active: false
		align: "top"
		spacing: 20
		Heading { id: days; objectName: "daysLeft"; color: Style.paleGold }
		Row {
			align: "center"
			spacing: 14
			Text { id: discount; objectName: "Discounttext"; bold: true; fontSize: 40; color: Style.paleGold }
			Body { wraps: false; text: "#member_discount"; color: Style.moon }
		}
	}
	Node {
		objectName: "successPurchaseDescription"
		active: false

		Text { objectName: "successPurchaseDescriptionText" }
	}
	Body {
		objectName: "fail"
		active: false
		sizeDelta: "860x0"
		align: "center"
		text: "#purchase_failed"
		color: Style.moon
	}
	Node { objectName: "failPurchaseDescription"; active: false }
	Space { sizeDelta: "0x2" }
	Button {
		objectName: "button"
		captionName: "buttonText"
		sizeDelta: "872x132"
		text: "#member_sit"
		onClicked: call("OnButtonClick")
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
