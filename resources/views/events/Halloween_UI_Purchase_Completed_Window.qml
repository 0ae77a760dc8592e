import QtQuick
import Game

// The result of buying the coupon from the Halloween quiz. A bought coupon lies in front of the lamp, then flies to its
// icon in the lobby.
Window_Offer {
	id: window

	classes: ["Window_UI_Purchase_Completed_Unique_Item"]
	isModal: true
	scene: "events/halloween"
	title: "#halloween_bought_title"

	function sample() { coupon.discount = "−40%" }

	subject: [
		Pumpkin_Halloween { objectName: "pumpkin"; animation: "winking" },
		Node {
			objectName: "couponAnimation"
			classes: ["Animation_Coupon"]
			anchoredPosition: "0,-1020"

			Turning_Light { sizeDelta: "900x900"; opacity: 0.5 }
			Halloween_Coupon { id: coupon; objectName: "coupon"; isBought: true; size: 560; rotation: -4 }
		}
	]
	Column {
		objectName: "success"
		align: "top"
		spacing: Style.gap
		Body { sizeDelta: "860x0"; align: "center"; text: "#halloween_bought_message"; fontSize: 40; color: Style.moon }
		Space {}
		Button { objectName: "button_ok"; kind: "halloween"; sizeDelta: "872x132"; text: "#button_ok"; onClicked: call("OnButtonClick") }
	}
	Purchase_Failed { isNight: true }
}
