import QtQuick
import Game

// Announces the calendar of a new month.
Window_Offer {
	id: window

	property alias season: template.text

	classes: ["Window_Calendar_Promo"]
	backOperation: "OnConfirm"
	title: month.text
	scene: "events/" + season.toLowerCase()
	message: "#calendar_promo_message"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		season = "Summer"
		month.text = words("July", "يوليو")
	}

	subject: Season_Air { season: window.season }
	Text { id: template; objectName: "template"; active: false; text: "Spring" }
	Text { id: month; objectName: "month"; active: false }
	Space {}
	Button { objectName: "confirm"; sizeDelta: "872x132"; text: "#calendar_promo_button"; onClicked: call("OnConfirm") }
}
