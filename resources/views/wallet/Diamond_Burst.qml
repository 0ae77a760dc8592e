import QtQuick
import Game

// The animation of diamonds that the player gets where no counter is shown: they burst out, and a large one jumps to
// its place.
Node {
	// The place of the large diamond, counted from the middle.
	property point target: Qt.point(300, 420)

	classes: ["Animation_Diamond_Reward"]
	active: false
	sizeDelta: "640x640"

	function sample() { plusText.text = "+60" }

	Repeater {
		model: ["-230,150", "-90,250", "130,240", "250,90", "210,-130", "-250,-60"]

		Image {
			required property string modelData

			objectName: "smallCircle"
			anchoredPosition: modelData
			sizeDelta: "40x40"
			picture: "effects/sparkle"
			color: Style.paleGold
			takesTouches: false
		}
	}
	Repeater {
		model: ["-190,60", "-20,210", "190,170", "180,-30", "-160,-150"]

		Image {
			required property string modelData

			objectName: "smallDiamond"
			anchoredPosition: modelData
			sizeDelta: "84x84"
			fit: "inside"
			picture: "rewards/diamond"
			takesTouches: false
		}
	}
	Node { objectName: "endPosition"; anchoredPosition: target; sizeDelta: "52x52" }
	Image {
		objectName: "bigDiamond"
		sizeDelta: "260x230"
		fit: "inside"
		picture: "rewards/diamond_large"
		takesTouches: false
	}
	Node {
		objectName: "plusRoot"
		anchoredPosition: "0,-210"

		Text {
			id: plusText
			objectName: "plusText"
			font: "title"
			bold: true
			fontSize: 110
			gradient: Style.giltLetters
			shadowColor: Style.deepShadow
			shadowBlur: 12
			shadowOffset: "0,-6"
		}
	}
}
