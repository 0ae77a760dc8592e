import QtQuick
import Game

// The list of the player's letters, and the one that he is reading.
Window_Frame {
	id: window
	classes: ["Window_UI_Mail"]
	isModal: true

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		count.text = words("Pigeonholes taken: 4 of 50", "في الصندوق 4 من 50")
		const letters = [
			[words("The volcano apologises", "البركان يعتذر"), "03D 04H", true],
			[words("You’ve found us", "لقد وجدتِنا"), "", true],
			[words("Your lost Thursday", "خميسك الضائع"), "05H 07M", false],
			[words("Thank you for the soup", "شكرًا على الحساء"), "12D 20H", false]
		]
		letters.forEach(([title, time, isUnread], i) =>
			row.copy({row: {title: title, time: time, isUnread: isUnread, isFirst: i === 0}}))
		title.text = letters[0][0]
		message.text = words("It overslept, and your chapter was late. It sends what it found in its pockets.",
			"نام أكثر مما ينبغي فتأخر فصلك. ويرسل إليك ما وجده في جيوبه.")
		reward.copy({reward: {amount: "25"}})
		reward.copy({reward: {reward: "flower", amount: "5"}})
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
	Moon { place: "top"; anchoredPosition: "0,-130"; sizeDelta: "620x620" }
	Paper {
		id: paper
		place: "top"
		anchoredPosition: "0,-560"
		sizeDelta: Qt.size(1000, window.height - 620)
		padding: [Style.margin, 56, Style.margin, 30]
		shadowColor: Style.deepShadow
		shadowBlur: 60

		Title { sizeDelta: "760x0"; text: "#mail_title" }
		Caption { id: count; objectName: "MailDesc"; sizeDelta: "760x0"; align: "center" }
		Scroll_View {
			sizeDelta: Qt.size(872, window.height - 900)
			Column {
				objectName: "itemParent"
				place: "top"
				sizeDelta: "872x0"
				Template { id: row; objectName: "mailItemPrefab"; Mail_Row { objectName: "row" } }
			}
		}
		Node {
			place: "fill"
			Figure {
				active: !nothing.active
				place: "top"
				anchoredPosition: "0,436"
				sizeDelta: "520x470"
				figure: "creatures/owl"
				animation: "idle"
			}
			Node {
				id: nothing
				objectName: "EmptyEmail"
				active: false
				place: "fill"
				Figure {
					place: "top"
					anchoredPosition: "0,436"
					sizeDelta: "520x470"
					figure: "creatures/owl_asleep"
					animation: "idle"
				}
				Column {
					align: "top"
					spacing: Style.gap
					Image { sizeDelta: "300x316"; picture: "mail/muffled_bell"; takesTouches: false }
					Heading { text: "#mail_empty_title"; align: "center" }
					Body { sizeDelta: "700x0"; text: "#mail_empty_message"; align: "center"; color: Style.faintInk }
				}
			}
		}
	}
	Top_Bar {
		Icon_Button {
			objectName: "closeButton"
			isNight: true
			place: Style.start
			sizeDelta: "68x68"
			icon: Style.forward > 0 ? "back" : "next"
			onClicked: call("Close")
		}
	}
	// The open letter: a tap on it takes what it brings.
	Plain_Button {
		id: letter
		objectName: "MailInfoPanel"
		classes: ["Window_Common_Closable"]
		active: false
		place: "fill"
		sizeDelta: "0x600"
		color: Style.shade
		onClicked: call("OnMailInfoPanelClick")

		Paper {
			place: "bottom"
			anchoredPosition: "0,340"
			sizeDelta: "1000x0"
			// A letter that would not fit on the screen is shown smaller.
			scale: Math.min(1, (window.height - 120) / Math.max(1, height))
			padding: [Style.margin, 70, Style.margin, 56]
			shadowColor: Style.deepShadow
			shadowBlur: 60

			Title { id: title; objectName: "MailTile"; sizeDelta: "800x0" }
			Divider {}
			Label {
				id: message
				objectName: "MailMessage"
				sizeDelta: "800x0"
				font: "story"
				fontSize: 42
				lineSpacing: 1.05
				align: "left"
				color: Style.ink
			}
			Row {
				objectName: "rewardParent"
				align: "center"
				spacing: 54
				// Shrinks a row that holds many.
				scale: Math.min(1, 872 / Math.max(1, width))
				Template { id: reward; objectName: "mailrewardItemPrefab"; Reward_Band { objectName: "reward"; classes: ["Holder_Reward_UI"] } }
			}
			Button {
				objectName: "BtnCliam"
				sizeDelta: "872x124"
				text: "#claim"
				onClicked: call("OnMailInfoPanelClick")
			}
		}
	}
}
