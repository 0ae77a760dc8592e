import QtQuick
import Game

// A letter in the list: sealed until it is read.
Node {
	id: row
	classes: ["MailItem"]

	property alias title: title.text
	property alias time: timer.text
	property alias isUnread: unread.active
	property bool isFirst: false

	sizeDelta: "872x160"

	Image { active: !row.isFirst; place: "top stretch"; sizeDelta: "0x2"; color: Style.line; takesTouches: false }
	Image {
		place: Style.start
		sizeDelta: "126x110"
		picture: unread.active ? "mail/sealed" : "mail/opened"
		takesTouches: false
		Badge { id: unread; objectName: "RedPoint"; active: false; anchoredPosition: "4,0" }
	}
	Column {
		anchorMin: "0,0.5"
		anchorMax: "1,0.5"
		anchoredPosition: Qt.point(-36 * Style.forward, 0)
		sizeDelta: "-384x0"
		align: Style.start
		spacing: 6

		Body {
			id: title
			objectName: "Title"
			sizeDelta: "488x0"
			bold: true
			color: unread.active ? Style.ink : Style.faintInk
		}
		Timer_Label { id: timer; objectName: "TimerPanel"; active: text !== ""; color: Style.faintInk }
	}
	Button {
		objectName: "BtnView"
		isTemplate: true
		kind: unread.active ? "primary" : "secondary"
		place: Style.end
		sizeDelta: "200x84"
		fontSize: 34
		text: "#mail_open"
		onClicked: call("OnOpenClick")
	}
}
