import QtQuick
import Game

// One of several rewards, on a dark background or a picture: its drawing, with the amount beside it or, if isTall,
// below it. On paper, use Reward_Tile. Both have the same class.
Node {
	id: prize

	// A drawing in resources/pictures/rewards.
	property string reward: "diamond"
	property string amount
	property real size: 64
	property color color: Style.moon
	property bool isTall: false

	Component.onCompleted: classes = ["Reward_Tile", ...classes]
	sizeDelta: isTall
		? Qt.size(Math.max(size, amount.width), size + amount.height)
		: Qt.size(size * 1.12 + amount.width, size)
	opacity: taken.active ? 0.4 : 1

	Image {
		objectName: "icon"
		place: prize.isTall ? "top" : Style.start
		sizeDelta: Qt.size(prize.size, prize.size)
		fit: "inside"
		picture: "rewards/" + prize.reward
		shadowColor: Style.shadow
		shadowBlur: 8
		shadowOffset: "0,-4"
		takesTouches: false
	}
	Text {
		id: amount
		objectName: "amount"
		place: prize.isTall ? "bottom" : Style.end
		text: prize.amount
		wraps: false
		// In the font "title", plus and minus signs are hard to see.
		font: prize.isTall || /^[+−]/.test(text) ? "" : "title"
		bold: true
		fontSize: prize.isTall ? Math.max(Style.smallest, Math.round(prize.size * 0.36)) : prize.size * 0.8
		color: prize.color
	}
	Node { objectName: "current"; active: false }
	Node { id: taken; objectName: "taken"; active: false }
}
