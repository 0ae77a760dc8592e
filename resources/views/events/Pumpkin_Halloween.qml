import QtQuick
import Game

// The lamp of the reading room, which asks the questions. It stands on its books in the scene.
Node {
	id: pumpkin

	// "neutral", "happy", "sad" or "winking".
	property string mood: "neutral"

	component Head: Figure {
		active: pumpkin.mood === animation
		place: "fill"
		figure: "events/pumpkin"
	}

	anchoredPosition: "16,-650"
	sizeDelta: "702x593"

	Head { objectName: "neutralHead"; animation: "neutral" }
	Head { objectName: "happyHead"; animation: "happy" }
	Head { objectName: "sadHead"; animation: "sad" }
	Head { objectName: "winkingHead"; animation: "winking" }
}
