import QtQuick
import Game

// The player has missed a day of the calendar, and can get it back for watching an advert.
Window_Offer {
	id: window

	property alias season: template.text

	classes: ["Window_Calendar_Promo_Missed"]
	closeOperation: "Close"
	scene: "events/" + season.toLowerCase()
	title: "#calendar_missed_title"
	message: "#calendar_missed_message"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		season = "Autumn"
		available.text = words("Today’s film is waiting.", "فيلم اليوم ما زال بانتظارك.")
		confirm.text = words("Bring one back", "أعيدي واحدًا")
	}

	subject: Season_Air { season: window.season }
	Text { id: template; objectName: "template"; active: false; text: "Spring" }
	Caption { id: available; objectName: "availableText"; sizeDelta: "840x0"; align: "center"; color: Style.paleGold }
	Space { sizeDelta: "0x4" }
	Button {
		id: confirm
		objectName: "confirm"
		captionName: "confirmText"
		sizeDelta: "872x132"
		onClicked: call("OnConfirm")
	}
}
