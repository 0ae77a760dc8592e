import QtQuick
import Game

// A help button that opens an explanation of the piggy bank.
Node {
	id: tips
	classes: ["Panel_Piggy_Bank_Tips"]

	place: "fill"

	Icon_Button {
		objectName: "tipsButton"
		isNight: true
		place: "top " + Style.start
		margin: Style.edge
		icon: "help"
		onClicked: call("OnClickTips")
	}
	Node {
		objectName: "tipsContent"
		classes: ["Window_Common_Closable"]
		active: false
		place: "fill"

		Plain_Button {
			objectName: "tipsClosePanel"
			place: "fill"
			sizeDelta: "0x600"
			color: Style.shade
			onClicked: call("OnClickCloseTips")
		}
		Paper {
			sizeDelta: "880x0"
			Title { sizeDelta: "700x0"; text: "#pig_tips_title" }
			Body { objectName: "tipsContentText1"; sizeDelta: "740x0"; text: "#pig_tips_1" }
			Body { objectName: "tipsContentText2"; sizeDelta: "740x0"; text: "#pig_tips_2" }
		}
	}
}
