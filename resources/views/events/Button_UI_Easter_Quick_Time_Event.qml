import QtQuick
import Game

// An Easter egg that can be collected until its ring is empty. A golden egg shows an advert first and pays more.
Node {
	id: quest

	classes: ["Button_UI_Easter_Quick_Time_Event"]
	sizeDelta: "200x200"

	function sample() { ring.fill = 0.7 }

	Pressable {
		objectName: "button"
		buttonId: "easterEgg"
		place: "fill"
		radius: 100
		color: Style.glass
		onClicked: call("OnClick")

		Image {
			id: ring
			objectName: "fillImage"
			place: "fill"
			radius: 100
			gradient: [Style.paleGold, Style.gold]
			fillFrom: "counter-clockwise"
			takesTouches: false
		}
		Image { place: "fill"; margin: 12; radius: 88; gradient: Style.dawn; takesTouches: false }
		Node {
			objectName: "reward"
			sizeDelta: "150x150"

			Image { objectName: "noAdEgg"; place: "fill"; picture: "events/egg"; rotation: -10; takesTouches: false }
			Node {
				objectName: "adEgg"
				active: false
				place: "fill"

				Image { place: "fill"; picture: "events/egg_gold"; rotation: 8; takesTouches: false }
				Image {
					place: "bottom right"
					sizeDelta: "56x56"
					radius: 28
					gradient: Style.jewel
					takesTouches: false
					Icon { name: "film"; sizeDelta: "36x36"; color: Style.moon }
				}
			}
		}
	}
}
