import QtQuick
import Game

// The last day of the weekly calendar: a door with a whole book behind it, or with tokens for players who own that book
// or can't get it in their language.
Node {
	id: door

	property alias book: icon.picture
	property alias text: text.text
	property alias isLocked: lock.active

	property alias day: day.text
	property alias price: price.text

	classes: ["Exclusive_UI_Weekly_Calendar"]
	sizeDelta: "296x396"

	Image { place: "fill"; radius: 16; gradient: ["#ffe9a8", "#ffb95c"]; takesTouches: false }
	Image { id: icon; objectName: "icon"; place: "fill"; radius: 16; fit: "cover"; takesTouches: false }
	// Shown while the cover is loading.
	Spinner { active: !icon.active; anchoredPosition: "0,30"; sizeDelta: "150x150"; color: Style.deepGold }
	Image {
		id: lock
		objectName: "locked"
		place: "fill"
		radius: 16
		color: Qt.alpha(Style.night, 0.4)
		takesTouches: false

		// In the corner, where no face is.
		Image {
			place: "top " + Style.start
			margin: 12
			sizeDelta: "64x64"
			radius: 32
			color: Style.glass
			outlineWidth: 3
			outlineColor: Style.paleGold
			takesTouches: false
			Icon { name: "lock"; sizeDelta: "40x40"; color: Style.paleGold }
		}
	}
	Image {
		active: text.text !== ""
		place: "bottom stretch"
		sizeDelta: "0x190"
		radius: 16
		gradient: Style.nightfall
		takesTouches: false
	}
	Text {
		id: text
		objectName: "text"
		place: "bottom stretch"
		margin: 14
		sizeDelta: "-28x150"
		align: "bottom"
		font: "title"
		bold: true
		fontSize: 34
		smallestFontSize: Style.smallest
		color: Style.paleGold
	}
	Text { objectName: "amount"; place: "top"; margin: 20; bold: true; fontSize: 44; color: Style.giltInk }
	Text {
		id: day
		objectName: "day"
		place: "top"
		anchoredPosition: "0,40"
		bold: true
		fontSize: 26
		color: Style.plum
	}
	// The book's usual price.
	Row {
		objectName: "worth"
		active: price.text !== ""
		place: "top " + Style.end
		margin: 12
		padding: [10, 4, 14, 4]
		align: "center"
		spacing: 6
		radius: 24
		color: Style.glass
		takesTouches: false

		Image { sizeDelta: "36x36"; picture: "rewards/diamond"; takesTouches: false }
		Text { id: price; objectName: "price"; bold: true; fontSize: 28; color: Style.moon }
	}
}
