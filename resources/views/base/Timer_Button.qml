import QtQuick
import Game

// An offer that is soon over: a button at the edge of the screen, with the time that is left. It slides between the
// places of the four objects, which stand elsewhere in a chapter than in the lobby.
//   Timer_Button { classes: ["Panel_UI_Sale_3_x_Button"]; picture: "offers/diamonds" }
Node {
	property alias picture: drawing.picture

	place: "fill"

	function sample() {
		button.anchoredPosition = Qt.point(-112, 260)
		drawing.picture = "rewards/diamond"
		time.text = "26:14:09"
	}

	Node { objectName: "lobbyIn"; anchorMin: "1,0.5"; anchorMax: "1,0.5"; anchoredPosition: "-112,260" }
	Node { objectName: "lobbyOut"; anchorMin: "1,0.5"; anchorMax: "1,0.5"; anchoredPosition: "140,260" }
	Node { objectName: "storyIn"; anchorMin: "1,1"; anchorMax: "1,1"; anchoredPosition: "-112,-330" }
	Node { objectName: "storyOut"; anchorMin: "1,1"; anchorMax: "1,1"; anchoredPosition: "140,-330" }

	Pressable {
		id: button
		objectName: "button"
		anchorMin: "1,0.5"
		anchorMax: "1,0.5"
		anchoredPosition: "140,260"
		sizeDelta: "176x196"
		color: "transparent"
		onClicked: call("OnPressed")

		Image {
			id: drawing
			place: "top"
			sizeDelta: "150x150"
			fit: "inside"
			takesTouches: false
		}
		Image {
			place: "bottom"
			sizeDelta: "176x52"
			radius: 26
			gradient: [Style.dusk, Style.night]
			outlineWidth: 3
			outlineColor: Style.gold
			takesTouches: false

			Text {
				id: time
				objectName: "timer"
				bold: true
				fontSize: Style.caption
				color: Style.moon
			}
		}
	}
}
