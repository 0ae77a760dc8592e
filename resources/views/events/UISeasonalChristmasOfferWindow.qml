import QtQuick
import Game

// Christmas: Noel stands in the snow with everything he could carry.
Seasonal_Offer {
	scene: "events/christmas"
	title: "#christmas_offer_title"
	message: "#christmas_offer_message"
	subject: [
		Image {
			objectName: "santa"
			place: "top"
			anchoredPosition: "0,-166"
			sizeDelta: "1200x864"
			picture: "events/noel"
			fadeOut: "770,860"
			takesTouches: false
		},
		Season_Air {}
	]
}
