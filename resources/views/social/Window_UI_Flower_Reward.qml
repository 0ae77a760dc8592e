import QtQuick
import Game

// The flowers of one book: how many, who gave the most, and the ways to give more.
Window_Frame {
	id: window
	classes: ["Window_UI_Flower_Reward"]
	isModal: true

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		cover.book = "splash/starlight"
		name.text = words("Salt & Starlight", "ملح ونجوم")
		amount.text = "3 104"
		place.text = "3"
		next.text = words("150 more, and it’s level with the book above", "150 أخرى ويلحق بالكتاب الذي أمامه")
		mine.amount = "64"
		givers.sample()
		seen.value = 0.4
		seenText.text = "12/30"
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
	// The arch, and the book in it.
	Node {
		id: arch
		// Smaller on a short screen.
		readonly property real room: window.height - foot.height - 60

		place: "top"
		anchoredPosition: Qt.point(0, -room / 2 - 44)
		scale: Math.min(1.12, (room - 100) / 880)

		Turning_Light { sizeDelta: "1400x1400"; color: Style.lilac; opacity: 0.24 }
		Moon { anchoredPosition: "0,-20"; sizeDelta: "660x660" }
		Book_Cover { id: cover; objectName: "BookCover"; anchoredPosition: "0,-70"; sizeDelta: "370x493" }
		Image { sizeDelta: "980x900"; picture: "flowers/arch"; takesTouches: false }
		Image { anchoredPosition: "0,-346"; sizeDelta: "980x200"; picture: "flowers/bed"; takesTouches: false }
	}
	Column {
		id: foot
		place: "bottom"
		anchoredPosition: "0,48"
		align: "top"
		spacing: 18

		Display { id: name; objectName: "BookName"; sizeDelta: "980x0"; fontSize: 68 }
		Row {
			align: "center"
			spacing: 22

			Image { sizeDelta: "52x52"; picture: "rewards/flower"; takesTouches: false }
			Text { id: amount; objectName: "BookFlowersAmount"; bold: true; fontSize: 46; color: Style.moon }
			Jewel {}
			Pressable {
				objectName: "ranking"
				sizeDelta: Qt.size(rank.width, 60)
				color: "transparent"
				onClicked: call("OnClickedFlowersRank")
				Row {
					id: rank
					align: "center"
					spacing: 12
					Icon { name: "trophy"; sizeDelta: "46x46"; color: Style.paleGold }
					Label {
						id: place
						objectName: "BookRankingInfo"
						wraps: false
						bold: true
						fontSize: 46
						color: Style.moon
					}
					Icon { name: Style.forward > 0 ? "next" : "back"; sizeDelta: "34x34"; color: Style.paleGold }
				}
			}
		}
		Caption {
			id: next
			objectName: "BookUpRankingDesc"
			sizeDelta: "900x0"
			align: "center"
			color: Style.faintMoon
		}
		Givers { id: givers; objectName: "ranking_Items"; sizeDelta: "940x400" }
		Space { sizeDelta: "0x4" }
		Button {
			objectName: "vote"
			isNight: true
			sizeDelta: "872x124"
			text: "#flowers_give"
			onClicked: call("OnClickedVote")
		}
		// Gives a flower for an advert, a limited number of times a day.
		Node {
			sizeDelta: "872x100"

			Button {
				objectName: "BtnFlowersAd"
				kind: "secondary"
				isNight: true
				sizeDelta: "872x100"
				icon: "film"
				text: "#flowers_film"
				room: 90
				onClicked: call("OnClickedAd")
			}
			Button {
				objectName: "BtnFlowersGrayAd"
				active: false
				kind: "off"
				isNight: true
				sizeDelta: "872x100"
				icon: "film"
				text: "#flowers_film"
				room: 90
				onClicked: call("OnClickedGrayAd")
			}
			Text {
				id: seenText
				objectName: "AdBarSliderText"
				place: Style.end
				margin: 40
				fontSize: 30
				color: Style.faintMoon
			}
			Progress_Bar {
				id: seen
				objectName: "AdSlider"
				isNight: true
				place: "bottom stretch"
				anchoredPosition: "0,-2"
				sizeDelta: "-120x4"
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
		Row {
			place: Style.end
			align: "center"
			spacing: 14

			Icon_Button {
				objectName: "rule"
				isNight: true
				sizeDelta: "68x68"
				icon: "help"
				onClicked: call("OnClickedRule")
			}
			Currency_Chip {
				id: mine
				objectName: "FlowersCurrentAmount"
				currency: "flower"
				onClicked: call("OnClickedShopPanel")
			}
		}
	}
	Column {
		objectName: "ShopTipsPanel"
		active: false
		place: "top " + Style.end
		anchoredPosition: Qt.point(-Style.edge * Style.forward, -130)
		padding: [36, 28, 36, 32]
		spacing: 18
		align: "top"
		radius: Style.corner
		color: "white"
		gradient: Style.velvet
		outlineWidth: 3
		outlineColor: Style.gold
		shadowColor: Style.deepShadow
		shadowBlur: 30

		Body { sizeDelta: "440x0"; text: "#flowers_shop_tip"; align: "center"; color: Style.moon }
		Button { objectName: "flowers_shop"; sizeDelta: "440x96"; text: "#flowers_shop"; onClicked: call("OnClickedGoShop") }
	}
}
