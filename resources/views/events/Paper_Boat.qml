import QtQuick
import Game

// A new novel of the festival: its cover on a paper boat.
Node {
	id: boat

	property alias book: cover.picture

	Image {
		anchoredPosition: "0,-96"
		sizeDelta: "620x110"
		radius: 55
		color: Qt.alpha(Style.night, 0.35)
		takesTouches: false
	}
	Image {
		anchoredPosition: "0,230"
		sizeDelta: "10x520"
		gradient: [Style.paleGold, Style.gold]
		takesTouches: false
	}
	Image {
		anchoredPosition: "0,200"
		sizeDelta: "640x640"
		picture: "effects/glow"
		color: Qt.alpha(Style.paleGold, 0.35)
		takesTouches: false
	}
	Image {
		id: cover
		objectName: "bookCovers"
		anchoredPosition: "0,250"
		sizeDelta: "312x416"
		radius: 22
		fit: "cover"
		outlineWidth: 4
		outlineColor: Style.paleGold
		shadowColor: Style.deepShadow
		shadowBlur: 30
		takesTouches: false
	}
	Image { sizeDelta: "540x250"; picture: "events/paper_boat"; takesTouches: false }
}
