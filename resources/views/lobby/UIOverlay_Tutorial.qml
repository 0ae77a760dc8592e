import QtQuick
import Game

// Darkens the screen except for one control, which the player should tap.
Node {
	id: overlay
	classes: ["Overlay_Tutorial"]
	place: "fill"

	function sample() {
		hole.sizeDelta = root.sizeDelta = Qt.size(300, 300)
	}

	Image {
		objectName: "hintLayer"
		classes: ["Hint_Tutorial_Layer"]
		place: "fill"
		sizeDelta: "0x600"
		color: "transparent"
		takesTouches: true

		Node {
			objectName: "fade"
			place: "fill"

			Node {
				id: root
				objectName: "cutoutRoot"
				place: "center"

				Image {
					id: hole
					objectName: "cutoutMask"
					place: "center"
					radius: Math.min(width, height) / 2
					color: "transparent"
					outlineWidth: 5
					outlineColor: Style.paleGold
					takesTouches: false
				}
			}
			Cut_Out { place: "fill"; color: Style.shade; maskArea: hole }
		}
	}
}
