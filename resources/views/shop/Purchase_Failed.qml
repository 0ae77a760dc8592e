import QtQuick
import Game

// The part of a receipt that is shown when the purchase has failed.
Column {
	id: words

	property bool isNight: false

	objectName: "fail"
	active: false
	align: "top"
	spacing: Style.gap

	Title { sizeDelta: "800x0"; text: "#purchase_rejected"; color: words.isNight ? Style.moon : Style.ink }
	Body {
		sizeDelta: "820x0"
		align: "center"
		text: "#purchase_failed"
		color: words.isNight ? Style.moon : Style.ink
	}
	Space {}
	Button { objectName: "button_ok"; sizeDelta: "872x124"; text: "#button_ok"; onClicked: call("OnButtonClick") }
}
