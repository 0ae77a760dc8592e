import QtQuick
import Game

// A small book in the strip of its series, with its genre and a coupon's discount below. Other labels are on the
// cover's edges.
Pressable {
	id: book

	// For screenshots. `group` is the name of one of the five groups below; isLocked is true for a book that has no
	// chapters yet.
	property alias picture: cover.picture
	property string genre
	// Its drawing in resources/pictures/genres.
	property string genreId
	// Only exclusive books have a tag.
	property string tag
	property string group: "defaultGroup"
	property bool isLocked: false
	property bool isNew: false
	property string coupon
	property bool hasPass: false
	// While it costs less than usual: for how long, and the price before.
	property string time
	property string oldPrice
	// How much longer the book's chapters cost no key.
	property string freeTime

	component Mark: Row {
		active: book.group === objectName
		place: "bottom"
		anchoredPosition: "0,-2"
		sizeDelta: "0x36"
		padding: [8, 0, 10, 0]
		spacing: 3
		align: "center"
		radius: 18
		color: "white"
		takesTouches: false
	}
	component Diamond: Image { sizeDelta: "26x26"; fit: "inside"; picture: "rewards/diamond"; takesTouches: false }
	component Old_Price: Text {
		id: old

		active: text !== ""
		fontSize: Style.smallest

		Image {
			anchorMin: "0,0.5"
			anchorMax: "1,0.5"
			sizeDelta: "6x2"
			color: old.color
			takesTouches: false
		}
	}
	component Layer: Image { place: "fill"; radius: 14; takesTouches: false }
	component Words: Label {
		active: text !== ""
		shortens: true
		align: "center"
		fontSize: Style.smallest
		smallestFontSize: 20
		color: Style.faintMoon
	}

	classes: ["Template_More_Books_In_Series_Cover"]
	buttonId: "book"
	isTemplate: true
	sizeDelta: "124x222"
	color: "transparent"

	// Labels stand on the upper edge, where they cover no face.
	Image {
		place: "top"
		anchoredPosition: "0,-20"
		sizeDelta: "104x138"
		radius: 14
		gradient: [Style.plum, Style.dusk]
		takesTouches: false

		Layer { id: cover; objectName: "cover"; fit: "cover" }
		Layer { color: "transparent"; outlineWidth: 2; outlineColor: Style.hairline }
		Layer {
			id: lock
			objectName: "lockPanel"
			active: book.isLocked
			color: Qt.alpha(Style.night, 0.6)

			Icon { name: "lock"; sizeDelta: "48x48"; color: Style.paleGold }
		}
		Node { objectName: "defaultGroup"; active: book.group === objectName }
		Mark {
			objectName: "notBoughtExclusiveGroup"
			gradient: Style.gilt
			Diamond {}
			Text { objectName: "exclusivePriceText"; text: "120"; bold: true; fontSize: Style.smallest; color: Style.giltInk }
			Old_Price { id: before; objectName: "crossedPriceText"; text: book.oldPrice; color: Style.giltInk }
		}
		Mark {
			objectName: "boughtExclusiveGroup"
			gradient: Style.gilt
			Icon { name: "crown"; sizeDelta: "30x30"; color: Style.giltInk }
		}
		Mark {
			objectName: "notBoughtNovelGroup"
			gradient: Style.novel
			Diamond {}
			Text { objectName: "novelPriceText"; text: "90"; bold: true; fontSize: Style.smallest; color: Style.moon }
			Old_Price { text: before.text; color: Style.moon }
		}
		Mark {
			objectName: "boughtNovelGroup"
			gradient: Style.novel
			Icon { name: "quill"; sizeDelta: "30x30"; color: Style.paleGold }
		}
		Image {
			objectName: "timerContainer"
			active: book.time !== ""
			place: "top stretch"
			sizeDelta: "0x40"
			radius: 14
			color: Qt.alpha(Style.night, 0.8)
			takesTouches: false

			Text {
				objectName: "timerText"
				anchoredPosition: "0,3"
				text: book.time
				bold: true
				fontSize: Style.smallest
				color: Style.paleGold
			}
			Image {
				place: "bottom stretch"
				anchoredPosition: "0,4"
				sizeDelta: "-24x4"
				radius: 2
				color: Style.hairline
				takesTouches: false

				Image {
					objectName: "timerFillImage"
					place: "fill"
					radius: 2
					color: Style.paleGold
					fillFrom: "left"
					fill: 0.6
					takesTouches: false
				}
			}
		}
		Flag {
			id: newFlag
			objectName: "coverFlagNew"
			active: book.isNew
			place: "top " + Style.end
			anchoredPosition: Qt.point(6 * Style.forward, 18)
			isSmall: true
			text: "#flag_new"
		}
		Node {
			objectName: "sideIconsRoot"
			active: !book.isLocked
			place: "fill"

			Column {
				place: "top " + Style.end
				anchoredPosition: Qt.point(6 * Style.forward, newFlag.active ? 14 - newFlag.height : 18)
				align: "top " + Style.end
				spacing: 4

				Free_Key_Tag { id: freeKey; isSmall: true; active: book.freeTime !== ""; text: book.freeTime }
				Node {
					active: pass.active
					sizeDelta: "52x52"
					Pass_Mark { id: pass; objectName: "passMark"; active: book.hasPass; scale: 0.8 }
				}
			}
			Image {
				active: emblem.active && !newFlag.active && !freeKey.active
				place: "top " + Style.start
				anchoredPosition: Qt.point(-8 * Style.forward, 18)
				sizeDelta: "36x36"
				radius: 18
				color: Style.night
				outlineWidth: 2
				outlineColor: Style.hairline
				takesTouches: false

				Image {
					id: emblem
					objectName: "genreBg"
					active: book.genreId !== "" && book.group === "defaultGroup"
					sizeDelta: "26x26"
					picture: book.genreId ? "genres/" + book.genreId : ""
					takesTouches: false
				}
			}
		}
	}
	Column {
		place: "bottom stretch"
		stretches: true
		// Negative, because the lines are high enough for Arabic letters.
		spacing: -8

		Words {
			readonly property bool isAlone: !kind.active && !discount.active

			objectName: "genreText"
			sizeDelta: isAlone ? "0x62" : "0x35"
			text: book.genre
			wraps: isAlone
		}
		Words { id: kind; objectName: "tagText"; sizeDelta: "0x35"; text: book.tag; wraps: false }
		// The coupon's discount, for which the cover is too small.
		Node {
			id: discount
			active: coupon.active && !lock.active
			sizeDelta: "0x36"

			Small_Coupon_Tag {
				id: coupon
				objectName: "couponTag"
				place: "bottom"
				active: text !== ""
				text: book.coupon
			}
		}
	}
}
