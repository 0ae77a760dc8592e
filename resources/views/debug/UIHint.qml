import QtQuick
import Game

// A shade with a hole over what the player should touch.
Node {
	place: "fill"

	Image {
		place: "fill"
		gradient: [Style.lilac, Style.dusk]
	}
	Button {
		objectName: "button_ok"
		place: "bottom"
		margin: 300
		text: "#button_ok"
	}
	Image {
		id: hole
		place: "bottom"
		anchoredPosition: "0,270"
		sizeDelta: "620x172"
		radius: 86
		color: "transparent"
		takesTouches: false
	}
	Cut_Out {
		place: "fill"
		color: Qt.alpha(Style.shade, 0.75)
		maskArea: hole
	}
}
