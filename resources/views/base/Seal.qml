import QtQuick
import Game

// A wax seal with a drawing pressed into it, on the upper edge of a window that matters.
Image {
	id: seal

	property string icon

	picture: "frame/seal"
	sizeDelta: "176x176"
	shadowColor: Style.shadow
	shadowBlur: 14
	shadowOffset: "0,-6"
	takesTouches: false

	Icon {
		objectName: "sealIcon"
		anchoredPosition: "0,-2"
		sizeDelta: "76x76"
		name: seal.icon || "quill"
		color: "#80173f"
	}
	Icon {
		objectName: "sealIcon"
		sizeDelta: "76x76"
		name: seal.icon || "quill"
		color: "#ffd9e0"
	}
}
