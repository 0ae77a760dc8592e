import QtQuick
import Game

// The membership as a card in the shop.
Offer_Card {
	id: card

	classes: ["Widget_UI_Subscription"]
	picture: "shop/opera_glasses"
	title: "#member_title"
	remark: "#member_shop_remark"
	hasPrice: false

	function sample() {
		month.text = Style.forward > 0 ? "$12.99 a month" : "$12.99 في الشهر"
		week.text = Style.forward > 0 ? "or $4.99 a week" : "أو $4.99 في الأسبوع"
	}

	Button {
		id: month
		objectName: "openButton"
		kind: "gold"
		captionName: "monthPrice"
		sizeDelta: "460x104"
	}
	Text { id: week; objectName: "weekPrice"; fontSize: 30; color: Style.faintMoon }
}
