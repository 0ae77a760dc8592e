import QtQuick
import Game

// One day of the month. What can be opened is gilt, what the player has is ticked, a special day wears a star.
Pressable {
	id: cell

	property string day
	// "Pending", "Available", "Claimed", "Missed" or "Special".
	property string state: "Pending"
	property bool isSelected: false
	property bool hasFilm: false

	component Look: Image {
		property string state

		objectName: state.toLowerCase()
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
	onClicked: call("OnDaySelected", this)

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
		objectName: "selectedObj"
		active: cell.isSelected
		place: "fill"
		margin: -3
		radius: 25
		color: "transparent"
		outlineWidth: 5
		outlineColor: Style.plum
		takesTouches: false
	}
	Text {
		objectName: "text"
		text: cell.day
		font: "title"
		bold: true
		fontSize: 42
		color: cell.state === "Available" ? Style.giltInk : ["Missed", "Claimed"].includes(cell.state) ? Style.faintInk : Style.ink
	}
	Image {
		objectName: "adsIcon"
		active: cell.hasFilm
		place: "top right"
		margin: -6
		sizeDelta: "40x40"
		radius: 20
		gradient: Style.jewel
		takesTouches: false

		Icon { name: "film"; sizeDelta: "26x26"; color: Style.moon }
	}
}
