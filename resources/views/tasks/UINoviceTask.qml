import QtQuick
import Game

// The lobby's rewards page in a player's first days: ten tasks, and three parcels for finishing them.
Task_Page {
	id: page
	classes: ["Window_UI_NoviceTask"]
	title: "#novice_title"
	message: "#novice_message"
	person: "events/mina_parcel"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		countdown.text = "53:10:22"
		const parcels = [first, second, third]
		parcels.forEach((parcel, i) => {
			const target = [3, 8, 10][i]
			parcel.progress = 4 / target
			parcel.remark = "4/" + target
		})
		first.isOpen = true
		const rows = [
			["signpost", "Answer somebody who deserves it", "ردّي على من يستحق الرد", 1, 1, "10", ""],
			["signpost_gilt", "Be daring 5 times", "تجرّئي 5 مرات", 2, 5, "20", "5"],
			["open_book", "Read 3 chapters", "اقرئي 3 فصول", 2, 3, "10", ""],
			["books", "Read 6 chapters, past your bedtime", "اقرئي 6 فصول، والنوم ينتظر", 2, 6, "30", "2"],
			["dress", "Choose 15 times: an answer, a dress, a side", "اختاري 15 مرة: جوابًا أو فستانًا أو حليفًا", 9, 15, "10", "3"]]
		rows.forEach(([pin, text, arabic, stage, target, token, flowers], i) =>
			task.copy({task: {picture: "events/pin_" + pin, text: words(text, arabic), progress: stage / target, remark: stage + "/" + target, isFirst: i === 0,
				amount: token, secondReward: flowers ? "flower" : "", secondAmount: flowers}}))
	}

	above: Parcel_Offer { objectName: "parcel"; active: false }
	beside: Timer_Label { id: countdown; objectName: "countdown"; color: Style.paleGold }

	Row {
		spacing: 16
		Parcel { id: first; number: 1 }
		Parcel { id: second; number: 2 }
		Parcel { id: third; number: 3 }
	}
	Space { sizeDelta: "0x20" }
	Column {
		objectName: "tasks"
		Template { id: task; objectName: "task"; Claim_Row { objectName: "task" } }
	}
}
