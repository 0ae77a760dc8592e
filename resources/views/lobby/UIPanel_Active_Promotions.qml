import QtQuick
import Game

// The icons of current offers and events, in columns at the edges of the lobby.
Node {
	// The distance that moves an icon off the screen.
	property real outside: 220 * Style.forward

	classes: ["Panel_Active_Promotions"]
	place: "fill"

	function sample() {
		const icons = [
			{picture: "offers/pig_content", tag: "2"}, {picture: "offers/evening_bag", time: "21:14:09"},
			{picture: "offers/letter", time: "47:12:30"}, {picture: "events/window_lit", hasNews: true},
			{picture: "offers/cat", time: "00:42:18"}, {picture: "events/fortune", hasNews: true},
			{picture: "events/pumpkin_neutral", time: "11:59:30"}]
		icons.forEach((values, i) => {
			values.anchoredPosition = i < 4 ? Qt.point(0, -213 * i) : Qt.point((216 - width) * Style.forward, -210 - 213 * (i - 4))
			icon.copy({promotion: values})
		})
	}

	Node {
		objectName: "list"
		place: "top " + Style.end
		anchoredPosition: Qt.point(-20 * Style.forward, -214)

		Template {
			id: icon
			objectName: "icon"
			Promotion_Icon {
				objectName: "promotion"
				buttonId: "promotion"
				isTemplate: true
				place: "top " + Style.end
			}
		}
	}
	// The start of a second column at the other edge, for icons that don't fit into the first. It is below the labels
	// of the story.
	Node {
		objectName: "otherEdge"
		place: "top " + Style.start
		anchoredPosition: Qt.point(176 * Style.forward, -316)
	}
}
