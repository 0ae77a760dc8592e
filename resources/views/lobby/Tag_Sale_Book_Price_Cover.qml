import QtQuick
import Game

// On a cover: the coupon that could be used here, or is.
Pressable {
	id: tag

	// Its width.
	property real size: 150

	classes: ["Tag_Sale_Book_Price_Cover"]
	buttonId: "coupon"
	isTemplate: true
	active: false
	sizeDelta: Qt.size(size, size * 0.54)
	color: "transparent"
	onClicked: call("OnClick")

	function sample() { coupon.discount = "−30%" }

	Coupon { id: coupon; objectName: "coupon"; size: tag.size }
}
