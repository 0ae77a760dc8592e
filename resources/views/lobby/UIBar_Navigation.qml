import QtQuick
import Game

// The bar at the foot of the lobby.
Node {
	classes: ["Bar_Navigation"]
	place: "fill"

	function sample() {
		books.isCurrent = true
		rewards.active = true
		mails.active = true
		mails.text = "3"
		discount.text = "+50%"
	}

	Image {
		objectName: "background"
		place: "bottom stretch"
		sizeDelta: "0x180"
		gradient: [Style.dusk, Style.night]
		shadowColor: Style.shadow
		shadowBlur: Style.shadowBlur
		takesTouches: true

		Image {
			place: "top stretch"
			sizeDelta: "0x3"
			color: Style.gold
		}
		Grid {
			objectName: "tabs"
			forward: Style.forward
			place: "top stretch"
			sizeDelta: "0x180"
			columns: 5
			cellSize: "0x180"

			Navigation_Tab {
				id: books
				objectName: "booksTab"
				light: "booksLight"
				icon: "home"
				text: "#navigation_books"
				onClicked: call("OnBooksTabClicked")

				Notification_Badge {
					objectName: "leaderboardNotification"
					active: false
					anchoredPosition: "40,52"
				}
			}
			Navigation_Tab {
				objectName: "bookShelfTab"
				light: "bookShelfLight"
				icon: "book"
				text: "#navigation_shelf"
				onClicked: call("OnBookShelfClicked")
			}
			Navigation_Tab {
				objectName: "shopTab"
				light: "shopLight"
				icon: "basket"
				text: "#navigation_shop"
				onClicked: call("OnShopClicked")

				Badge {
					id: discount
					objectName: "firstPurchaseAndSalesTag"
					place: "center"
					anchoredPosition: "62,78"
				}
			}
			Navigation_Tab {
				objectName: "rewardsTab"
				light: "rewardsLight"
				icon: "gift"
				text: "#navigation_rewards"
				onClicked: call("OnTaskTabClicked")

				Notification_Badge {
					id: rewards
					objectName: "rewardNotification"
					active: false
					anchoredPosition: "40,52"
				}
			}
			Navigation_Tab {
				objectName: "settingsTab"
				light: "settingsLight"
				icon: "person"
				text: "#navigation_settings"
				onClicked: call("OnSettingsTabClicked")

				Notification_Badge {
					id: mails
					objectName: "mailNotification"
					active: false
					anchoredPosition: "44,52"
				}
			}
		}
	}
}
