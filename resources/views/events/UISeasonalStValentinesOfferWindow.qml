import Game

// Valentine's Day: somebody has finished his letter at last.
Seasonal_Offer {
	scene: "events/valentine"
	title: "#valentines_offer_title"
	message: "#valentines_offer_message"
}
