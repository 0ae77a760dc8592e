import QtQuick
import Game

// A parcel that can be opened, and then what was in it.
Node {
	id: offer

	// 1, 2 or 3.
	property int number: 2

	classes: ["Parcel_Offer"]
	place: "fill"

	function sample() {
		info.active = true
		reward.active = false
	}

	Image {
		place: "fill"
		sizeDelta: "0x900"
		gradient: [0.9, 0.95, 1, 1].map(part => Qt.alpha(Style.night, part))
		takesTouches: true
	}
	Turning_Light { anchoredPosition: "0,120"; sizeDelta: "1700x1700"; color: Style.lilac; opacity: 0.5 }
	Node {
		id: info
		objectName: "PackInfo"
		place: "fill"

		Image {
			objectName: "PackIconBG"
			anchoredPosition: "0,160"
			sizeDelta: "820x783"
			picture: "events/parcel_" + offer.number
			takesTouches: false
		}
		Display { place: "bottom"; anchoredPosition: "0,470"; sizeDelta: "1000x0"; text: "#novice_parcel" }
		Button {
			objectName: "PackInfoButton"
			place: "bottom"
			anchoredPosition: "0,290"
			sizeDelta: "872x132"
			text: "#novice_open"
			onClicked: call("OnClaimPack")
		}
	}
	Node {
		id: reward
		objectName: "PackRewardPanel"
		active: false
		place: "fill"

		Image {
			objectName: "PackIconBGOpen"
			anchoredPosition: "0,60"
			sizeDelta: "660x630"
			picture: "events/parcel_" + offer.number + "_open"
			takesTouches: false
		}
		Row {
			objectName: "rewards"
			anchoredPosition: "0,540"
			spacing: 30
			scale: 1.15
			Template {
				objectName: "reward"
				Reward_Medal { objectName: "reward"; classes: ["Holder_Reward_UI"] }
			}
		}
		Display { place: "bottom"; anchoredPosition: "0,470"; sizeDelta: "1000x0"; text: "#reward_yours" }
		Button {
			objectName: "rewardButton"
			place: "bottom"
			anchoredPosition: "0,290"
			sizeDelta: "872x132"
			text: "#button_ok"
			onClicked: call("ClosePackRewardPanel")
		}
	}
}
