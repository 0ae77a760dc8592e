import QtQuick
import Game

// A dot for each page of something.
Toggle_Group {
	id: pages

	classes: ["Page_Dots"]

	Row {
		objectName: "row"

		Template {
			objectName: "dot"
			SelectionDot { group: pages }
		}
	}
}
