import QtQuick
import Game

// Hearts that drift along with a list, and a button that turns and reveals what lies beside it.
Node {
	property real angular: 0.05

	classes: ["Controller_Fx_Hearts"]
	place: "fill"

	function sample() {
		restart.call("FadeIn")
	}

	Image {
		place: "fill"
		gradient: [Style.night, Style.dusk]
	}
	Scroll_View {
		objectName: "scrollRect"
		place: "fill"

		Column {
			place: "top stretch"
			padding: Style.margin
			spacing: Style.gap
			stretches: true

			Repeater {
				model: 20

				List_Row {
					buttonId: "row" + index
					icon: "heart"
					text: "#author_waltz"
				}
			}
		}
	}
	Particles {
		objectName: "particles"
		place: "fill"
		sprites: ["effects/heart"]
		colors: [Style.rose, Style.lilac]
		rate: 4
		beginsFull: true
		lifetime: "5,9"
		size: "30,80"
		sway: 16
		alphas: [0, 0.9, 0.9, 0]
	}
	Node {
		id: restart
		classes: ["Animation_Restart_Button"]
		place: "bottom"
		anchoredPosition: "0,260"

		Node {
			objectName: "buttonsPanel"

			Button { text: "#restart" }
		}
		Node {
			objectName: "restartButton"
			anchoredPosition: "0,60"

			Icon_Button {
				icon: "replay"
				onClicked: call("FadeOut")
			}
		}
	}
}
