import QtQuick
import Game

// A question of the Halloween quiz and its answers. The lamp's face shows whether the answer was right.
Window_Offer {
	id: window
	classes: ["Window_UI_Halloween_Quiz"]
	closeOperation: "Close"
	scene: "events/halloween"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		npc.text = words("The Lamp", "المصباح")
		title.text = words("Question: 2/5", "السؤال: 2/5")
		question.text = words("A stranger says: “I can explain everything.” On which page will he do it?",
			"يقول غريب: «يمكنني أن أشرح كل شيء». في أي صفحة سيفعل؟")
		const texts = [words("On the next one", "في الصفحة التالية"), words("On the last one", "في الصفحة الأخيرة"),
			words("He will be interrupted", "سيقاطعه أحدهم")]
		const answers = [one, two, three]
		answers.forEach((answer, i) => answer.text = texts[i])
		four.active = false
	}

	subject: Node {
		objectName: "pumpkinGroup"
		Pumpkin_Halloween { id: pumpkin; objectName: "pumpkin"; scale: 0.92; anchoredPosition: "16,-666" }
	}
	Column {
		objectName: "root"
		align: "top"
		spacing: 20

		Column {
			objectName: "questionGroup"
			sizeDelta: "960x0"
			minHeight: 230
			padding: [56, 54, 56, 40]
			align: "center"
			radius: 44
			color: "white"
			gradient: [Style.paper, Style.parchment]
			outlineWidth: 3
			outlineColor: Style.gold
			shadowColor: Style.deepShadow
			shadowBlur: 40
			takesTouches: false

			Text {
				id: question
				objectName: "questionText"
				sizeDelta: "848x0"
				font: "story"
				fontSize: 46
				align: "center"
				color: Style.ink
			}
			Node {
				place: "fill"

				Image {
					anchorMin: "0.5,1"
					anchorMax: "0.5,1"
					pivot: "0.5,0"
					anchoredPosition: "-10,-4"
					sizeDelta: "84x60"
					picture: "window/speech_tip"
					takesTouches: false
				}
				Row {
					anchorMin: Qt.point(Style.forward > 0 ? 0 : 1, 1)
					anchorMax: Qt.point(Style.forward > 0 ? 0 : 1, 1)
					pivot: Qt.point(Style.forward > 0 ? 0 : 1, 0.5)
					anchoredPosition: Qt.point(44 * Style.forward, 0)
					padding: [36, 10, 36, 12]
					radius: 36
					gradient: Style.halloween
					outlineWidth: 3
					outlineColor: Style.paleGold

					Text {
						id: npc
						objectName: "npcNameText"
						font: "title"
						bold: true
						fontSize: 38
						color: Style.moon
					}
				}
			}
		}
		Text { id: title; objectName: "questionTitleText"; bold: true; fontSize: Style.caption; color: Style.paleGold }
		Answer_Halloween_Quiz { id: one }
		Answer_Halloween_Quiz { id: two }
		Answer_Halloween_Quiz { id: three }
		Answer_Halloween_Quiz { id: four }
	}
}
