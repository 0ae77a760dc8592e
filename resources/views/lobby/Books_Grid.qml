import QtQuick
import Game

// All books of a group, three in a row.
Scroll_View {
	id: grid

	// The class of the covers, and their progress. Below 0 they have no progress bar.
	property string kind: "Template_Lobby_Book_Cover"
	property real progress: -1
	readonly property real tileHeight: progress < 0 ? 526 : 548
	// For screenshots: the properties of each tile.
	property var shownBooks: []

	property int columns: 3
	property real cellLength: tileHeight + 32
	property real roomBefore: 24
	property real roomBehind: 80
	property bool fadesIn: true

	component Tile: Book_Tile { kind: grid.kind; progress: grid.progress; sizeDelta: Qt.size(316, grid.tileHeight) }

	onShownBooksChanged: {
		for (let i = 0; i + 2 < shownBooks.length; i += 3)
			row.copy({left: shownBooks[i], middle: shownBooks[i + 1], right: shownBooks[i + 2]})
	}
	scroller: "Covers_List"
	place: "fill"

	Column {
		place: "top"
		padding: [0, 24, 0, 0]
		Template {
			id: row
			objectName: "cell"
			Row {
				place: "top"
				sizeDelta: Qt.size(1000, grid.cellLength)
				align: "top left"
				spacing: 26
				Tile { objectName: "left" }
				Tile { objectName: "middle" }
				Tile { objectName: "right" }
			}
		}
	}
}
