import QtQuick
import Game

// Before the first film: may its makers know that it was this player who saw it?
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
