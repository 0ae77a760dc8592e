import QtQuick
import Game

// The bar at the foot of the lobby.
Node {
	classes: ["Bar_Navigation"]
	place: "fill"


	Image {
		objectName: "background"
		place: "bottom stretch"
		sizeDelta: "0x190"
		color: "white"
		takesTouches: true

		Grid {
			objectName: "tabs"
			place: "top stretch"
			sizeDelta: "0x190"
			columns: 5
			cellSize: "0x190"

			Navigation_Tab {
				objectName: "booksTab"
				light: "booksLight"
				text: "#navigation_books"
				onClicked: call("OnBooksTabClicked")
			}
			Navigation_Tab {
				objectName: "bookShelfTab"
				light: "bookShelfLight"
				text: "#navigation_shelf"
				onClicked: call("OnBookShelfClicked")
			}
			Navigation_Tab {
				objectName: "shopTab"
				light: "shopLight"
				text: "#navigation_shop"
				onClicked: call("OnShopClicked")

				Node {
					objectName: "firstPurchaseAndSalesTag"
					place: "top"

					Text { objectName: "firstPurchaseAndSalesTagDiscount" }
				}
			}
			Navigation_Tab {
				objectName: "rewardsTab"
				light: "rewardsLight"
				text: "#navigation_rewards"
				onClicked: call("OnTaskTabClicked")

				Node {
					objectName: "rewardNotification"
					active: false
					classes: ["Animation_Navigation_Notification"]

					Image { objectName: "halo" }
				}
			}
			Navigation_Tab {
				objectName: "settingsTab"
				light: "settingsLight"
				text: "#navigation_settings"
				onClicked: call("OnSettingsTabClicked")

				Node {
					objectName: "mailNotification"
					active: false
					classes: ["Animation_Navigation_Notification"]

					Image { objectName: "halo" }
					Text { objectName: "mailCountText" }
				}
				Node {
					objectName: "leaderboardNotification"
					active: false
					classes: ["Animation_Navigation_Notification"]

					Image { objectName: "halo" }
				}
			}
		}
	}
}
