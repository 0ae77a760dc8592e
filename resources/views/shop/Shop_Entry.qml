import QtQuick
import Game

// A current offer or event in the shop. A tap opens its window.
Pressable {
	id: entry

	property string picture
	property string text
	property alias time: time.text
	// Shows a "new" mark until the player has seen the entry.
	property alias isNew: fresh.active
	property alias hasNews: news.active

	Component.onCompleted: classes = ["Shop_Entry_Button", ...classes]
	sizeDelta: "490x430"
	radius: 44
	gradient: pressed ? [Style.dusk, Style.night] : [Style.plum, Style.dusk, Style.night]
	outlineWidth: 2
	outlineColor: Qt.alpha(Style.paleGold, 0.6)
	shadowColor: Style.deepShadow
	shadowBlur: 18
	shadowOffset: "0,-8"

	Image {
		place: "top"
		anchoredPosition: "0,50"
		sizeDelta: "520x460"
		picture: "effects/glow"
		color: Qt.alpha(Style.lilac, 0.7)
		maskArea: entry
		takesTouches: false
	}
	Image {
		objectName: "picture"
		place: "top"
		anchoredPosition: "0,-22"
		sizeDelta: "430x300"
		fit: "inside"
		picture: entry.picture
		takesTouches: false
	}
	Heading {
		objectName: "title"
		place: "bottom stretch"
		anchoredPosition: "0,24"
		sizeDelta: "-48x72"
		align: "center"
		text: entry.text
		fontSize: 40
		smallestFontSize: 26
		color: Style.moon
	}
	Row {
		objectName: "countdown"
		classes: ["Countdown"]
		active: time.text !== ""
		place: "top " + Style.start
		anchoredPosition: Qt.point(22 * Style.forward, -22)
		sizeDelta: "0x48"
		padding: [16, 0, 18, 0]
		spacing: 8
		align: "center"
		radius: 24
		color: Style.glass
		takesTouches: false

		Icon { name: "clock"; sizeDelta: "30x30"; color: Style.paleGold }
		Text { id: time; objectName: "timer"; bold: true; fontSize: 28; color: Style.paleGold }
	}
	Flag {
		id: fresh
		objectName: "fresh"
		active: false
		place: "top " + Style.end
		anchoredPosition: Qt.point(-20 * Style.forward, 12)
		text: "#flag_new"
	}
	Badge { id: news; objectName: "news"; active: false; anchoredPosition: "6,6" }
}
