import QtQuick
import Game

// The hostess of the game, from head to foot. Her clothes lie on her as they were drawn (content/people/welcome).
Node {
	id: mascot

	component Clothes: Image {
		property string item
		readonly property string preview: "hostess/" + item + "_icon"

		classes: ["Item_Soft_Start_Mascot_Dressup"]
		active: false
		picture: "hostess/" + item
		takesTouches: false
		// Clothes fade out lower than the body, which would otherwise shine through them.
		fadeOut: mascot.foot ? Qt.point(mascot.foot - 76 - y, mascot.foot - y) : "0,0"
	}
	component Shirt: Clothes { place: "top left"; anchoredPosition: "10,-380"; sizeDelta: "570x680" }
	component Pants: Clothes { place: "top left"; anchoredPosition: "120,-780"; sizeDelta: "460x1470" }

	// Her places close to the player and further away.
	property Node closePlace
	property Node farPlace
	// The height at which she fades out, measured from her head, or 0 to show all of her.
	property real foot: 0

	classes: ["Mascot_UI_Soft_Start"]
	sizeDelta: "600x2250"

	Image {
		place: "fill"
		picture: "hostess/bare"
		takesTouches: false
		fadeOut: mascot.foot ? Qt.point(mascot.foot - 110, mascot.foot - 34) : "0,0"
	}
	Pants { objectName: "defaultOutfitPants"; classes: []; active: true; item: "plain_pants" }
	Pants { objectName: "pants"; item: "jeans" }
	Pants { objectName: "pants"; item: "black_pants" }
	Shirt { objectName: "defaultOutfitShirt"; classes: []; active: true; item: "plain_shirt" }
	Shirt { objectName: "shirts"; item: "polo" }
	Shirt { objectName: "shirts"; item: "black_shirt" }
}
