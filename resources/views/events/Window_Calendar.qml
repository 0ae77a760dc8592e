import QtQuick
import Game

// The calendar of the month: the season's picture at the top, then the days, and the present of the chosen day, which
// the player uncovers by scratching.
Node {
	id: window

	// "Spring", "Summer", "Autumn" or "Winter".
	property alias season: template.text
	readonly property string scene: "events/" + season.toLowerCase()

	property list<string> weekdays

	component Day_Name: Label {
		property int day
		objectName: "dayName"
		sizeDelta: "118x40"
		align: "center"
		text: window.weekdays[day] || ""
		bold: true
		fontSize: 28
		color: Style.faintInk
	}

	// How much higher the screen is than 1920.
	readonly property real more: Math.max(0, height - 1920)

	classes: ["Window_Calendar", "Window_Common_Closable"]
	place: "fill"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		season = "Winter"
		month.text = words("December", "ديسمبر")
		weekdays = words("Mo Tu We Th Fr Sa Su", "ن ث ر خ ج س ح").split(" ")
		empty.copy()
		for (let day = 1; day <= 31; ++day)
			cell.copy({day: {day: String(day), isSelected: day === 16, hasFilm: day === 9,
				state: day === 16 ? "Available" : day === 9 ? "Missed" : day < 16 ? "Claimed" : [24, 31].includes(day) ? "Special" : "Pending"}})
		tickets.amount = "85"
		flowers.amount = "12"
		keys.amount = "4"
		diamonds.amount = "240"
		title.text = words("Day 16", "اليوم 16")
		hint.text = words("Wipe the snow away", "امسحي الثلج")
		item.copy({reward: {reward: "diamond", amount: "12"}})
		item.copy({reward: {reward: "key", amount: "1"}})
	}

	Text { id: template; objectName: "template"; active: false; text: "Spring" }
	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
	Node {
		place: "top"
		anchoredPosition: "0,300"
		scale: Math.max(0.93, window.width / 1500) * (1 + window.more / 1900)

		Image { place: "top"; sizeDelta: "1500x1920"; picture: window.scene; takesTouches: false }
		Season_Air { season: window.season }
	}
	Image {
		place: "bottom stretch"
		sizeDelta: Qt.size(0, window.height - 390 - window.more / 2)
		gradient: [0, 0.75, 1, 1, 1, 1].map(part => Qt.alpha(Style.night, part))
		takesTouches: false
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
			objectName: "topMenu"
			place: Style.end
			align: "center"
			spacing: 14

			Currency_Chip {
				id: tickets
				objectName: "tickets"
				currency: "choice_ticket"
				hasPlus: false
				onClicked: call("OnTicketPressed")
			}
			Currency_Chip {
				id: keys
				objectName: "keys"
				currency: "key"
				hasPlus: false
				onClicked: call("OnShopPressed")
			}
			Currency_Chip {
				id: flowers
				objectName: "flowers"
				currency: "flower"
				hasPlus: false
				onClicked: call("OnShopPressed")
			}
			Currency_Chip { id: diamonds; objectName: "diamonds"; hasPlus: false; onClicked: call("OnShopPressed") }
		}
	}
	Column {
		id: sheet
		place: "top"
		anchoredPosition: Qt.point(0, -590 - window.more / 2)
		sizeDelta: "1000x0"
		padding: [64, 34, 64, 34]
		align: "top"
		spacing: 8
		picture: "window/paper"
		pictureBorder: 100
		color: "white"
		shadowColor: Style.deepShadow
		shadowBlur: 48
		takesTouches: true

		Node {
			place: "fill"

			Pressable {
				objectName: "missedDayOffer"
				place: "top " + Style.end
				anchoredPosition: Qt.point(-10 * Style.forward, 150)
				sizeDelta: "96x96"
				radius: 48
				color: Style.glass
				outlineWidth: 2
				outlineColor: Style.hairline
				onClicked: call("OnMissedDayOfferPressed")

				Image {
					objectName: "missedDayOfferFill"
					place: "fill"
					radius: 48
					color: Qt.alpha(Style.paleGold, 0.35)
					fillFrom: "bottom"
					fill: 0.6
					takesTouches: false
				}
				Icon { name: "replay"; sizeDelta: "52x52"; color: Style.moon }
			}
		}
		Title { id: month; objectName: "month"; sizeDelta: "760x0" }
		Row {
			sizeDelta: "872x40"
			spacing: 7

			Day_Name { day: 0 }
			Day_Name { day: 1 }
			Day_Name { day: 2 }
			Day_Name { day: 3 }
			Day_Name { day: 4 }
			Day_Name { day: 5 }
			Day_Name { day: 6 }
		}
		Grid {
			objectName: "grid"
			sizeDelta: "872x0"
			columns: 7
			cellSize: "0x106"
			spacing: 7

			Template { id: empty; objectName: "emptyDay"; Node { objectName: "empty" } }
			Template { id: cell; objectName: "instanceDay"; Day_Calendar {} }
		}
	}
	// The present of the day.
	Image {
		id: card

		place: "bottom"
		anchoredPosition: "0,36"
		sizeDelta: Qt.size(1000, Math.min(460, window.height - 656 - window.more / 2 - sheet.height))
		radius: 44
		gradient: Style.velvet
		outlineWidth: 3
		outlineColor: Style.gold
		takesTouches: true

		Heading { id: title; objectName: "dayText"; place: "top"; anchoredPosition: "0,-20"; color: Style.paleGold }
		Node {
			objectName: "rewardCanvas"
			anchorMin: "0,0"
			anchorMax: "1,1"
			anchoredPosition: "0,-34"
			sizeDelta: "-64x-108"

			Row {
				objectName: "rewards"
				place: "center"
				anchoredPosition: "0,54"
				spacing: 56

				Template { id: item; objectName: "rewardTemplate"; Prize { isTall: true; objectName: "reward"; size: 116 } }
			}
			Node {
				objectName: "availableGroup"
				place: "fill"

				Node {
					objectName: "scratchSuccess"
					place: "fill"
					Turning_Light {
						objectName: "collectFx"
						anchoredPosition: "0,60"
						sizeDelta: "480x480"
						opacity: 0.3
					}
					Button {
						objectName: "collectButton"
						place: "bottom"
						sizeDelta: "872x104"
						text: "#claim"
						onClicked: call("OnCollectPressed")
					}
				}
				Scratch_Image {
					objectName: "scratch"
					classes: ["Surface_Scratch"]
					place: "fill"
					radius: 28
					fit: "cover"
					picture: window.scene + "_cover"
				}
				Row {
					objectName: "scratchInfo"
					place: "center"
					padding: [28, 10, 32, 10]
					align: "center"
					spacing: 12
					radius: 40
					color: Style.glass
					Icon { name: "hand"; sizeDelta: "52x52"; color: Style.moon }
					Label { id: hint; objectName: "scratchHint"; wraps: false; bold: true; fontSize: 34; color: Style.moon }
				}
			}
			Column {
				objectName: "pendingGroup"
				active: false
				place: "center"
				align: "top"
				spacing: 12
				Icon { name: "lock"; sizeDelta: "84x84"; color: Style.faintMoon }
				Timer_Label { objectName: "countdown"; color: Style.moon }
				Label { objectName: "daysLeft"; active: false; wraps: false; bold: true; fontSize: 40; color: Style.moon }
				Caption { text: "#calendar_wait"; color: Style.faintMoon }
			}
			Node {
				objectName: "missedGroup"
				active: false
				place: "fill"
				Timer_Film_Button {
					objectName: "adsButton"
					place: "bottom"
					text: "#calendar_reopen"
					operation: "OnWatchAdsButtonPressed"
				}
			}
			Row {
				objectName: "claimedGroup"
				active: false
				place: "bottom"
				align: "center"
				spacing: 14
				Icon { name: "check"; color: Style.paleGold }
				Label { text: "#calendar_claimed"; wraps: false; bold: true; fontSize: 38; color: Style.moon }
			}
		}
	}
}
