import QtQuick
import Game

// The reader's card, which the player gets stamped once a day for tokens. Days in a row bring presents. Members get
// more tokens.
Column {
	id: card

	// For screenshots.
	function show() {
		days.text = "8"
		plain.text = "10"
		member.text = "30"
		gift.copy({cumulativeSigninRewardItem: {day: "7", reward: "diamond", amount: "20", isTaken: true}})
		gift.copy({cumulativeSigninRewardItem: {day: "14", reward: "key", amount: "5", isLocked: true}})
		gift.copy({cumulativeSigninRewardItem: {day: "21", reward: "choice_ticket", amount: "3", isLocked: true}})
	}

	classes: ["Panel_Cumulative_Signin"]
	sizeDelta: "872x0"
	align: "top"
	spacing: 26

	Node {
		sizeDelta: "872x170"

		// The stamp, with the number of days.
		Node {
			place: Style.start
			anchoredPosition: Qt.point(6 * Style.forward, 0)
			sizeDelta: "170x170"
			rotation: -9

			Image {
				place: "fill"
				radius: 85
				color: "transparent"
				outlineWidth: 7
				outlineColor: Qt.alpha(Style.rose, 0.85)
				takesTouches: false
			}
			Image {
				place: "fill"
				margin: 14
				radius: 71
				color: "transparent"
				outlineWidth: 3
				outlineColor: Qt.alpha(Style.rose, 0.7)
				takesTouches: false
			}
			Text {
				id: days
				objectName: "cumulativeDayTime"
				font: "title"
				bold: true
				fontSize: 92
				color: Style.rose
			}
		}
		Column {
			place: Style.start
			anchoredPosition: Qt.point(210 * Style.forward, 0)
			sizeDelta: "560x0"
			align: Style.start
			spacing: 4
			Heading { sizeDelta: "560x0"; text: "#daily_card_days" }
			Caption { sizeDelta: "560x0"; text: "#daily_card" }
		}
		Icon_Button {
			objectName: "tipsButton"
			place: Style.end
			sizeDelta: "68x68"
			icon: "help"
			onClicked: call("OnClickTips")
		}
	}
	// Members see only the second button.
	Row {
		objectName: "buttonPanel"
		spacing: 20
		Button {
			id: stamp
			objectName: "normalClaimButton"
			sizeDelta: "560x112"
			text: "#daily_stamp"
			room: plain.width + 14
			onClicked: call("OnClickClaimNormal")
			Button_Pill { id: plain; objectName: "normalClaimText"; currency: "token" }
		}
		Button {
			objectName: "vipClaimButton"
			kind: stamp.active ? "secondary" : "primary"
			sizeDelta: stamp.active ? "292x112" : "872x112"
			onClicked: call("OnClickClaimVip")
			Label {
				active: !stamp.active
				place: "center"
				text: "#daily_stamp"
				wraps: false
				bold: true
				fontSize: 40
				color: Style.moon
			}
			Image { place: Style.start; margin: 24; sizeDelta: "78x64"; picture: "passes/crown"; takesTouches: false }
			Button_Pill { id: member; objectName: "vipClaimText"; currency: "token" }
		}
	}
	Row {
		objectName: "claimedHintPanel"
		active: false
		align: "center"
		spacing: 14
		Label { text: "#daily_stamped"; wraps: false; fontSize: 34; color: Style.ink }
		Timer_Label { objectName: "countdown" }
	}
	// Shown after the day's stamp, unless the player is a member.
	Button {
		objectName: "claimedPanel"
		active: false
		kind: "secondary"
		sizeDelta: "872x104"
		icon: "crown"
		text: "#daily_member"
		onClicked: call("OnClickOpenSubscription")
	}
	Row {
		objectName: "rewardPanel"
		padding: [0, 16, 0, 0]

		Row {
			objectName: "rewardItemTransform"
			spacing: 22
			Template { id: gift; objectName: "cumulativeSigninRewardItemTemplate"; Sign_In_Gift {} }
		}
	}
}
