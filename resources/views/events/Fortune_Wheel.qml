import QtQuick
import Game

// A wheel with eight prizes, the magpie that points at one of them, and the button that turns it.
Node {
	id: wheel

	property string picture: "events/wheel"
	property string tag
	property string operation
	property string kind: "primary"
	property real size: 1

	component Sector: Node {
		property int index
		property alias reward: prize.reward
		property alias amount: prize.amount
		readonly property real turn: 45 * index + 22.5

		rotation: -turn
		Prize { isTall: true; id: prize; objectName: "prizes"; anchoredPosition: "0,272"; size: 108 }
	}

	classes: ["UIWheel"]
	sizeDelta: "1080x1500"

	function sample(prizes) {
		const sectors = [one, two, three, four, five, six, seven, eight]
		sectors.forEach((sector, i) => {
			sector.reward = prizes[i][0]
			sector.amount = prizes[i][1]
		})
		button.text = "Spin"
	}

	Node {
		scale: wheel.size
		anchoredPosition: "0,150"

		Image {
			sizeDelta: "1500x1500"
			picture: "effects/glow"
			color: Qt.alpha(Style.paleGold, 0.35)
			takesTouches: false
		}
		Node {
			objectName: "slotsRoot"
			sizeDelta: "960x960"
			// Turned by half a sector, so that the pointer is at the middle of one.
			rotation: 22.5

			Image { place: "fill"; picture: wheel.picture; takesTouches: false }
			Sector { id: one; index: 0 }
			Sector { id: two; index: 1 }
			Sector { id: three; index: 2 }
			Sector { id: four; index: 3 }
			Sector { id: five; index: 4 }
			Sector { id: six; index: 5 }
			Sector { id: seven; index: 6 }
			Sector { id: eight; index: 7 }
		}
		Figure {
			anchoredPosition: "-206,610"
			sizeDelta: "560x480"
			figure: "events/magpie"
			animation: "idle"
		}
	}
	Column {
		place: "bottom"
		anchoredPosition: "0,92"
		align: "top"
		spacing: 8
		Display { sizeDelta: "1000x0"; fontSize: 84; text: "#wheel_title" }
		Label { text: wheel.tag; wraps: false; fontSize: 40; color: Style.moon }
		Space { sizeDelta: "0x12" }
		Button {
			id: button
			objectName: "spinButton"
			buttonId: wheel.objectName + "Spin"
			captionName: "spinButtonText"
			kind: wheel.kind
			sizeDelta: "872x132"
			onClicked: call(wheel.operation)

			Glare {}
		}
	}
}
