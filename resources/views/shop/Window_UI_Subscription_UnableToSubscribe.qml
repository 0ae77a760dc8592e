import QtQuick
import Game

// The store doesn't sell memberships at the moment.
Window_Question {
	classes: ["Window_UI_Subscription_UnableToSubscribe"]
	person: "shop/magpie_bow"
	title: "#member_unable_title"
	message: "#member_unable_message"
	closeOperation: "Close"
	yes: "#member_unable_page"
	no: "#button_ok"
	yesOperation: "OnFanPagePressed"
}
