import QtQuick
import Game

// Asks before the first advert whether the advertisers may identify the player.
Window_Question {
	classes: ["Popup_UI_Ads_Tracking"]
	person: "shop/magpie_person"
	title: "#tracking_title"
	message: "#tracking_message"
	isModal: true
	yes: "#tracking_yes"
	no: "#tracking_no"
	yesOperation: "OnAcceptPressed"
	noOperation: "OnRejectPressed"
}
