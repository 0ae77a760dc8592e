import QtQuick
import Game

// A parcel for a certain number of finished tasks. It shows the progress, and a glow once the player can open it with a
// tap.
Pressable {
	id: parcel

	// 1, 2 or 3.
	property int number: 1
	// From 0 to 1, and in words, such as "4/8".
	property alias progress: bar.value
	property string remark
	property alias isOpen: open.active

	objectName: "parcels"
	classes: ["Parcel"]
	buttonId: "parcel" + number
	sizeDelta: "280x286"
	color: "transparent"
	interactable: progress >= 1 && !isOpen
	onClicked: call("OpenParcel", parcel.number)

	Image {
		active: parcel.progress >= 1 && !parcel.isOpen
		anchoredPosition: "0,30"
		sizeDelta: "400x400"
		picture: "effects/glow"
		color: Style.paleGold
		takesTouches: false
	}
	Image {
		objectName: "closed"
		active: !parcel.isOpen
		place: "top"
		sizeDelta: "236x225"
		picture: "events/parcel_" + parcel.number
		takesTouches: false
	}
	Image {
		id: open
		objectName: "open"
		active: false
		place: "top"
		sizeDelta: "236x225"
		picture: "events/parcel_" + parcel.number + "_open"
		takesTouches: false
	}
	Progress_Bar {
		id: bar
		objectName: "progress"
		active: !parcel.isOpen
		place: "bottom"
		anchoredPosition: "0,42"
		sizeDelta: "190x12"
	}
	Text {
		objectName: "remark"
		active: !parcel.isOpen
		place: "bottom"
		text: parcel.remark
		bold: true
		fontSize: 30
		color: Style.faintInk
	}
	Icon {
		active: parcel.isOpen
		place: "bottom"
		anchoredPosition: "0,6"
		name: "check"
		sizeDelta: "52x52"
		color: Style.leaf
	}
}
