import QtQuick
import Game

// Two wheels side by side: one that turns for nothing now and then, and a golden one.
Window_Frame {
	id: window

	function sample() {
		free.sample([["diamond", "5"], ["key", "1"], ["diamond", "10"], ["key", "2"], ["diamond", "3"], ["key", "1"], ["diamond", "25"], ["key", "3"]])
		paid.sample([["diamond", "50"], ["key", "5"], ["diamond", "80"], ["key", "8"], ["diamond", "40"], ["key", "6"], ["diamond", "250"], ["key", "10"]])
		dots.show(2, 0)
		timerRibbon.opacity = 0
		reward.active = false
	}

	Image { place: "fill"; sizeDelta: "0x600"; color: Style.night; takesTouches: true }
	Node {
		objectName: "fullScreenbeijing"
		place: "top"
		anchoredPosition: "0,130"
		scale: (window.height + 130) / 1920
		Image { place: "top"; sizeDelta: "1500x1920"; picture: "events/fair"; takesTouches: false }
	}
	Image {
		objectName: "fullScreenGradient"
		place: "bottom stretch"
		sizeDelta: "0x700"
		gradient: Style.nightfall
		takesTouches: false
	}
	Node {
		objectName: "content"
		anchorMin: "0,0"
		anchorMax: "0,1"
		pivot: "0,0.5"
		sizeDelta: Qt.size(2 * window.width, 0)

		Node {
			anchorMin: "0,0"
			anchorMax: "0.5,1"
			Fortune_Wheel {
				id: free
				objectName: "freeWheel"
				place: "bottom"
				anchoredPosition: "0,20"
				size: Math.min(1, (window.height - 760) / 1160)
				tag: "#wheel_free_tag"
				operation: "OnFreeSpin"
			}
		}
		Node {
			anchorMin: "0.5,0"
			anchorMax: "1,1"
			Fortune_Wheel {
				id: paid
				objectName: "paidWheel"
				place: "bottom"
				anchoredPosition: "0,20"
				size: free.size
				picture: "events/wheel_gold"
				kind: "gold"
				tag: "#wheel_paid_tag"
				operation: "OnPaidSpin"
			}
		}
	}
	Page_Dots { id: dots; objectName: "paginationBlock"; place: "bottom"; anchoredPosition: "0,24" }
	Row {
		id: timerRibbon
		objectName: "timerRibbon"
		place: "top " + Style.start
		margin: Style.edge
		padding: [28, 10, 28, 12]
		radius: 40
		color: Style.glass
		align: "center"
		spacing: 14
		Label { text: "#wheel_free_in"; wraps: false; bold: true; fontSize: 34; color: Style.moon }
		Text { objectName: "timer"; text: "05:12:44"; bold: true; fontSize: 34; color: Style.paleGold }
	}
	Icon_Button {
		objectName: "closeButton"
		isNight: true
		place: "top " + Style.end
		margin: Style.edge
		icon: "close"
		onClicked: call("Close")
	}
	// What the magpie has pointed at.
	Node {
		id: reward
		objectName: "rewardGroup"
		place: "fill"

		Image { place: "fill"; sizeDelta: "0x600"; color: Qt.alpha(Style.night, 0.85); takesTouches: true }
		Turning_Light { objectName: "highlight"; anchoredPosition: "0,160"; sizeDelta: "1500x1500" }
		Node {
			objectName: "rewardsContentGroup"
			anchoredPosition: "0,160"
			Reward_Medal { objectName: "prize"; scale: 2 }
		}
		Particles {
			objectName: "particles"
			anchoredPosition: "0,160"
			sizeDelta: "300x300"
			playsWhenShown: false
			sprites: ["effects/sparkle"]
			colors: [Style.candle, Style.paleGold]
			burst: 20
			size: "30,110"
			spread: 360
			speed: "80,260"
			alphas: [1, 0]
		}
		Top_Bar {
			objectName: "topMenuGroup"
			Row {
				place: Style.end
				spacing: 14
				Currency_Chip { objectName: "keys"; currency: "key"; hasPlus: false; interactable: false }
				Currency_Chip { objectName: "diamonds"; hasPlus: false; interactable: false }
			}
		}
		Node {
			objectName: "claimButtonGroup"
			place: "bottom"
			anchoredPosition: "0,90"
			sizeDelta: "872x132"
			Button {
				objectName: "claimButton"
				place: "fill"
				sizeDelta: "0x0"
				text: "#claim"
				onClicked: call("OnClaim")
			}
		}
	}
}
