import QtQuick
import Game

// The wheel of fortune in the carousel of the shop.
Offer_Card {
	classes: ["Widget_UI_Wheel"]
	picture: "events/wheel"
	title: "#shop_wheel"
	remark: "#shop_wheel_remark"
	hasPrice: false

	function sample() {}

	Button { objectName: "openButton"; sizeDelta: "440x104"; text: "#shop_wheel_spin" }
}
