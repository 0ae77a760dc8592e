import QtQuick
import Game

// All tags of a book, in as many lines as they need.
Node {
	property real breadth: 0

	function sample(tags) {
		tags.forEach(text => tag.copy({tag: {text: text}}))
	}

	sizeDelta: Qt.size(breadth, lines.height)
	// Cuts off the jewel before the first tag of each line.
	clip: true

	Flow {
		id: lines
		property bool cutsFirstJewel: true
		objectName: "tagsLayout"
		classes: ["Layout_Book_Recommended_Tags"]
		place: "top " + Style.start
		anchoredPosition: Qt.point(-26 * Style.forward, 0)
		sizeDelta: Qt.size(parent.width + 26, 0)
		spacing: 16
		Template { id: tag; objectName: "tagTemplate"; Book_Tag { objectName: "tag" } }
	}
}
