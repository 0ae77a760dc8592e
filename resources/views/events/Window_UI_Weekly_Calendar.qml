import QtQuick
import Game

// Seven daily presents for a new player, shown as a house: six windows, and a door for the last day.
Window_Frame {
	id: window
	classes: ["Window_UI_Weekly_Calendar"]
	closeOperation: "Close"

	function sample() {
		const gifts = [["diamond", "10"], ["key", "2"], ["outfit_ticket", "1"], ["diamond", "15"], ["flower", "5"], ["choice_ticket", "1"]]
		gifts.forEach(([reward, amount], day) =>
			gift.copy({gift: {reward: reward, amount: amount, isTaken: day < 2, isCurrent: day === 2,
				day: (Style.forward > 0 ? "Day " : "اليوم ") + (day + 1)}}))
		lastGift.book = "splash/waltz"
		lastGift.day = Style.forward > 0 ? "Day 7" : "اليوم 7"
		lastGift.price = "90"
		lastGift.text = Style.forward > 0 ? "A Waltz for Thieves" : "فالس اللصوص"
		countdown.active = false
	}

	Image {
		place: "fill"
		sizeDelta: "0x600"
		gradient: ["#150a30", "#2a1458", "#5a3490", "#a0609c", "#4a2470", Style.night, Style.night]
		takesTouches: true
	}
	Particles {
		place: "top stretch"
		sizeDelta: "0x700"
		sprites: ["effects/sparkle"]
		colors: [Style.moon, Style.paleGold]
		rate: 3
		lifetime: "2,4"
		size: "10,34"
		alphas: [0, 0.8, 0]
	}
	Moon {
		place: "top right"
		anchoredPosition: "-60,-240"
		sizeDelta: "230x230"
		gradient: ["#fffaf0", "#ffe6d0"]
		outlineWidth: 0
	}
	Column {
		place: "top"
		anchoredPosition: "0,-56"
		align: "top"
		spacing: 4
		Display { objectName: "title"; sizeDelta: "840x0"; text: "#weekly_title" }
		Body { sizeDelta: "840x0"; align: "center"; text: "#weekly_message"; color: Style.moon }
	}
	Node {
		place: "bottom"
		anchoredPosition: "0,250"
		// Smaller on a short screen.
		scale: Math.min(0.98, (window.height - 500) / 1560)

		Image { place: "bottom"; sizeDelta: "1600x1560"; picture: "events/house"; takesTouches: false }
		Node {
			place: "bottom"
			sizeDelta: "1000x1560"

			Grid {
				objectName: "gifts"
				place: "top left"
				anchoredPosition: "134,-410"
				sizeDelta: "732x0"
				columns: 3
				cellSize: "208x236"
				spacing: 54
				Template { id: gift; objectName: "gift"; House_Window { objectName: "gift" } }
			}
			House_Door { id: lastGift; objectName: "lastGift"; place: "top left"; anchoredPosition: "352,-1068" }
		}
	}
	Image { place: "bottom stretch"; sizeDelta: "0x300"; gradient: Style.nightfall; takesTouches: false }
	Column {
		place: "bottom"
		anchoredPosition: "0,72"
		align: "top"

		Row {
			id: countdown
			objectName: "waiting"
			sizeDelta: "0x132"
			align: "center"
			spacing: 18
			Label { text: "#advent_next_reward"; wraps: false; fontSize: 38; color: Style.moon }
			Timer_Label { objectName: "countdown"; color: Style.paleGold }
		}
		Button { objectName: "receiveButton"; sizeDelta: "872x132"; text: "#claim"; onClicked: call("Receive") }
	}
	Icon_Button {
		objectName: "closeButton"
		isNight: true
		place: "top " + Style.end
		margin: Style.edge
		icon: "close"
		onClicked: call("Close")
	}
}
