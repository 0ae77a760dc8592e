import QtQuick
import Game

// The controls at rest, in use and switched off.
Image {
	place: "fill"
	gradient: [Style.night, Style.dusk, Style.plum]

	function sample() {}

	component Line: Row { spacing: Style.gap; align: "center" }

	Paper {
		sizeDelta: "1000x0"

		Repeater {
			model: ["primary", "secondary", "gold", "quiet"]

			Line {
				required property string modelData

				Button { objectName: modelData; sizeDelta: "420x112"; kind: modelData; text: "Continue" }
				Button {
					objectName: modelData + "Off"
					sizeDelta: "420x112"
					kind: modelData
					icon: "lock"
					text: "Chapter 12"
					interactable: false
				}
			}
		}
		Line {
			Price_Button { sizeDelta: "420x112"; currency: "diamond"; price: "25"; oldPrice: "50"; interactable: false }
			Icon_Button { icon: "mail"; Badge {} }
			Icon_Button { icon: "gift"; interactable: false }
		}
		Line {
			Toggle { objectName: "on"; checked: true }
			Toggle { objectName: "off" }
			Toggle { objectName: "fixedOn"; checked: true; interactable: false }
			Toggle { objectName: "fixedOff"; interactable: false }
		}
		Toggle_Group { id: answers; sizeDelta: "0x0" }
		Option { group: answers; text: "Dance"; checked: true }
		Option { group: answers; text: "Leave" }
		Progress_Bar { value: 0.01 }
		Progress_Bar { value: 0.6 }
		Slider { value: 0.3 }
	}
}
