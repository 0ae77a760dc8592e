import QtQuick
import Game

// One tab of the navigation bar: an icon above a word. The class finds the glow by the name given as `light`, and
// activates it for the current tab.
Pressable {
	id: tab

	property string text
	property string icon
	property alias light: glow.objectName
	property alias isCurrent: glow.active

	color: "transparent"

	Node {
		id: glow
		active: false
		place: "fill"

		// Clips the glow, so that it seems to come from the bar's upper edge.
		Node {
			place: "fill"
			clip: true

			Image {
				anchorMin: "0.5,1"
				anchorMax: "0.5,1"
				sizeDelta: "216x220"
				picture: "effects/glow"
				color: Style.lilac
				takesTouches: false
			}
		}
		Image {
			anchorMin: "0.5,1"
			anchorMax: "0.5,1"
			sizeDelta: "16x16"
			rotation: 45
			color: Style.paleGold
			takesTouches: false
		}
	}
	Icon {
		name: tab.icon
		anchoredPosition: "0,24"
		sizeDelta: "64x64"
		scale: glow.active ? 1.1 : 1
		color: glow.active ? Style.moon : Style.faintMoon
	}
	Label {
		place: "bottom stretch"
		anchoredPosition: "0,26"
		sizeDelta: "-16x40"
		text: tab.text
		align: "center"
		fontSize: Style.caption
		smallestFontSize: Style.smallest
		color: glow.active ? Style.moon : Style.faintMoon
	}
}
