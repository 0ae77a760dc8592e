import Game

// On a cover: the coupon that could be used here, or is.
Pressable {
	classes: ["Tag_Sale_Book_Price_Cover"]
	buttonId: "coupon"
	isTemplate: true
	active: false
	sizeDelta: "150x81"
	color: "transparent"
	onClicked: call("OnClick")

	function sample() { coupon.discount = "−30%" }

	Coupon { id: coupon; objectName: "coupon"; size: 150 }
}
