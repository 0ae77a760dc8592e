import QtQuick
import Game

// One of the lobby's groups of books, in a row.
Book_Row {
	id: row

	// The class of the covers, and their progress. Below 0 they have no progress bar.
	property string kind: "Template_Lobby_Book_Cover"
	property real progress: -1
	// For screenshots: the properties of each tile.
	property var shownBooks: []

	onShownBooksChanged: shownBooks.forEach(book => cell.copy({tile: book}))
	classes: ["Template_Book_List"]
	scroller: "Covers_List"
	operation: "OnViewAllButtonClick"

	Template {
		id: cell
		objectName: "cell"
		Node {
			place: "top"
			sizeDelta: "320x484"
			Book_Tile { objectName: "tile"; kind: row.kind; progress: row.progress; place: "top " + Style.start }
		}
	}
}
