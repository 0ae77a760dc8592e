import QtQuick
import Game

// Who gave a book the most flowers, in total and this week, and where the player stands.
Window_Screen {
	id: window
	classes: ["Window_UI_Flower_Ranking"]
	title: "#givers_title"
	closeOperation: "Close"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		timer.active = true
		timer.text = words("New flower beds in 52:14:09", "حوض زهور جديد بعد 52:14:09")
		podium.copy({givers: {isSample: true}})
		const people = [[17, 6, words("Odette", "أوديت"), "1 240"], [3, 4, words("Tomás", "توماس"), "860"],
			[20, 5, words("Granny Smith", "الجدة سميث"), "415"], [6, 3, words("Deep Water", "مياه عميقة"), "388"],
			[23, 9, words("Ignatius the Patient", "إغناطيوس الصبور"), "301"], [2, 12, words("Wren", "رين"), "274"],
			[15, 7, words("Aunt Augusta", "العمة أوغستا"), "120"],
			[9, 10, words("King of Tuesdays", "ملك الثلاثاء"), "96"]]
		people.forEach(([face, frame, name, amount], i) => row.copy({row: {
			rank: String(i + 1), face: "portraits/" + face, frame: "frames/" + frame, name: name, amount: amount
		}}))
		me.rank = "41"
		me.face = "portraits/11"
		me.frame = "frames/8"
		me.name = words("Henrietta", "هنرييتا")
		me.amount = "12"
	}

	Toggle_Group { id: tabs }
	Tab_Bar {
		place: "top"
		anchoredPosition: "0,-8"
		Tab {
			objectName: "AllSelect"
			group: tabs
			isNight: true
			text: "#ranking_always"
			checked: true
		}
		Tab {
			objectName: "WeekSelect"
			group: tabs
			isNight: true
			text: "#ranking_week"
		}
	}
	Timer_Label {
		id: timer
		objectName: "TimerPanel"
		active: false
		place: "top"
		anchoredPosition: "0,-104"
		color: Style.faintMoon
		format: "#BRK_MPW_DESC"
	}
	Scroll_View {
		property real podiumLength: 440
		property real rowLength: 140
		property real roomBehind: 20

		objectName: "givers"
		scroller: "Ranking_List"
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: "0,4"
		sizeDelta: "0x-328"

		Column {
			place: "top"
			align: "top"

			Template {
				id: podium
				objectName: "podium"
				Node {
					place: "top"
					sizeDelta: "940x440"
					Givers { objectName: "givers"; place: "bottom" }
				}
			}
			Template { id: row; objectName: "rankItem"; Giver_Row { objectName: "row"; place: "top" } }
		}
	}
	Empty_Page {
		objectName: "NotPanel"
		active: false
		anchoredPosition: "0,-180"
		icon: "flower"
		title: "#givers_none_title"
		words: "#givers_none_message"
	}
	// The player's own place stays in sight.
	Pressable {
		objectName: "myRow"
		place: "bottom stretch"
		sizeDelta: "0x168"
		color: "white"
		gradient: Style.velvet
		shadowColor: Style.deepShadow
		shadowBlur: 30
		onClicked: call("OnClickedOpenReward")

		Image { place: "top stretch"; sizeDelta: "0x3"; color: Style.gold; takesTouches: false }
		Giver_Row { id: me; objectName: "myrankItemPrefab" }
	}
}
