import QtQuick
import Game

// The long-term offer in the shop's carousel: first for sale, then with the diamonds of the day.
Offer_Card {
	id: card

	classes: ["Item_Long_Term_Offer_Shop"]
	picture: "offers/tree"
	title: "#tree_title"
	hasPrice: notBought.active
	hasRewards: false

	function sample() {
		now.amount = "120"
		daily.amount = "15"
		price = "$9.99"
		remark = Style.forward > 0 ? "Days: 14" : "الأيام: 14"
		discount = Style.forward > 0 ? "up to\n300%" : "حتى\n300%"
	}

	Row {
		id: notBought
		objectName: "notBoughtUi"
		align: "center"
		spacing: 14
		Prize { id: now; objectName: "rewardAmount" }
		Icon { name: "plus"; sizeDelta: "34x34"; color: Style.paleGold }
		Prize { id: daily; objectName: "dailyRewardAmount" }
		Label { text: "#tree_a_day"; wraps: false; fontSize: 30; color: Style.faintMoon }
	}
	Column {
		objectName: "boughtUi"
		active: false
		align: Style.start
		spacing: 18
		Prize { objectName: "dailyRewardBoughtAmount" }
		Button {
			objectName: "collectButton"
			sizeDelta: "440x100"
			text: "#tree_pick"
			onClicked: call("OnCollectPressed")
		}
	}
	data: Icon_Button {
		objectName: "openButton"
		isNight: true
		place: "bottom " + Style.end
		margin: 22
		sizeDelta: "72x72"
		icon: "info"
	}
}
