import QtQuick
import Game

// What a membership means, in seven plain sentences.
Window_Letter {
	classes: ["Window_UI_Subscription_Terms"]
	title: "#member_terms"
	closeOperation: "Close"
	thing: "shop/opera_glasses"
	thingSize: "640x534"

	component Term: Row {
		property alias text: words.text

		objectName: "term"
		align: "top"
		spacing: 22
		Node { sizeDelta: "20x50"; Jewel { size: 18 } }
		Body { id: words; objectName: "SubscriptionTerms"; sizeDelta: "810x0" }
	}

	Column {
		spacing: 24
		Term { text: "#VIP_M_SI_B_D_1" }
		Term { text: "#VIP_M_SI_B_D_2" }
		Term { text: "#VIP_M_SI_B_D_3" }
		Term { text: "#VIP_M_SI_B_D_4" }
		Term { text: "#VIP_M_SI_B_D_5" }
		Term { text: "#VIP_M_SI_B_D_6" }
		Term { text: "#VIP_M_SI_B_D_7" }
	}
	Space {}
}
