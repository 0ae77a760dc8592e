import QtQuick
import Game

// The receipt for a golden pass, with which everything in one story belongs to the player.
Window_Offer {
	id: window

	classes: ["Window_UI_Purchase_Completed_Unique_Item"]
	title: "#golden_pass"
	isModal: true
	moon.sizeDelta: "760x760"

	subject: Pass_Card { rotation: -7; sizeDelta: "440x620" }
	Column {
		objectName: "success"
		align: "top"
		spacing: 44
		Body { sizeDelta: "840x0"; align: "center"; text: "#golden_pass_bought"; fontSize: 40; color: Style.moon }
		Button { objectName: "golden_pass_read"; sizeDelta: "872x132"; text: "#reward_thanks"; onClicked: call("OnButtonClick") }
	}
}
