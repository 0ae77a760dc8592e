import QtQuick
import Game

// The lobby's rewards page: the reader's card, and the day's tasks.
Task_Page {
	id: page
	classes: ["Window_UI_DailyTask"]
	title: "#daily_title"
	message: "#daily_message"
	person: "events/mina_stamp"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		sign.show()
		empty.active = false
		const rows = [
			["lamp", "Look in on us", "زورينا", 1, 1, "10"],
			["open_book", "Read a chapter", "اقرئي فصلًا", 1, 2, "15"],
			["signpost_gilt", "Be daring in a story", "تجرّئي في قصة", 2, 3, "20"],
			["film", "See a film after a chapter", "فيلم بعد الفصل", 0, 1, "10"]]
		rows.forEach(([pin, text, arabic, stage, target, token], i) =>
			task.copy({task: {picture: "events/pin_" + pin, text: words(text, arabic), progress: stage / target, remark: stage + "/" + target, isFirst: i === 0, amount: token}}))
	}

	Node {
		objectName: "SignPanel"
		sizeDelta: Qt.size(872, sign.height)
		Panel_Cumulative_Signin { id: sign; objectName: "panelCumulativeSignin"; place: "top" }
	}
	Column {
		objectName: "TaskPanel"
		padding: [0, 50, 0, 0]
		align: "top"
		spacing: 6

		Divider {}
		Column {
			objectName: "tasks"
			Template { id: task; objectName: "task"; Claim_Row { objectName: "task" } }
		}
	}
	Column {
		id: empty
		objectName: "EmptyPanel"
		padding: [0, 70, 0, 0]
		align: "top"
		spacing: 16
		Title { sizeDelta: "800x0"; text: "#daily_empty_title" }
		Body { sizeDelta: "720x0"; align: "center"; text: "#daily_empty_message" }
	}
}
