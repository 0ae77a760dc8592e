import QtQuick
import Game

// Two wheels of fortune side by side: one that can be spun free from time to time, and a golden one that costs
// something.
Window_Frame {
	id: window

	classes: ["Window_UI_Wheel_Of_Fortune"]

	function sample() {
		free.sample([["diamond", "5"], ["key", "1"], ["diamond", "10"], ["key", "2"], ["diamond", "3"], ["key", "1"], ["diamond", "25"], ["key", "3"]])
		paid.sample([["diamond", "50"], ["key", "5"], ["diamond", "80"], ["key", "8"], ["diamond", "40"], ["key", "6"], ["diamond", "250"], ["key", "10"]])
		ribbon.active = false
	}

	Image { place: "fill"; sizeDelta: "0x600"; color: Style.night; takesTouches: true }
	Node {
		place: "top"
		anchoredPosition: "0,130"
		scale: (window.height + 130) / 1920
		Image { place: "top"; sizeDelta: "1500x1920"; picture: "events/fair"; takesTouches: false }
	}
	Image { place: "bottom stretch"; sizeDelta: "0x700"; gradient: Style.nightfall; takesTouches: false }
	Node {
		objectName: "stage"
		place: "fill"

		Carousel {
			objectName: "pages"
			place: "fill"
			sizeDelta: "0x0"
			panelsOffset: 0

			Node {
				Fortune_Wheel {
					id: free
					objectName: "freeWheel"
					place: "bottom"
					size: Math.min(1, (window.height - 760) / 1160)
					tag: "#wheel_free_tag"
					operation: "OnFreeSpin"
				}
			}
			Node {
				Fortune_Wheel {
					id: paid
					objectName: "paidWheel"
					place: "bottom"
					size: free.size
					picture: "events/wheel_gold"
					kind: "gold"
					tag: "#wheel_paid_tag"
					operation: "OnPaidSpin"
				}
			}
		}
		Row {
			id: ribbon
			objectName: "timerRibbon"
			place: "top " + Style.start
			margin: Style.edge
			padding: [28, 10, 28, 12]
			radius: 40
			color: Style.glass
			align: "center"
			spacing: 14
			Label { text: "#wheel_free_in"; wraps: false; bold: true; fontSize: 34; color: Style.moon }
			Timer_Label { objectName: "countdown"; color: Style.paleGold }
		}
		Icon_Button {
			objectName: "closeButton"
			isNight: true
			place: "top " + Style.end
			margin: Style.edge
			icon: "close"
			onClicked: call("Close")
		}
	}
	// The prize that the player has won.
	Node {
		objectName: "rewardGroup"
		active: false
		place: "fill"

		Image { place: "fill"; sizeDelta: "0x600"; color: Qt.alpha(Style.night, 0.85); takesTouches: true }
		Turning_Light { anchoredPosition: "0,160"; sizeDelta: "1500x1500" }
		Particles {
			anchoredPosition: "0,160"
			sizeDelta: "300x300"
			sprites: ["effects/sparkle"]
			colors: [Style.candle, Style.paleGold]
			burst: 20
			size: "30,110"
			spread: 360
			speed: "80,260"
			alphas: [1, 0]
		}
		Prize { objectName: "prize"; isTall: true; anchoredPosition: "0,160"; size: 340 }
		Button {
			objectName: "claimButton"
			place: "bottom"
			// Covers the button that spun the wheel.
			anchoredPosition: "0,148"
			sizeDelta: "872x132"
			text: "#claim"
			onClicked: call("OnClaim")
		}
	}
}
