import QtQuick
import Game

// In a chapter or before the mirror: a pin comes nearer, or is won. It slides in at the foot of the screen and out again.
Node {
	id: popup

	place: "fill"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		panel.anchoredPosition = Qt.point(0, 60)
		text.text = words("Be daring 4 times", "تجرّئي 4 مرات")
		progress.text = "3/4"
		bar.value = 0.75
		reward.text = "x8"
	}

	Node { objectName: "fadeInPosition"; place: "bottom"; anchoredPosition: "0,60" }
	Node { objectName: "fadeOutPosition"; place: "bottom"; anchoredPosition: "0,-260" }
	Image {
		id: panel
		objectName: "windowTransform"
		place: "bottom"
		anchoredPosition: "0,-260"
		sizeDelta: "960x180"
		radius: 60
		gradient: Style.velvet
		outlineWidth: 3
		outlineColor: Style.gold
		shadowColor: Style.deepShadow
		shadowBlur: 40
		takesTouches: false

		Image {
			objectName: "icon"
			place: Style.start
			anchoredPosition: Qt.point(22 * Style.forward, 14)
			sizeDelta: "184x184"
			picture: "events/pin_signpost_gilt"
			takesTouches: false
		}
		Column {
			anchorMin: "0,0.5"
			anchorMax: "1,0.5"
			anchoredPosition: Qt.point(20 * Style.forward, 0)
			sizeDelta: "-430x0"
			stretches: true
			spacing: 14

			Label {
				id: text
				objectName: "text"
				bold: true
				align: "left"
				fontSize: 38
				smallestFontSize: Style.smallest
				color: Style.moon
			}
			Progress_Bar { id: bar; objectName: "progressFill"; isNight: true; sizeDelta: "0x8" }
			Text { id: progress; objectName: "progressText"; fontSize: 28; color: Style.faintMoon }
		}
		Column {
			objectName: "rewardUI"
			place: Style.end
			anchoredPosition: Qt.point(-44 * Style.forward, 0)
			align: "center"
			Image { objectName: "diamondImage"; sizeDelta: "92x92"; picture: "rewards/diamond"; takesTouches: false }
			Text { id: reward; objectName: "rewardText"; bold: true; fontSize: 34; color: Style.paleGold }
		}
	}
}
