import QtQuick
import Game

// Offers an advert for a small reward from time to time while the player reads. It disappears by itself.
Node {
	id: quick

	classes: ["Button_UI_Quick_Time_Event"]
	sizeDelta: "148x148"

	function sample() { fill.fill = 0.7 }

	Pressable {
		objectName: "button"
		buttonId: "quickFilm"
		sizeDelta: "148x148"
		radius: 74
		color: Style.glass
		onClicked: call("OnButtonPressed")

		Image {
			place: "fill"
			radius: 74
			color: "transparent"
			outlineWidth: 3
			outlineColor: Style.hairline
			takesTouches: false
		}
		Image {
			id: fill
			objectName: "fillImage"
			place: "fill"
			radius: 74
			gradient: [Style.paleGold, Style.gold]
			fillFrom: "counter-clockwise"
			takesTouches: false
		}
		Image {
			place: "fill"
			margin: 10
			sizeDelta: "-20x-20"
			radius: 64
			gradient: Style.velvet
			takesTouches: false
		}
		Node {
			objectName: "reward"
			sizeDelta: "92x92"
			Image {
				objectName: "diamondReward"
				place: "fill"
				picture: "rewards/diamond"
				takesTouches: false
			}
			Image {
				objectName: "keyReward"
				active: false
				place: "fill"
				picture: "rewards/key"
				takesTouches: false
			}
		}
		Image {
			place: "bottom right"
			sizeDelta: "52x52"
			radius: 26
			gradient: Style.gilt
			takesTouches: false
			Icon { name: "play"; sizeDelta: "30x30"; anchoredPosition: "2,0"; color: Style.giltInk }
		}
	}
}
