pragma Singleton
import QtQuick

// The look of the game: moonlit paper and gilt against the night. Views take their colours, sizes and distances from
// here, and most of them from the types around this file.
QtObject {
	// Grounds, from the night behind everything to the paper of windows, and the fields and tiles on that paper.
	readonly property color night: "#190b33"
	readonly property color dusk: "#3b1c63"
	readonly property color paper: "#fffaf1"
	readonly property color parchment: "#f7ecdc"
	readonly property color line: "#e8d6bb"
	// What darkens the screen behind a window.
	readonly property color shade: "#b3220a40"

	// Words and icons: on paper, and on the night or a filled button.
	readonly property color ink: "#38204d"
	readonly property color faintInk: "#7d6789"
	readonly property color moon: "#fff6e6"
	readonly property color faintMoon: "#cbb8de"

	// What the player can press, what belongs together, what is dear.
	readonly property color lilac: "#b473de"
	readonly property color violet: "#a465cc"
	readonly property color plum: "#7b3fa6"
	readonly property color candle: "#fff6dc"
	readonly property color paleGold: "#f9e3ad"
	readonly property color gold: "#d6a556"
	readonly property color deepGold: "#9a6a2a"
	readonly property color rose: "#d9487a"
	// Done, and gone wrong.
	readonly property color leaf: "#4b9477"
	readonly property color alarm: "#c23a55"
	readonly property color disabled: "#c9bfce"

	// Sizes of type.
	readonly property int title: 64
	readonly property int heading: 46
	readonly property int body: 37
	readonly property int caption: 30
	readonly property int smallest: 22

	// Distances between things, and from the edge of a window to what it holds.
	readonly property int smallGap: 12
	readonly property int gap: 24
	readonly property int largeGap: 44
	readonly property int margin: 64

	// The side on which a row begins and ends, and the way along it: 1 to the right, -1 in Arabic and Hebrew.
	readonly property int forward: Qt.application.layoutDirection === Qt.RightToLeft ? -1 : 1
	readonly property string start: forward > 0 ? "left" : "right"
	readonly property string end: forward > 0 ? "right" : "left"

	// Corners of tiles, fields and pictures.
	readonly property int corner: 28

	// Soft, as from a moon above.
	readonly property color shadow: "#591a0833"
	readonly property int shadowBlur: 20
	readonly property point shadowOffset: Qt.point(0, -8)
}
