import Game

// On a cover: the coupon that could be used here, or is.
Pressable {
	buttonId: "coupon"
	isTemplate: true
	sizeDelta: "150x81"
	color: "transparent"
	onClicked: call("OnClick")

	function sample() { coupon.discount = "−40%" }

	Halloween_Coupon { id: coupon; objectName: "coupon"; size: 150 }
}
