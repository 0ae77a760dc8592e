import QtQuick
import Game

// A notice in a chapter that the player has won an achievement, or is closer to it. At the top, where it covers no
// head, text or answer.
Node {
	id: popup

	classes: ["Window_UI_Achievement_Popup"]
	place: "fill"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		panel.anchoredPosition = Qt.point(0, -6)
		text.text = words("Be daring 4 times", "تجرّئي 4 مرات")
		progress.text = "3/4"
		bar.value = 0.75
		reward.text = "x8"
	}

	Node { objectName: "fadeInPosition"; place: "top"; anchoredPosition: "0,-6" }
	Node { objectName: "fadeOutPosition"; place: "top"; anchoredPosition: "0,360" }
	Image {
		id: panel
		objectName: "windowTransform"
		place: "top"
		anchoredPosition: "0,360"
		sizeDelta: "980x122"
		radius: 61
		gradient: Style.velvet
		outlineWidth: 3
		outlineColor: Style.gold
		shadowColor: Style.deepShadow
		shadowBlur: 30
		takesTouches: false

		Image {
			objectName: "icon"
			place: Style.start
			anchoredPosition: Qt.point(24 * Style.forward, 0)
			sizeDelta: "130x130"
			picture: "events/pin_signpost_gilt"
			takesTouches: false
		}
		Text {
			id: text
			objectName: "text"
			anchorMin: "0,0.5"
			anchorMax: "1,0.5"
			anchoredPosition: Qt.point(-4 * Style.forward, 18)
			sizeDelta: "-372x50"
			align: Style.start
			bold: true
			fontSize: 36
			smallestFontSize: Style.smallest
			color: Style.moon
		}
		Progress_Bar {
			id: bar
			objectName: "progressFill"
			isNight: true
			anchorMin: "0,0.5"
			anchorMax: "1,0.5"
			anchoredPosition: Qt.point(-46 * Style.forward, -28)
			sizeDelta: "-456x8"
		}
		Text {
			id: progress
			objectName: "progressText"
			place: Style.end
			anchoredPosition: Qt.point(-186 * Style.forward, -28)
			fontSize: 28
			color: Style.faintMoon
		}
		Row {
			objectName: "rewardUI"
			classes: ["Holder_Reward_UI"]
			place: Style.end
			anchoredPosition: Qt.point(-34 * Style.forward, 0)
			align: "center"
			spacing: 4
			Image { objectName: "icon"; sizeDelta: "74x74"; picture: "rewards/diamond"; takesTouches: false }
			Text { id: reward; objectName: "amount"; bold: true; fontSize: 36; color: Style.paleGold }
		}
	}
}
