import QtQuick
import Game

// The lamp of the reading room, which asks the questions. It stands on its books in the scene.
Node {
	id: pumpkin

	// "neutral", "happy", "sad" or "winking".
	property string mood: "neutral"

	component Head: Image {
		property string mood

		active: pumpkin.mood === mood
		place: "fill"
		picture: "events/pumpkin_" + mood
		takesTouches: false
	}

	anchoredPosition: "16,-650"
	sizeDelta: "702x593"

	Head { objectName: "neutralHead"; mood: "neutral" }
	Head { objectName: "happyHead"; mood: "happy" }
	Head { objectName: "sadHead"; mood: "sad" }
	Head { objectName: "winkingHead"; mood: "winking" }
}
