import QtQuick
import Game

// Shows how full the piggy bank is, and what the player does to fill it.
Window_Letter {
	id: window
	classes: ["Window_UI_Piggy_Bank_Info"]

	thing: "offers/pig"
	creature.figureName: "chest"
	creature.animation: bar.pig
	title: "#pig_title"
	closeOperation: "Close"
	parts: Pig_Tips {}

	function sample() {
		bar.sample(0.62, "186 / 300", [[0.33, "+10"], [0.66, "+20"], [1, ""]])
		const rows = Style.forward > 0
			? [["An answer", 1], ["An answer that cost diamonds", 4], ["A new outfit", 4], ["A new haircut", 3],
				["A chapter to its end", 6]]
			: [["جواب", 1], ["جواب ثمنه ماس", 4], ["زي جديد", 4], ["تسريحة جديدة", 3], ["فصل حتى نهايته", 6]]
		rows.forEach(([text, amount], i) =>
			row.copy({description: {text}, amount: {text: "+" + amount}, line: {active: i > 0}}))
	}

	Body { objectName: "description"; sizeDelta: "840x0"; align: "center"; text: "#pig_info" }
	Checkpoint_Bar { id: bar; objectName: "progressBar"; isNight: false; sizeDelta: "840x140" }
	Scroll_View {
		objectName: "scrollRect"
		sizeDelta: Qt.size(872, Math.min(rewards.height, 430))

		Column {
			id: rewards
			objectName: "rewardsRoot"
			place: "top"
			sizeDelta: "872x0"

			Template {
				id: row
				objectName: "rewardView"

				Node {
					objectName: "root"
					classes: ["View_Info_Window_Reward"]
					sizeDelta: "872x84"
					Image {
						objectName: "line"
						place: "top stretch"
						sizeDelta: "0x2"
						color: Style.line
						takesTouches: false
					}
					Body {
						objectName: "description"
						place: Style.start
						sizeDelta: "660x84"
						smallestFontSize: Style.smallest
					}
					Row {
						place: Style.end
						align: "center"
						spacing: 10
						Text { objectName: "amount"; bold: true; fontSize: 40; color: Style.plum }
						Image { sizeDelta: "44x44"; picture: "rewards/diamond"; takesTouches: false }
					}
				}
			}
		}
	}
	Button { objectName: "pig_info_button"; text: "#pig_info_button"; sizeDelta: "872x116"; onClicked: call("Close") }
}
