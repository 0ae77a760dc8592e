import QtQuick
import Game

// One day of the calendar. A day that can be opened is gold, a collected one has a tick, and a special one a gift.
Pressable {
	id: cell

	property alias day: number.text
	// "Pending", "Available", "Claimed", "Missed" or "Special".
	property alias state: look.text
	property alias isSelected: selected.active
	property alias hasFilm: film.active

	component Look: Image {
		property string state

		active: cell.state === state
		place: "fill"
		radius: 22
		takesTouches: false
	}

	objectName: "day"
	buttonId: "day"
	isTemplate: true
	sizeDelta: "118x106"
	touchSize: "118x106"
	color: "transparent"
	classes: ["Day_Calendar"]

	Text { id: look; objectName: "look"; active: false; text: "Pending" }

	Look { state: "Pending" }
	Look { state: "Available"; gradient: Style.gilt; shadowColor: Style.shadow; shadowBlur: 10; shadowOffset: "0,-4" }
	Look {
		state: "Claimed"
		color: Style.parchment
		Icon { place: "bottom"; margin: 4; name: "check"; sizeDelta: "34x34"; color: Style.leaf }
	}
	Look { state: "Missed"; color: "transparent"; outlineWidth: 2; outlineColor: Style.disabled }
	Look {
		state: "Special"
		gradient: [Style.candle, Style.paleGold]
		Image { place: "top right"; margin: -10; sizeDelta: "52x52"; picture: "rewards/gift"; takesTouches: false }
	}
	Image {
		id: selected
		objectName: "selectedObj"
		active: false
		place: "fill"
		margin: -3
		radius: 25
		color: "transparent"
		outlineWidth: 5
		outlineColor: Style.plum
		takesTouches: false
	}
	Text {
		id: number
		objectName: "text"
		font: "title"
		bold: true
		fontSize: 42
		color: cell.state === "Available" ? Style.giltInk : ["Missed", "Claimed"].includes(cell.state) ? Style.faintInk : Style.ink
	}
	Image {
		id: film
		objectName: "adsIcon"
		active: false
		place: "top right"
		margin: -6
		sizeDelta: "40x40"
		radius: 20
		gradient: Style.jewel
		takesTouches: false

		Icon { name: "film"; sizeDelta: "26x26"; color: Style.moon }
	}
}
