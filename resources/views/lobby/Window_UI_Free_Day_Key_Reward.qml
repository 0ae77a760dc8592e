import QtQuick
import Game

// Keys that open a book for a day, and how long they last.
Window_Letter {
	classes: ["Window_UI_Free_Day_Key_Reward"]
	closeOperation: "Close"
	reward: "day_key"
	title: "#free_day_keys_title"

	function sample() {
		number.text = "2"
		hint.text = Style.forward > 0 ? "Each of them opens every chapter of a book, until tomorrow."
			: "يفتح كل واحد منها جميع فصول كتاب حتى الغد."
		time.text = "23:59:41"
	}

	Text {
		id: number
		objectName: "number"
		font: "title"
		bold: true
		fontSize: 130
		color: Style.plum
	}
	Body { id: hint; objectName: "hint"; sizeDelta: "760x0"; align: "center" }
	Row {
		align: "center"
		spacing: 14

		Caption { text: "#CDP_RWCV_CD_TM" }
		Timer_Label { id: time; objectName: "time" }
	}
	Space {}
	Button { objectName: "chooseBook"; sizeDelta: "872x124"; text: "#free_day_keys_choose"; onClicked: call("OnClickChooseBook") }
	Button {
		objectName: "later"
		kind: "quiet"
		sizeDelta: "872x76"
		text: "#free_day_keys_later"
		onClicked: call("Close")
	}
}
