import QtQuick
import Game

// The day's rewarded adverts, as a row of the shop.
List_Row {
	id: row

	function sample() { counter.text = "2/5" }

	objectName: "viewAdsPanel"
	classes: ["ShopAdsViewPanelV2"]
	isNight: true
	sizeDelta: "1000x150"
	icon: "film"
	text: "#shop_film"
	remark: "#shop_film_remark"
	onClicked: call("OnWatchAdsPressed")

	Image {
		objectName: "subscriptionIcon"
		active: false
		sizeDelta: "60x60"
		picture: "rewards/member"
		takesTouches: false
	}
	Text { id: counter; objectName: "viewCounter"; wraps: false; fontSize: Style.caption; color: Style.faintMoon }
	Text {
		objectName: "timer"
		active: waiting.active
		wraps: false
		bold: true
		fontSize: Style.caption
		color: Style.paleGold
	}
	Node { id: waiting; objectName: "waiting"; active: false; sizeDelta: "0x0" }
	Node {
		objectName: "watch"
		sizeDelta: "230x88"
		Button { objectName: "shop_watch"; sizeDelta: "230x88"; text: "#shop_watch"; fontSize: 34; onClicked: call("OnWatchAdsPressed") }
	}
}
