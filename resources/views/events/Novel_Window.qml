import QtQuick
import Game

// The common part of the windows between two novels of the festival: its texts, one picture, and the time left.
Window_Offer {
	id: window

	default property alias thing: middle.data
	// The boat at the pier, with the new novel's cover.
	property alias boat: boat

	classes: ["Novel_Festival_Scene"]
	closeOperation: "Close"
	title: "#novel_info_header"
	message: "#novel_info_description"
	scene: "events/festival"

	// For screenshots.
	function show() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		time = words("1d 14h 9m", "1ي 14س 9د")
		boat.book = "splash/waltz"
	}

	subject: Paper_Boat { id: boat; anchoredPosition: "0,-1000"; scale: 1.12; rotation: -2 }
	Glare { objectName: "buttonAnimation"; parent: window.buyButton }
	Column { id: middle; align: "top"; spacing: 28 }
}
