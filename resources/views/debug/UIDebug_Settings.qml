import QtQuick
import Game

// The debug window with the tools for development. The game is paused while it is open.
Window_Screen {
	classes: ["Window_Debug_Settings"]
	title: "Behind the scenes"
	closeOperation: "Close"

	// The features add the sections.
	function sample() { section.copy({section: {titleText: "Time"}}) }

	Scroll_View {
		place: "fill"
		Column {
			objectName: "sections"
			place: "top"
			padding: [0, 0, 0, 60]
			spacing: 20

			Template { id: section; objectName: "section"; Debug_Section { objectName: "section" } }
		}
	}
}
