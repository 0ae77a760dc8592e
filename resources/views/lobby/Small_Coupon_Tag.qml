import QtQuick
import Game

// The same as Tag_Sale_Book_Price_Cover, for a cover that is too small for a coupon.
Pressable {
	id: tag

	property alias text: discount.text

	component Ground: Image { place: "fill"; radius: 15; takesTouches: false }

	classes: ["Tag_Sale_Book_Price_Cover"]
	buttonId: "coupon"
	isTemplate: true
	active: false
	sizeDelta: Qt.size(discount.width + 18, 30)
	color: "transparent"
	onClicked: call("OnClick")

	Node {
		objectName: "coupon"
		classes: ["Icon_UI_Sale_Book_Price_Coupon"]
		place: "fill"

		Ground { gradient: Style.gilt }
		Ground { id: halloween; objectName: "halloween"; active: false; gradient: Style.halloween }
		Ground { id: activated; objectName: "activated"; active: false; gradient: Style.coupon }
		// It is the player's, or it would not be here.
		Node { objectName: "bought" }
		Text {
			id: discount
			objectName: "discount"
			wraps: false
			bold: true
			fontSize: Style.smallest
			color: activated.active || halloween.active ? Style.moon : Style.giltInk
		}
	}
}
