import QtQuick
import Game

// A reward in the middle of a chapter: its pictures fly to a small counter, which is shown only for that time.
Node {
	classes: ["Window_Random_Reward_Animation"]
	place: "fill"

	function sample() {
		panel.opacity = 1
		panelText.text = "105"
		gift.copy()
	}

	Image {
		id: panel
		objectName: "panel"
		place: "top"
		anchoredPosition: "0,-120"
		sizeDelta: "236x88"
		radius: 44
		color: Style.glass
		outlineWidth: 2
		outlineColor: Style.hairline
		opacity: 0
		takesTouches: false

		Image {
			objectName: "panelIcon"
			place: Style.start
			margin: 12
			sizeDelta: "68x68"
			fit: "inside"
			picture: "rewards/diamond"
			takesTouches: false
		}
		Text {
			id: panelText
			objectName: "panelText"
			anchorMin: "0,0"
			anchorMax: "1,1"
			anchoredPosition: Qt.point(34 * Style.forward, 0)
			sizeDelta: "-108x0"
			wraps: false
			align: "center"
			bold: true
			fontSize: 42
			smallestFontSize: Style.smallest
			color: Style.moon
		}
	}
	Node { objectName: "startPosition" }
	Node { objectName: "intermediatePosition"; anchoredPosition: "0,240" }
	Node {
		objectName: "gifts"
		place: "fill"

		Template {
			id: gift
			objectName: "gift"
			Image { sizeDelta: "150x150"; fit: "inside"; picture: "rewards/diamond"; takesTouches: false }
		}
	}
}
