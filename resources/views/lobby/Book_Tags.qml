import QtQuick
import Game

// A book's tags, side by side.
Row {
	function sample(tags) {
		tags.forEach((text, i) => tag.copy({tag: {text: text, isFirst: i === 0}}))
	}

	objectName: "tagsLayout"
	classes: ["Layout_Book_Recommended_Tags"]
	spacing: 16

	Template { id: tag; objectName: "tagTemplate"; Book_Tag { objectName: "tag" } }
}
