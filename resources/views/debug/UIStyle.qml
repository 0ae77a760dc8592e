import QtQuick
import Game

// Everything that the windows are made of, on one page.
Image {
	place: "fill"
	gradient: [Style.night, Style.dusk, Style.plum]

	function sample() {}

	Row {
		place: "top"
		margin: 36
		align: "center"
		spacing: 20

		Avatar { sizeDelta: "96x96" }
		Currency_Chip { amount: "1,250" }
		Currency_Chip { currency: "key"; amount: "4" }
		Currency_Chip { currency: "flower"; amount: "36" }
		Icon_Button {
			icon: "mail"
			Badge { text: "3" }
		}
	}
	Scroll_View {
		anchorMin: "0,0"
		anchorMax: "1,1"
		sizeDelta: "0x-170"
		anchoredPosition: "0,-85"

		Column {
			place: "top stretch"
			padding: 40
			spacing: Style.gap
			align: "top"

			Row {
				spacing: Style.gap

				Book_Cover { sizeDelta: "230x330"; book: "lobby/mere"; title: "Waltz of the Masks" }
				Paper {
					sizeDelta: "720x0"
					padding: 44
					spacing: 14
					stretches: true

					Title { text: "A Title" }
					Divider {}
					Heading { text: "A heading" }
					Body { text: "What a window says, in a plain hand." }
					Caption { text: "A remark in small type." }
				}
			}
			Paper {
				sizeDelta: "1000x0"
				spacing: 20

				Row {
					spacing: Style.gap
					Button { sizeDelta: "420x112"; text: "Continue" }
					Button { sizeDelta: "420x112"; kind: "secondary"; text: "Not now" }
				}
				Row {
					spacing: Style.gap
					Price_Button { objectName: "diamonds"; sizeDelta: "420x112"; currency: "diamond"; price: "25" }
					Price_Button { objectName: "money"; sizeDelta: "420x112"; price: "$4.99"; oldPrice: "$9.99" }
				}
				Row {
					spacing: Style.gap
					Button { sizeDelta: "420x112"; icon: "film"; text: "Watch and win" }
					Button { sizeDelta: "420x112"; interactable: false; text: "Come back tomorrow" }
				}
				Toggle_Group { id: pages; sizeDelta: "0x0" }
				Row {
					Tab { group: pages; text: "Discover"; checked: true }
					Tab { group: pages; text: "Ranking" }
					Tab { group: pages; text: "Catalogue" }
				}
				Row {
					spacing: 20
					Reward_Tile { reward: "key"; amount: "×1"; isTaken: true }
					Reward_Tile { amount: "×15"; isCurrent: true }
					Reward_Tile { reward: "outfit_ticket"; amount: "×2" }
					Reward_Tile { reward: "gift"; amount: "?" }
				}
				Reward_Row { reward: "key"; text: "Golden keys"; amount: "×3" }
				List_Row {
					icon: "gift"
					text: "Daily gift"
					remark: "A new one each morning"
					Timer_Label { text: "04:12:09" }
				}
				Switch { icon: "music"; text: "Music"; checked: true }
				Slider { value: 0.6 }
				Progress_Bar { value: 0.4 }
				Text_Field { placeholder: "Your name" }
			}
		}
	}
}
