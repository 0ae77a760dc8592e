import QtQuick
import Game

// Tag_Sale_Book_Price_Cover for a cover that is too small for a picture of the coupon.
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
		// Empty, without a seal: only a coupon that the player has bought is shown here.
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
