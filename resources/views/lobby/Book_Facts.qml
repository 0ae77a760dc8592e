import QtQuick
import Game

// Whether the book is new, whether it is finished, and how far the player is.
Row {
	// A recommendation's class finds the text as "bookInfo".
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
