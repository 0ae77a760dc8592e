import QtQuick
import Game

// One of several things that the player gets, on the night or on a picture: its drawing, and how much of it, beside it
// or, where there is little room, below it. On paper it is a Reward_Tile, and it has the same class.
Node {
	id: prize

	// A drawing of resources/pictures/rewards.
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
		// The font "title" has weak signs.
		font: prize.isTall || /^[+−]/.test(text) ? "" : "title"
		bold: true
		fontSize: prize.isTall ? Math.max(Style.smallest, Math.round(prize.size * 0.36)) : prize.size * 0.8
		color: prize.color
	}
	Node { objectName: "current"; active: false }
	Node { id: taken; objectName: "taken"; active: false }
}
