import QtQuick
import Game

// A reminder that the game's clock has been moved.
Node {
	classes: ["Ribbon_Time_Offset"]
	place: "fill"
	blocksTouches: false

	function sample() { text.text = "+01d. 02:03" }

	Image {
		anchorMin: "0,1"
		anchorMax: "0,1"
		anchoredPosition: "112,-112"
		sizeDelta: "420x64"
		rotation: 45
		gradient: Style.gilt
		color: "white"
		shadowColor: Style.shadow
		shadowBlur: 12
		takesTouches: false
		Text { id: text; objectName: "text"; bold: true; fontSize: 32; color: Style.giltInk }
	}
}
