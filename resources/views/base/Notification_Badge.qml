import QtQuick
import Game

// A badge whose halo can flash, so that the eye finds it.
Node {
	property alias text: badge.text

	Component.onCompleted: classes = ["Animation_Navigation_Notification", ...classes]
	sizeDelta: "28x28"

	Image {
		objectName: "halo"
		sizeDelta: "28x28"
		radius: 14
		color: Style.rose
		takesTouches: false
	}
	Badge {
		id: badge
		place: "center"
	}
}
