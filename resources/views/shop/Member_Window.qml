import QtQuick
import Game

// The common part of the windows about memberships: a picture of the members' theatre box. Children are placed below
// it.
Window_Frame {
	id: window

	default property alias content: rows.data
	property string title: "#member_title"
	readonly property real room: height - rows.height - 72

	Image { place: "fill"; sizeDelta: "0x600"; color: Style.night; takesTouches: true }
	Art {
		place: "top stretch"
		sizeDelta: Qt.size(0, Math.max(500, window.room + 130))
		picture: "shop/box"
		ratio: 1240 / 1440
		middle: 0.57
		nightfall: 0.4
	}
	Column {
		id: rows
		objectName: "content"
		place: "bottom"
		anchoredPosition: "0,56"
		sizeDelta: "1000x0"
		align: "top"
		spacing: Style.gap

		Display { active: window.title !== ""; sizeDelta: "960x0"; text: window.title; fontSize: 84 }
	}
	Icon_Button {
		objectName: "closeButton"
		active: window.closeOperation !== ""
		isNight: true
		place: "top " + Style.end
		margin: Style.edge
		icon: "close"
		onClicked: call(window.closeOperation)
	}
}
