import QtQuick
import Game

// Marks a cover whose book can use a coupon, or already does.
Pressable {
	id: tag

	// The width of the coupon.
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
