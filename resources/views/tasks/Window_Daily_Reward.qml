import QtQuick
import Game

// Diamonds for each of seven visits. The moon grows with each visit until it is full.
Window_Offer {
	id: window

	// The number of the visit, written by the class.
	property alias night: night.text

	classes: ["Window_Daily_Reward"]
	closeOperation: "Close"
	scene: "events/evening"
	message: "#daily_reward_moon"

	function sample() {
		window.night = "4"
		caption.text = Style.forward > 0 ? "<size=44>Night 4</size>\n12 diamonds" : "<size=44>الليلة 4</size>\nالماس: 12"
		const amounts = [3, 5, 7, 12, 15, 20, 60]
		const nights = [one, two, three, four, five, six, seven]
		nights.forEach((night, i) => {
			night.amount = String(amounts[i])
			night.isTaken = i < 3
			night.isCurrent = i === 3
		})
	}

	subject: [
		Image {
			anchoredPosition: "0,-520"
			sizeDelta: "900x900"
			picture: "events/moon_" + night.text
			takesTouches: false
		},
		Text { id: night; objectName: "night"; active: false; text: "1" }
	]
	Label {
		id: caption
		objectName: "textCaption"
		sizeDelta: "1000x0"
		font: "title"
		bold: true
		align: "center"
		fontSize: 64
		gradient: Style.giltLetters
	}
	Row {
		Night_Moon { id: one; number: 1 }
		Night_Moon { id: two; number: 2 }
		Night_Moon { id: three; number: 3 }
		Night_Moon { id: four; number: 4 }
		Night_Moon { id: five; number: 5 }
		Night_Moon { id: six; number: 6 }
		Night_Moon { id: seven; number: 7 }
	}
	Button { objectName: "claimButton"; sizeDelta: "872x132"; text: "#claim"; onClicked: call("Claim") }
	// Shown until the next visit counts.
	Image {
		objectName: "waiting"
		active: false
		sizeDelta: "872x132"
		radius: 66
		color: Style.glass
		outlineWidth: 3
		outlineColor: Style.hairline
		takesTouches: false

		Timer_Label { objectName: "claimTimer"; place: "center"; color: Style.moon }
	}
}
