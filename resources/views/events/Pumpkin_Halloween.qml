import QtQuick
import Game

// The lamp of the reading room, which asks the questions. It stands on its books in the scene.
Figure {
	anchoredPosition: "16,-650"
	sizeDelta: "702x593"
	figure: "events/pumpkin"
	// Or "happy", "sad", "winking".
	animation: "neutral"
}
