import QtQuick
import Game

// One item of a list of rules, with a jewel as its bullet.
Node {
	property alias text: words.text

	sizeDelta: Qt.size(800, words.height)

	Jewel { place: "top " + Style.start; anchoredPosition: Qt.point(4 * Style.forward, -16); size: 16 }
	Body {
		id: words
		place: "top " + Style.end
		sizeDelta: "746x0"
	}
}
