import QtQuick
import Game

// The shop, kept by a magpie. Its first page sells packs; its second page lists current offers and events.
Node {
	id: shop
	classes: ["Window_UI_Shop", "Window_Common_Closable"]
	place: "fill"

	readonly property Node canvasGroup: content
	readonly property bool isUnderMenu: true
	// What the bars at the top cover.
	readonly property real topBgHeight: 300

	component Cards: Column {
		classes: ["Shop_Shelf"]
		active: false
		sizeDelta: "1000x0"
		spacing: 34
	}

	function sample() { show(false) }
	// For screenshots: the first or the second page.
	function show(isSecond) {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		eventToggle.checked = isSecond
		goodsToggle.checked = !isSecond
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
		cards.active = true
		offer.copy({offer: {picture: "offers/evening_bag", title: words("The evening bag", "حقيبة السهرة"), prizes: [["diamond", "100"],
			["key", "3"]], price: "$1.99", oldPrice: "$4.99", discount: "−60%", time: "21:14:09"}})
		diamonds120.amount = "240"
		diamonds120.before = "120"
		diamonds120.discount = "+100%"
		diamonds120.mark = words("Most loved", "الأكثر طلبًا")
		diamonds750.mark = words("Good value", "سعر جيد")
		const entries = [["shop/opera_glasses", "#member_title", "", true], ["offers/pig_content", "#pig_title", "", true],
			["offers/book", "#progress_offer_title", words("5 d", "5 أيام")], ["offers/cloche", "#special_offer_title", "08:20:14"],
			["shop/theatre", "#shop_film", ""], ["shop/locket", "#shop_keep", ""]]
		if (isSecond)
			entries.forEach(([picture, text, time, isNew]) =>
				entry.copy({entry: {picture: picture, text: text, time: time, isNew: !!isNew}}))
	}

	Sliding_Sheet {
		id: content

		Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
		Scroll_View {
			objectName: "goods"
			active: goodsToggle.checked
			place: "fill"

			Column {
				id: rows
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
					objectName: "carouselCards"
					classes: ["Shop_Shelf"]
					active: false
					sizeDelta: "1000x530"
					Carousel { objectName: "carousel"; place: "fill"; sizeDelta: "0x0" }
				}
				Cards {
					id: cards
					objectName: "cardsAbovePacks"
					Template { id: offer; Offer_Card { objectName: "offer" } }
				}
				Body {
					objectName: "noStore"
					active: false
					sizeDelta: "820x0"
					align: "center"
					text: "#message_store_connection_error"
					color: Style.moon
				}
				Column {
					objectName: "packSections"
					align: "top"
					spacing: 64

					Shop_Section {
						shopItemType: 1
						text: "#currency_diamonds"
						remark: "#shop_diamonds_remark"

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
						shopItemType: 2
						text: "#currency_keys"
						remark: "#shop_keys_remark"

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
				}
				Cards { objectName: "cardsAtFoot" }
				Cards { objectName: "freeCards" }
				Column {
					align: "top"
					spacing: 30
					Divider {}
					Body { sizeDelta: "820x0"; align: "center"; text: "#shop_foot"; color: Style.faintMoon }
				}
			}
		}
		Scroll_View {
			active: eventToggle.checked
			place: "fill"

			Column {
				place: "top stretch"
				padding: [0, 250, 0, 260]
				align: "top"
				spacing: 34

				Display { sizeDelta: "1000x0"; text: "#shop_events_title"; fontSize: 72 }
				Cards { objectName: "eventCards" }
				Grid {
					objectName: "entries"
					columns: 2
					cellSize: "490x430"
					spacing: 20
					rowSpacing: 26
					Template { id: entry; objectName: "entry"; Shop_Entry { objectName: "entry" } }
				}
			}
		}
		Top_Veil {
			anchoredPosition: "0,80"
			opacity: eventToggle.checked ? 0 : Math.max(0, Math.min(1, rows.anchoredPosition.y / 200 - 0.2))
		}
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
}
