import QtQuick
import Game

// The shop. A magpie keeps it, and for once he sells. On its first page everything has its price, on its second stands
// what is on at present.
Node {
	id: shop
	place: "fill"

	property real topBgHeight: 96

	function sample() { show(false) }
	// For pictures, with its first or its second page.
	function show(isSecond) {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		eventToggle.checked = events.active = isSecond
		goodsToggle.checked = goods.active = !isSecond
		diamonds15.fill("15", "$1.99", "+8")
		diamonds55.fill("55", "$4.99", "+20")
		diamonds120.fill("120", "$9.99", "+40")
		diamonds340.fill("340", "$24.99", "+100")
		diamonds750.fill("750", "$49.99", "+200")
		diamonds1600.fill("1600", "$99.99", "+400")
		keys5.fill("5", "$1.99")
		keys30.fill("30", "$9.99")
		keys155.fill("155", "$39.99")
		flowers100.fill("100", "$4.99")
		flowers500.fill("500", "$19.99")
		flowers1500.fill("1500", "$49.99")
		starter.prizes = [["diamond", "100"], ["key", "3"]]
		starter.price = "$1.99"
		starter.oldPrice = "$4.99"
		starter.discount = "−60%"
		starter.time = "21:14:09"
		starter.active = true
		vip.isNew = piggy.isNew = true
		indulgence.time = words("5 d", "5 أيام")
		remaining.text = "2/5"
		keys.hasPromotion = true
		keys.promotionText = words("150% of the keys", "150% من المفاتيح")
		keys.promotionTime = words("2 d 06 h", "2 ي 06 س")
		shopDiscount.time = "08:20:14"
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
	Node {
		objectName: "closableContent"
		place: "fill"

		Scroll_View {
			id: goods
			objectName: "goodsScrollRect"
			place: "fill"

			Column {
				objectName: "content"
				place: "top stretch"
				padding: [0, 0, 0, 260]
				align: "top"
				spacing: 64

				Node {
					sizeDelta: Qt.size(shop.width, shop.width * 0.79 + 40)

					Art {
						place: "top"
						sizeDelta: Qt.size(shop.width, shop.width * 0.75)
						picture: "shop/counter"
						ratio: 1120 / 1440
						middle: 1
						nightfall: 0.28
						dimming: 0
						subject: Figure {
							anchoredPosition: Qt.point(0.079 * shop.width, -0.142 * shop.width)
							sizeDelta: Qt.size(0.459 * shop.width, 0.631 * shop.width)
							figure: "shop/magpie_person"
							animation: "idle"
						}
					}
					Column {
						place: "bottom"
						align: "top"
						spacing: 4
						Display { sizeDelta: "1000x0"; text: "#shop_title"; fontSize: 84 }
						Body {
							sizeDelta: "1000x0"
							align: "center"
							text: "#shop_motto"
							fontSize: 34
							color: Style.moon
						}
					}
				}
				Node {
					objectName: "offersCarouselRoot"
					active: false
					sizeDelta: "1000x530"
					Carousel { objectName: "offersCarousel"; place: "fill"; sizeDelta: "0x0" }
				}
				Offer_Card {
					id: starter
					objectName: "CardStarterPackPromo"
					active: false
					picture: "offers/evening_bag"
					title: "#starter_pack_title"
				}
				Offer_Card {
					objectName: "CardThreeDayStarterPackPromo"
					active: false
					picture: "offers/carpet_bag"
					title: "#three_day_pack_title"
				}
				Offer_Card {
					objectName: "CardSevenDayStarterPackPromo"
					active: false
					picture: "offers/trunk"
					title: "#seven_day_pack_title"
				}
				Offer_Card {
					objectName: "luckyOfferCard"
					active: false
					picture: "offers/cat"
					title: "#lucky_offer_title"
				}
				Node { objectName: "themePackShopItemListTransform"; active: false; sizeDelta: "1000x460" }
				Shop_Section {
					id: diamonds
					shopItemType: 1
					text: "#currency_diamonds"
					remark: "#shop_diamonds_remark"
					promotionName: "salesPromotionShopDiamondsItem"

					Grid {
						columns: 3
						cellSize: "322x410"
						spacing: 17
						rowSpacing: 30

						Pack_Card {
							id: diamonds15
							bundleId: "com.orvane.quillmere.15_diamonds"
							picture: "shop/diamonds_1"
						}
						Pack_Card {
							id: diamonds55
							bundleId: "com.orvane.quillmere.55_diamonds"
							picture: "shop/diamonds_2"
						}
						Pack_Card {
							id: diamonds120
							bundleId: "com.orvane.quillmere.120_zuanshi"
							picture: "shop/diamonds_3"
						}
						Pack_Card {
							id: diamonds340
							bundleId: "com.orvane.quillmere.340_diamonds"
							picture: "shop/diamonds_4"
						}
						Pack_Card {
							id: diamonds750
							bundleId: "com.orvane.quillmere.750_diamonds"
							picture: "shop/diamonds_5"
						}
						Pack_Card {
							id: diamonds1600
							bundleId: "com.orvane.quillmere.1600_zuanshi"
							picture: "shop/diamonds_6"
						}
					}
				}
				Shop_Section {
					id: keys
					shopItemType: 2
					text: "#currency_keys"
					remark: "#shop_keys_remark"
					promotionName: "salesPromotionShopKeysItem"

					Grid {
						columns: 3
						cellSize: "322x410"
						spacing: 17

						Pack_Card {
							id: keys5
							bundleId: "com.orvane.quillmere.5_keys"
							currency: "key"
							picture: "shop/keys_1"
						}
						Pack_Card {
							id: keys30
							bundleId: "com.orvane.quillmere.30_keys"
							currency: "key"
							picture: "shop/keys_2"
						}
						Pack_Card {
							id: keys155
							bundleId: "com.orvane.quillmere.155_keys"
							currency: "key"
							picture: "shop/keys_3"
						}
					}
				}
				Shop_Section {
					shopItemType: 8
					text: "#currency_flowers"
					remark: "#shop_flowers_remark"

					Grid {
						columns: 3
						cellSize: "322x410"
						spacing: 17

						Pack_Card {
							id: flowers100
							bundleId: "com.orvane.quillmere.100_flowers"
							currency: "flower"
							picture: "shop/flowers_1"
						}
						Pack_Card {
							id: flowers500
							bundleId: "com.orvane.quillmere.500_flowers"
							currency: "flower"
							picture: "shop/flowers_2"
						}
						Pack_Card {
							id: flowers1500
							bundleId: "com.orvane.quillmere.1500_flowers"
							currency: "flower"
							picture: "shop/flowers_3"
						}
					}
				}
				Column { objectName: "bottomOffersRoot"; sizeDelta: "1000x0"; spacing: 34 }
				// What it costs nothing to have.
				Shop_Section {
					shopItemType: 7
					text: "#shop_free"

					Column {
						sizeDelta: "1000x0"

						List_Row {
							objectName: "viewAdsPanel"
							isNight: true
							isFirst: true
							sizeDelta: "1000x150"
							icon: "film"
							text: "#shop_film"
							remark: "#shop_film_remark"
							onClicked: call("OnWatchAdsPressed")

							Image {
								objectName: "_subscriptionIcon"
								active: false
								sizeDelta: "60x60"
								picture: "rewards/member"
								takesTouches: false
							}
							Text {
								id: remaining
								objectName: "_viewCounter"
								fontSize: Style.caption
								color: Style.faintMoon
							}
							Timer_Label { objectName: "_timerParent"; active: false; color: Style.paleGold }
							Node {
								objectName: "_watchParent"
								sizeDelta: "230x88"
								Button {
									objectName: "_watchButton"
									sizeDelta: "230x88"
									text: "#shop_watch"
									fontSize: 34
									onClicked: call("OnWatchAdsPressed")
								}
							}
						}
						List_Row {
							objectName: "dailyRewardCard_Achievement"
							isNight: true
							sizeDelta: "1000x150"
							icon: "gift"
							text: "#shop_daily_gift"
							remark: "#shop_daily_gift_remark"
							onClicked: call("OnClaimDailyRewardsPressed")

							Button {
								objectName: "claimButton"
								sizeDelta: "230x88"
								fontSize: 34
								text: "#claim"
								onClicked: call("OnClaimDailyRewardsPressed")
							}
						}
						List_Row {
							objectName: "halvettaPromoShopPanel"
							isNight: true
							sizeDelta: "1000x150"
							icon: "book"
							text: "#sister_title"
							remark: "#sister_shop_remark"
							onClicked: call("OnButtonClick")

							Icon {
								name: Style.forward > 0 ? "next" : "back"
								sizeDelta: "44x44"
								color: Style.paleGold
							}
						}
						Pressable {
							objectName: "offerwallButton"
							active: false
							sizeDelta: "1000x150"
							color: "transparent"
							onClicked: call("OnOfferwallButtonPressed")

							Node { objectName: "offerwallDefaultUI"; place: "fill" }
							Node {
								objectName: "offerwallPromoUI"
								place: "fill"
								Text {
									objectName: "offerwallMultiplierText"
									place: Style.start
									fontSize: 44
									color: Style.moon
								}
								Text {
									objectName: "offerwallPromoTimer"
									place: Style.end
									fontSize: 32
									color: Style.paleGold
								}
							}
						}
					}
				}
				Column {
					align: "top"
					spacing: 30
					Divider {}
					Body { sizeDelta: "820x0"; align: "center"; text: "#shop_foot"; color: Style.faintMoon }
				}
			}
		}
		Scroll_View {
			id: events
			objectName: "eventScrollRect"
			active: false
			place: "fill"

			Column {
				place: "top stretch"
				padding: [0, 250, 0, 260]
				align: "top"
				spacing: 34

				Display { sizeDelta: "1000x0"; text: "#shop_events_title"; fontSize: 72 }
				Offer_Card {
					objectName: "CardThreeDayStarterPackPromoActivity"
					active: false
					picture: "offers/carpet_bag"
					title: "#three_day_pack_title"
				}
				Offer_Card {
					objectName: "CardSevenDayStarterPackPromoActivity"
					active: false
					picture: "offers/trunk"
					title: "#seven_day_pack_title"
				}
				Grid {
					columns: 2
					cellSize: "490x430"
					spacing: 20
					rowSpacing: 26

					Shop_Entry {
						id: vip
						objectName: "vipGift"
						newName: "vipGiftNew"
						picture: "shop/opera_glasses"
						text: "#member_title"
						operation: "OpenVip"
					}
					Shop_Entry {
						id: piggy
						objectName: "piggyBankGift"
						newName: "piggyBankGiftNew"
						picture: "offers/pig_content"
						text: "#pig_title"
						operation: "OnPiggyBankButtonPressed"
					}
					Shop_Entry {
						id: indulgence
						objectName: "indulgenceGift"
						newName: "indulgenceGiftNew"
						timerName: "indulgenceGiftTimerTxt"
						picture: "offers/book"
						text: "#progress_offer_title"
						operation: "OpenIndulgence"
					}
					Shop_Entry {
						id: shopDiscount
						objectName: "shopDiscountGift"
						newName: "shopDiscountGiftNew"
						picture: "offers/cloche"
						text: "#special_offer_title"
						operation: "OpenShopDiscountGift"
					}
					Shop_Entry {
						objectName: "everyDayGift"
						newName: "everyDayGiftNew"
						picture: "shop/gift"
						text: "#shop_daily_gift"
						operation: "OpenDailyReward"
						Badge { objectName: "everyDayGiftRedPoint"; active: false; anchoredPosition: "6,6" }
					}
					Shop_Entry {
						objectName: "aDGift"
						newName: "aDGiftNew"
						picture: "shop/theatre"
						text: "#shop_film"
						operation: "OpenFreeAd"
					}
					Shop_Entry {
						objectName: "calendarRewards"
						newName: "signInGiftListNew"
						picture: "shop/calendar"
						text: "#shop_calendar"
						operation: "OpenCalendarRewards"
					}
					Shop_Entry {
						objectName: "weeklyCalendar"
						newName: "sevenDayGiftNew"
						picture: "events/window_lit"
						text: "#weekly_title"
						operation: "OpenWeeklyCalendarWindow"
					}
					Shop_Entry {
						objectName: "bindAccountGift"
						newName: "bindAccountGiftNew"
						picture: "shop/locket"
						text: "#shop_keep"
						operation: "OpenSaveProgressPanel"
					}
				}
				Column { objectName: "themePackItemListTransform"; active: false; sizeDelta: "1000x0"; spacing: 34 }
			}
		}
		Top_Veil { objectName: "topOverlap"; active: false; anchoredPosition: "0,80" }
		Toggle_Group { id: pages }
		Tab_Bar {
			place: "top"
			anchoredPosition: "0,-122"
			Tab {
				id: goodsToggle
				objectName: "goodsToggle"
				group: pages
				isNight: true
				text: "#shop_goods"
				checked: true
			}
			Tab { id: eventToggle; objectName: "eventToggle"; group: pages; isNight: true; text: "#shop_events" }
		}
	}
	Icon_Button {
		objectName: "closeButton"
		active: false
		isNight: true
		place: "top " + Style.start
		anchoredPosition: Qt.point(Style.edge * Style.forward, -24)
		sizeDelta: "68x68"
		icon: "close"
		onClicked: call("Close")
	}
}
