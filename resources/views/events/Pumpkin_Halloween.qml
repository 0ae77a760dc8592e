import QtQuick
import Game

// The pumpkin lamp that asks the questions of the Halloween quiz. It stands on the books that the scene shows.
Figure {
	anchoredPosition: "16,-650"
	sizeDelta: "702x593"
	figure: "events/pumpkin"
	// The other animations are "happy", "sad" and "winking".
	animation: "neutral"
}
