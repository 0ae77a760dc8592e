import QtQuick
import Game

// A picture or a frame that the player may choose.
Pressable {
	id: item

	property string drawing
	property bool isFrame: false
	// The portrait inside a frame.
	property string face
	// isChosen marks the item that the player is looking at, and isMine the one that he uses.
	property alias isChosen: chosen.active
	property alias isMine: mine.active

	Component.onCompleted: classes = ["Head_Item", ...classes]
	isTemplate: true
	buttonId: isFrame ? "frame" : "portrait"
	color: "transparent"
	onClicked: call("OnSelect")

	Image {
		id: chosen
		objectName: "Select"
		active: false
		sizeDelta: item.isFrame ? "292x292" : "214x214"
		radius: item.isFrame ? 146 : 107
		color: Qt.alpha(Style.lilac, 0.35)
		outlineWidth: 5
		outlineColor: Style.paleGold
		takesTouches: false
	}
	Image {
		active: item.face !== ""
		sizeDelta: "172x172"
		radius: 86
		fit: "cover"
		picture: item.face
		takesTouches: false
	}
	Image {
		objectName: item.isFrame ? "FrameIcon" : "HeadIcon"
		sizeDelta: item.isFrame ? "274x274" : "190x190"
		radius: item.isFrame ? 0 : 95
		fit: item.isFrame ? "inside" : "cover"
		picture: item.drawing
		takesTouches: false
	}
	Image {
		id: mine
		objectName: "SelectedBackground"
		active: false
		place: "bottom right"
		anchoredPosition: item.isFrame ? "-24,24" : "-20,16"
		sizeDelta: "56x56"
		radius: 28
		color: Style.leaf
		outlineWidth: 4
		outlineColor: Style.paper
		takesTouches: false
		Icon { name: "check"; sizeDelta: "36x36"; color: Style.paper }
	}
}
