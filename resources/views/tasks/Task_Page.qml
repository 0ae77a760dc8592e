import QtQuick
import Game

// A page of the lobby with tasks or rewards. Mina, the hostess, stands behind the upper edge of a sheet of paper, whose
// content scrolls.
Node {
	readonly property bool isUnderMenu: true
	id: page

	default property alias content: rows.data
	property string title
	property string message
	property string person
	// Elements shown in place of Mina.
	property alias things: things.data
	// Elements beside Mina, below the page's message.
	property alias beside: beside.data
	// Elements in front of everything else.
	property alias above: above.data

	place: "fill"

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
	Node {
		place: "top"
		sizeDelta: "1080x640"
		clip: true

		Moon { anchoredPosition: Qt.point(262 * Style.forward, -60); sizeDelta: "500x500" }
		Image {
			objectName: "person"
			active: page.person !== ""
			place: "top"
			anchoredPosition: Qt.point(270 * Style.forward, -122)
			sizeDelta: "560x770"
			picture: page.person
			takesTouches: false
		}
		Node { id: things; anchoredPosition: Qt.point(262 * Style.forward, -60) }
	}
	Column {
		// Starts at the sheet's side, even on a tablet.
		anchorMin: "0.5,1"
		anchorMax: "0.5,1"
		pivot: Qt.point(Style.forward > 0 ? 0 : 1, 1)
		anchoredPosition: Qt.point(-484 * Style.forward, -200)
		sizeDelta: "500x0"
		align: Style.start
		spacing: 16

		Display { objectName: "title"; sizeDelta: "500x0"; align: "left"; fontSize: 72; text: page.title }
		Body { objectName: "message"; active: text !== ""; sizeDelta: "430x0"; text: page.message; color: Style.moon }
		Row { id: beside; align: "center"; spacing: 16 }
	}
	Image {
		place: "bottom"
		// Its lower edge is never seen.
		anchoredPosition: "0,-80"
		sizeDelta: Qt.size(1000, page.height - 560)
		picture: "window/paper"
		pictureBorder: 100
		color: "white"
		shadowColor: Style.deepShadow
		shadowBlur: 60
		takesTouches: true

		Scroll_View {
			objectName: "scrollRect"
			anchorMin: "0,0"
			anchorMax: "1,1"
			anchoredPosition: "0,8"
			sizeDelta: "-64x-64"

			Column {
				id: rows
				objectName: "list"
				place: "top"
				sizeDelta: "872x0"
				padding: [0, 18, 0, 330]
				align: "top"
			}
		}
	}
	Node { id: above; place: "fill" }
}
