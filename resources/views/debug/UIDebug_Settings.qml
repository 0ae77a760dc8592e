import QtQuick
import Game

// Behind the scenes: what helps while one works on the game. The game stands still meanwhile.
Window_Screen {
	classes: ["Window_Debug_Settings"]
	title: "Behind the scenes"
	closeOperation: "Close"

	// The features fill it.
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
