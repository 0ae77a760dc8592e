import QtQuick
import Game

// The lobby's page of the books with the most flowers, ever or this week. It stands where the catalogue does.
Node {
	id: page
	place: "fill"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		const titles = [words("Salt & Starlight", "ملح ونجوم"), words("A Waltz for Thieves", "فالس اللصوص"),
			words("Word for Word", "كلمة بكلمة")]
		const authors = [words("Wren Isley", "رين آيزلي"), words("Odette Marchwood", "أوديت مارشوود"),
			words("Celia Tamm", "سيليا تام")]
		const covers = ["splash/starlight", "splash/waltz", "lobby/mere"]
		const amounts = ["12 480", "11 902", "8 077"]
		;[first, second, third].forEach((place, i) => {
			place.isThere = true
			place.cover = covers[i]
			place.name = titles[i]
			place.author = authors[i]
			place.amount = amounts[i]
		})
		for (let i = 0; i < 4; ++i)
			row.copy({row: {
				rank: String(i + 1), book: covers[i % 3], name: titles[i % 3], author: authors[i % 3],
				change: ["2", "1", "0", "96"][i], trend: ["up", "down", "same", "up"][i], amount: amounts[i % 3]
			}})
		about.text = words("New flower beds in 52:14:09", "حوض زهور جديد بعد 52:14:09")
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
	// Below the names of the pages.
	Scroll_View {
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: "0,-110"
		sizeDelta: "0x-220"

		Column {
			place: "top"
			padding: [0, 12, 0, 240]
			align: "top"
			spacing: 20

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
						onToggled: call("SetAllBooks")
					}
					Tab {
						objectName: "BtnWeeklyBooks"
						group: times
						isNight: true
						text: "#ranking_week"
						sizeDelta: "250x72"
						onToggled: call("SetWeeklyBooks")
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
			Caption {
				id: about
				objectName: "FlowerRankDesc"
				sizeDelta: "1000x0"
				text: "#BRK_MPA_DESC"
				align: "center"
				color: Style.faintMoon
			}
			Node {
				sizeDelta: "1000x830"
				Ranked_Book { id: second; objectName: "LobbyFlowersRankItems"; rank: 2; place: "bottom left" }
				Ranked_Book { id: third; objectName: "LobbyFlowersRankItems"; rank: 3; place: "bottom right" }
				Ranked_Book { id: first; objectName: "LobbyFlowersRankItems"; rank: 1; place: "bottom" }
			}
			Column {
				objectName: "NotBookDataPanel"
				active: false
				align: "top"
				Body {
					objectName: "NotBooksText"
					sizeDelta: "800x0"
					text: "#BRK_BLK_D"
					align: "center"
					color: Style.faintMoon
				}
			}
			Column {
				objectName: "rankItemContent"
				align: "top"
				Template { id: row; objectName: "rankLoobyItem"; Ranked_Book_Row { objectName: "row" } }
			}
		}
	}
}
