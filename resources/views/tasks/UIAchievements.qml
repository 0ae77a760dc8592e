import QtQuick
import Game

// The achievements that the player has, and those that he can still get.
Task_Page {
	id: page

	property bool isUnderMenu: true

	classes: ["Window_UI_Achievements"]
	title: "#achievements_title"
	message: "#achievements_message"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		const rows = [
			["dress", "Nothing to wear", "Put on something else", "ليس عندي ما ألبس", "غيّري ملابسك", 1, 1, "4"],
			["signpost_gilt", "She dared", "Be daring 4 times", "وفعلتها", "تجرّئي 4 مرات", 3, 4, "8"],
			["open_book", "It got late", "Read 4 chapters", "تأخر الوقت", "اقرئي 4 من الفصول", 2, 4, "5"],
			["ring", "A best friend", "Buy diamonds in the shop", "أعزّ الأصدقاء", "اشتري الماس من المتجر", 0, 1, "6"],
			["key", "No door is safe", "Buy keys in the shop", "لا باب يصمد أمامها", "اشتري مفاتيح من المتجر", 0, 1, "6"],
			["books", "And then?", "Read all there is of a book", "وماذا بعد؟", "اقرئي كل ما نُشر من كتاب", 0, 1, "10"]]
		rows.forEach(([pin, title, text, arabicTitle, arabicText, stage, target, diamonds], i) =>
			task.copy({task: {picture: "events/pin_" + pin, title: words(title, arabicTitle), text: words(text, arabicText), progress: stage / target,
				remark: stage + "/" + target, isFirst: i === 0, reward: "diamond", amount: diamonds}}))
	}

	component Pin: Image { sizeDelta: "190x190"; takesTouches: false }

	things: [
		Pin { anchoredPosition: "-120,96"; rotation: 10; picture: "events/pin_open_book" },
		Pin { anchoredPosition: "96,130"; rotation: -8; scale: 1.12; picture: "events/pin_key" },
		Pin { anchoredPosition: "-130,-92"; rotation: -6; picture: "events/pin_ring" },
		Pin { anchoredPosition: "110,-80"; rotation: 7; scale: 1.16; picture: "events/pin_dress" }
	]
	Column {
		objectName: "tasks"
		Template { id: task; objectName: "task"; Claim_Row { objectName: "task" } }
	}
}
