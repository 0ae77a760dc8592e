import QtQuick
import Game

// A book in the strip of its series, and below it what kind of story it is. What is special about the book lies on the
// cover's edges.
Pressable {
	id: book

	// For pictures: one of the five groups, and whether there are no chapters yet.
	property alias picture: cover.picture
	property string tag
	property string group: "defaultGroup"
	property bool isLocked: false
	// While it costs less than usual: for how long, and the price before.
	property string time
	property string oldPrice
	// How long it is a gift.
	property string freeTime

	component Mark: Row {
		property string price

		active: book.group === objectName
		place: "bottom"
		anchoredPosition: "0,-4"
		sizeDelta: "0x36"
		padding: [8, 0, 10, 0]
		spacing: 3
		align: "center"
		radius: 18
		color: "white"
		takesTouches: false
	}
	component Layer: Image { place: "fill"; radius: 14; takesTouches: false }

	classes: ["Template_More_Books_In_Series_Cover"]
	buttonId: "book"
	isTemplate: true
	sizeDelta: "124x174"
	color: "transparent"

	Image {
		place: "top"
		sizeDelta: "104x138"
		radius: 14
		gradient: [Style.plum, Style.dusk]
		takesTouches: false

		Layer { id: cover; objectName: "cover"; fit: "cover" }
		Layer { color: "transparent"; outlineWidth: 2; outlineColor: Style.hairline }
		Node { objectName: "defaultGroup"; active: book.group === objectName }
		Mark {
			objectName: "notBoughtExclusiveGroup"
			gradient: Style.gilt
			Image { sizeDelta: "26x26"; fit: "inside"; picture: "rewards/diamond"; takesTouches: false }
			Text { objectName: "exclusivePriceText"; text: "120"; bold: true; fontSize: Style.smallest; color: Style.giltInk }
			Text {
				objectName: "crossedPriceText"
				active: text !== ""
				text: book.oldPrice
				fontSize: Style.smallest
				color: Style.giltInk

				Image {
					anchorMin: "0,0.5"
					anchorMax: "1,0.5"
					sizeDelta: "6x2"
					color: Style.giltInk
					takesTouches: false
				}
			}
		}
		Mark {
			objectName: "boughtExclusiveGroup"
			gradient: Style.gilt
			Icon { name: "crown"; sizeDelta: "30x30"; color: Style.giltInk }
		}
		Mark {
			objectName: "notBoughtNovelGroup"
			gradient: Style.novel
			Image { sizeDelta: "26x26"; fit: "inside"; picture: "rewards/diamond"; takesTouches: false }
			Text { objectName: "novelPriceText"; text: "90"; bold: true; fontSize: Style.smallest; color: Style.moon }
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
		Free_Key_Tag { id: free; isSmall: true; active: book.freeTime !== ""; place: "top"; text: book.freeTime }
		Pass_Mark {
			objectName: "passMark"
			place: "top " + Style.end
			anchoredPosition: Qt.point(4 * Style.forward, free.active ? -34 : 4)
			scale: 0.8
		}
		Layer {
			objectName: "lockPanel"
			active: book.isLocked
			color: Qt.alpha(Style.night, 0.6)

			Icon { name: "lock"; sizeDelta: "48x48"; color: Style.paleGold }
		}
	}
	Label {
		objectName: "tagText"
		place: "bottom stretch"
		sizeDelta: "0x38"
		text: book.tag
		wraps: false
		shortens: true
		align: "center"
		fontSize: Style.smallest
		smallestFontSize: 20
		color: Style.faintMoon
	}
}
