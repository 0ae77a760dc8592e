import QtQuick
import Game

// Shows the time until the next free key, below the counter of keys.
Node {
	classes: ["Panel_Key_Restoration_Timer"]
	place: "fill"

	function sample() { timer.active = true; time.text = "1:05:09"; ring.fill = 0.6 }

	// Directly below the counter, because the content below the bar starts close to it.
	Image {
		id: timer
		objectName: "countdownTimer"
		active: false
		place: "top " + Style.end
		// The diamonds stand between the keys and the edge.
		anchoredPosition: Qt.point(-(Style.edge + 264) * Style.forward, -87)
		sizeDelta: "166x36"
		radius: 18
		color: Style.night
		outlineWidth: 2
		outlineColor: subscriber.active ? Style.gold : Style.hairline
		takesTouches: false

		Node { id: subscriber; objectName: "subscriptionBackground"; active: false }
		Image {
			id: ring
			objectName: "keysTimerFill"
			classes: ["Image_Timer_Fill"]
			place: Style.start
			margin: 8
			sizeDelta: "22x22"
			radius: 11
			gradient: [Style.paleGold, Style.gold]
			fillFrom: "counter-clockwise"
			takesTouches: false
		}
		Image { place: Style.start; margin: 13; sizeDelta: "12x12"; radius: 6; color: Style.night; takesTouches: false }
		Text {
			id: time
			objectName: "countdownTimerText"
			anchorMin: "0,0"
			anchorMax: "1,1"
			anchoredPosition: Qt.point(13 * Style.forward, 0)
			sizeDelta: "-42x0"
			align: "center"
			wraps: false
			fontSize: 26
			color: Style.moon
		}
	}
}
