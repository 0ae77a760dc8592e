import QtQuick
import Game

// What a player wants to know before he begins: whether the book is new, whether it is finished, and how far he is.
Row {
	// "bookInfo" in a recommendation.
	property alias stateName: words.objectName

	function sample(isNew, state, progress) {
		flag.active = isNew
		words.text = state
		chapter.text = progress
	}

	align: "center"
	spacing: 16

	Flag { id: flag; objectName: "newFlag"; text: "#flag_new" }
	Label { id: words; objectName: "bookStateText"; wraps: false; fontSize: Style.caption; color: Style.faintMoon }
	Jewel { size: 10 }
	Label { id: chapter; objectName: "progressText"; wraps: false; fontSize: Style.caption; color: Style.faintMoon }
}
