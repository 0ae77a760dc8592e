import QtQuick
import Game

// The lobby's page with the books that have the most flowers, in total or this week.
Node {
	id: page
	classes: ["FlowersRankLoobyPanel"]
	place: "fill"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		const titles = [words("Salt & Starlight", "ملح ونجوم"), words("A Waltz for Thieves", "فالس اللصوص"),
			words("Word for Word", "كلمة بكلمة")]
		const authors = [words("Wren Isley", "رين آيزلي"), words("Odette Marchwood", "أوديت مارشوود"),
			words("Celia Tamm", "سيليا تام")]
		const tags = words(["Rivals to Lovers", "Romance", "History", "Suspense", "LGBT+"],
			["من خصمين إلى عاشقين", "رومانسية", "تاريخ", "تشويق", "LGBT+\u200e"])
		const covers = ["splash/starlight", "splash/waltz", "lobby/mere"]
		const amounts = ["12 480", "11 902", "8 077"]
		const place = i => ({isThere: true, cover: covers[i], name: titles[i], author: authors[i], amount: amounts[i]})
		podium.copy({first: place(0), second: place(1), third: place(2)})
		for (let i = 0; i < 4; ++i)
			row.copy({row: {
				rank: String(i + 1), book: covers[i % 3], name: titles[i % 3], author: authors[i % 3],
				change: ["2", "1", "0", "96"][i], trend: ["up", "down", "same", "up"][i], amount: amounts[i % 3],
				tagTexts: tags.slice(0, 5 - i)
			}})
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
	Turning_Light {
		anchorMin: "0.5,1"
		anchorMax: "0.5,1"
		anchoredPosition: "0,-720"
		sizeDelta: "1300x1300"
		color: Style.lilac
		opacity: 0.3
	}
	// Below the lobby's tabs.
	Column {
		place: "top"
		anchoredPosition: "0,-232"
		align: "top"
		spacing: 14

		Node {
			sizeDelta: "1000x72"
			Toggle_Group { id: times }
			Row {
				place: Style.start
				Tab {
					objectName: "BtnAllBooks"
					group: times
					isNight: true
					text: "#ranking_always"
					checked: true
					sizeDelta: "250x72"
				}
				Tab {
					objectName: "BtnWeeklyBooks"
					group: times
					isNight: true
					text: "#ranking_week"
					sizeDelta: "250x72"
				}
			}
			Icon_Button {
				objectName: "BtnRuleTips"
				isNight: true
				place: Style.end
				sizeDelta: "68x68"
				icon: "help"
				onClicked: call("OpenRulePanel")
			}
		}
		Node {
			sizeDelta: "1000x44"
			Caption {
				objectName: "FlowerRankDesc"
				place: "fill"
				text: "#BRK_MPA_DESC"
				align: "center"
				color: Style.faintMoon
			}
			Timer_Label { objectName: "timer"; active: false; color: Style.faintMoon; format: "#BRK_MPW_DESC" }
		}
	}
	Scroll_View {
		property real podiumLength: 850
		property real rowLength: 270
		property real roomBehind: 240

		objectName: "books"
		scroller: "Ranking_List"
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: "0,-188"
		sizeDelta: "0x-376"

		Column {
			place: "top"
			align: "top"
			Template {
				id: podium
				objectName: "podium"
				Node {
					place: "top"
					sizeDelta: "1000x850"
					Ranked_Book { objectName: "second"; rank: 2; place: "bottom left" }
					Ranked_Book { objectName: "third"; rank: 3; place: "bottom right" }
					Ranked_Book { objectName: "first"; rank: 1; place: "bottom" }
				}
			}
			Template {
				id: row
				objectName: "rankItem"
				Node {
					place: "top"
					sizeDelta: "1000x270"
					Ranked_Book_Row { objectName: "row" }
				}
			}
		}
	}
	Body {
		objectName: "NotBookDataPanel"
		active: false
		place: "bottom"
		anchoredPosition: "0,320"
		sizeDelta: "800x0"
		text: "#BRK_BLK_D"
		align: "center"
		color: Style.faintMoon
	}
}
