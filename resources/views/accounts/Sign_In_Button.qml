import QtQuick
import Game

// Signs the player in with one kind of account.
Button {
	id: button

	// The account's number in code: 1 for Google, 3 for Facebook, 5 for Apple.
	property int socialNetworkType
	// A drawing in resources/pictures/accounts.
	property string network

	classes: ["Button_Social_Network"]
	objectName: "socialNetworkButtons"
	buttonId: network || "account"
	kind: "secondary"
	sizeDelta: "872x116"
	room: 60
	onClicked: call("OnSocialNetworkPressed", socialNetworkType)

	Image {
		place: Style.start
		margin: 18
		sizeDelta: "80x80"
		picture: button.network && "accounts/" + button.network
		takesTouches: false
	}
}
