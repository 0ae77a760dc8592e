import QtQuick
import Game

// Stands in for the phone's store: asks whether to buy.
Stand_In {
	thing: "creatures/cat_shop"
	remark: "#sandbox_store"
	classes: ["Store_Page"]

	function sample() {
		product.text = "Diamonds ×120, Flowers ×40"
		price.price = "$4.99"
	}

	Title { sizeDelta: "760x0"; text: "#sandbox_buy_title" }
	Caption { id: product; objectName: "product"; sizeDelta: "800x0"; align: "center" }
	Price_Button { id: price; objectName: "buy"; sizeDelta: "872x124"; onClicked: call("OnBuyPressed") }
	Button {
		objectName: "cancel"
		kind: "quiet"
		sizeDelta: "872x76"
		text: "#sandbox_leave"
		onClicked: call("OnCancelPressed")
	}
	Button {
		objectName: "decline"
		kind: "quiet"
		sizeDelta: "560x60"
		fontSize: 30
		text: "#sandbox_decline"
		onClicked: call("OnDeclinePressed")
	}
}
