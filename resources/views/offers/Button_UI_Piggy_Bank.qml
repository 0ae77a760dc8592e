import QtQuick
import Game

// The piggy bank's icon at the edge of the lobby. Its figure shows how full it is with the animations "closed",
// "half_opened" and "opened", and changes with "to_half_opened" and "to_opened". Diamonds that the player earns for it
// fly to the icon.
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
