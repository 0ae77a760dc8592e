import QtQuick
import Game

// The pig at the edge of the lobby. One sees how much she has eaten: she is "closed", "half_opened" or "opened", and
// gets there by "to_half_opened" and "to_opened". What she eats flies to her.
Promotion_Icon {
	classes: ["Button_UI_Piggy_Bank", "Promotion_Icon"]

	function sample() { tag = "2" }

	Figure {
		objectName: "buttonAnimation"
		anchoredPosition: "0,4"
		sizeDelta: "166x138"
		figure: "offers/pig"
		animation: "half_opened"
	}
	Node { objectName: "targetPosition"; anchoredPosition: "14,44" }
	Image { objectName: "diamond"; active: false; sizeDelta: "72x72"; picture: "rewards/diamond"; takesTouches: false }
}
