import QtQuick
import Game

// A book for a day: paid for, or opened with a day key if the player has one.
Window_Offer {
	id: window
	classes: ["Window_UI_Book_DayPass"]
	closeOperation: "Close"
	title: "#book_day_title"
	scene: "events/afternoon"

	// What the day is worth, struck through after the words "instead of".
	component Worth: Row {
		property alias text: worth.text
		property alias textName: worth.objectName

		active: worth.text !== ""
		align: "center"
		spacing: 12
		Label { text: "#book_day_worth"; wraps: false; fontSize: 30; color: Style.faintMoon }
		Text {
			id: worth
			fontSize: 34
			color: Style.faintMoon
			Image {
				anchorMin: "0,0.5"
				anchorMax: "1,0.5"
				sizeDelta: "8x3"
				color: Style.faintMoon
				takesTouches: false
			}
		}
	}

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		cover.book = "splash/waltz"
		nothing.active = false
		have.active = true
		total.text = words("Day keys: 4", "مفاتيح ليوم واحد: 4")
		havePrice.text = "$0.99"
		haveWorth.text = "$7"
		item.copy({DayPassItem: {time: "05:12:44"}})
		description.text = words("A whole day in which its chapters cost no key.", "يوم كامل لا تكلّف فيه فصوله أي مفتاح.")
		act.price = "$0.99"
	}

	subject: [
		Book_Cover { id: cover; anchoredPosition: "0,-776"; sizeDelta: "420x560"; rotation: -2 },
		Image {
			anchoredPosition: "190,-960"
			sizeDelta: "210x210"
			rotation: -10
			picture: "rewards/day_key"
			shadowColor: Style.deepShadow
			shadowBlur: 30
			takesTouches: false
		}
	]
	Column {
		id: nothing
		objectName: "DayPassNothingPanel"
		align: "top"
		spacing: 24
		Body { sizeDelta: "840x0"; align: "center"; text: "#PV_DPS_UST_S_D"; fontSize: 40; color: Style.moon }
		Worth { textName: "DiscountText" }
		Space {}
		Price_Button {
			objectName: "payButton"
			sizeDelta: "872x132"
			onClicked: call("OnPayDayPassClick")
		}
	}
	Column {
		id: have
		objectName: "HaveDayPassPanel"
		active: false
		align: "top"
		spacing: 20

		Text { id: total; objectName: "TotalDayPassText"; bold: true; fontSize: 34; color: Style.paleGold }
		Day_Key_Row {
			id: buyWay
			objectName: "buyWay"
			reward: "day_pass"
			text: "#book_day_buy"
			isChosen: true
			selectName: "HaveBookSelect"
			onClicked: call("SetSelectInfo")

			Worth { id: haveWorth; textName: "HaveDiscountText" }
			Text { id: havePrice; objectName: "HavePriceText"; bold: true; fontSize: 42; color: Style.moon }
		}
		Column {
			objectName: "DayPassItemTransform"
			spacing: 16
			Template {
				id: item
				objectName: "DayPassItem"
				Day_Key_Row {
					objectName: "DayPassItem"
					classes: ["DayPassItem"]
					buttonId: "dayKey"
					isTemplate: true
					text: "#book_day_key"
					selectName: "HaveDayPassSelect"
					timerName: "timer"
				}
			}
		}
		Body { id: description; objectName: "DescriptionText"; sizeDelta: "840x0"; align: "center"; color: Style.moon }
		Space {}
		Price_Button {
			id: act
			objectName: "actButton"
			sizeDelta: "872x132"
			onClicked: call("OnPayAndActiveClick")
		}
	}
}
