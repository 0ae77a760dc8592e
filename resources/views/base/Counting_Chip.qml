import QtQuick
import Game

// Stands over a window in place of the top menu's counter, and sparkles when it has counted up what the player gets.
Currency_Chip {
	id: counter

	classes: ["Counter_Top_Menu"]
	hasPlus: false
	interactable: false

	Particles {
		objectName: "particles"
		place: Style.start
		sizeDelta: "68x68"
		playsWhenShown: false
		sprites: ["effects/sparkle"]
		colors: [Style.candle, Style.paleGold]
		size: "16,44"
		spread: 360
		alphas: [1, 0]
	}
}
