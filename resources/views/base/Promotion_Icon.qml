import QtQuick
import Game

// The icon of a current offer or event, in the column at the edge of the lobby: its drawing, and how much longer it
// lasts.
Pressable {
	id: icon

	property alias picture: drawing.picture
	property alias time: time.text
	// Marks the icon when something can be collected: with a dot, or with `tag`, a number or a few letters.
	property alias hasNews: news.active
	property alias tag: news.text
	// Elements on the drawing.
	default property alias marks: marks.data

	sizeDelta: "156x168"
	color: "transparent"
	classes: ["Promotion_Icon"]

	Image {
		place: "top"
		anchoredPosition: "0,16"
		sizeDelta: "190x190"
		picture: "effects/glow"
		color: Qt.alpha(Style.night, 0.75)
		takesTouches: false
	}
	Image {
		objectName: "glow"
		active: false
		place: "top"
		anchoredPosition: "0,96"
		sizeDelta: "330x330"
		picture: "effects/glow"
		color: Style.paleGold
		takesTouches: false
	}
	Image {
		objectName: "shine"
		active: false
		place: "top"
		anchoredPosition: "0,51"
		sizeDelta: "240x240"
		picture: "effects/rays"
		color: Style.paleGold
		takesTouches: false
	}
	Image {
		id: drawing
		objectName: "icon"
		active: picture !== ""
		place: "top"
		sizeDelta: "156x138"
		fit: "inside"
		shadowColor: Style.deepShadow
		shadowBlur: 14
		shadowOffset: "0,-6"
		takesTouches: false
	}
	Node { id: marks; place: "top"; sizeDelta: "156x138" }
	Time_Plate { id: time; objectName: "countdown"; place: "bottom" }
	Badge { id: news; objectName: "news"; active: text !== ""; place: "top " + Style.end }
}
