import QtQuick
import Game

// A wax seal. With an icon it stands on the upper edge of an important window; with a short text it lies on something
// for sale and says what the player saves, or gets extra.
Image {
	id: seal

	property string icon
	property alias text: words.text
	property alias textName: words.objectName

	picture: "window/seal"
	sizeDelta: "176x176"
	shadowColor: Style.shadow
	shadowBlur: 14
	shadowOffset: "0,-6"
	takesTouches: false

	component Relief: Icon {
		objectName: "sealIcon"
		active: words.text === ""
		sizeDelta: "76x76"
		name: seal.icon || "quill"
	}

	Relief { anchoredPosition: "0,-2"; color: "#80173f" }
	Relief { color: "#ffd9e0" }
	Text {
		id: words
		objectName: "sealText"
		place: "fill"
		margin: seal.sizeDelta.width * 0.15
		align: "center"
		bold: true
		fontSize: seal.sizeDelta.width * 0.25
		smallestFontSize: Style.smallest
		color: Style.moon
	}
}
