import QtQuick
import Game

// The pig at the edge of the lobby. One sees how much she has eaten: she is offers/pig_hungry, then pig_content, at
// last pig_full. What she gets flies to her.
Promotion_Icon {
	picture: "offers/pig_content"

	function sample() { tag = "2" }

	Node { objectName: "targetPosition"; anchoredPosition: "14,44" }
	Image { objectName: "diamond"; active: false; sizeDelta: "72x72"; picture: "rewards/diamond"; takesTouches: false }
}
