import QtQuick
import Game

// The receipt for a single item, or the notice that buying it has failed.
Window_Letter {
	id: window

	property string heading
	property string message

	classes: ["Window_UI_Purchase_Completed_Unique_Item"]
	isModal: true

	Column {
		objectName: "success"
		align: "top"
		spacing: Style.gap
		Title { sizeDelta: "800x0"; text: window.heading }
		Body { sizeDelta: "760x0"; align: "center"; text: window.message }
		Space {}
		Button { objectName: "button_ok"; sizeDelta: "872x124"; text: "#button_ok"; onClicked: call("OnButtonClick") }
	}
	Purchase_Failed {}
}
