import QtQuick
import Game

// One of several answers, of which the player chooses one: they stand one below the other and share a Toggle_Group.
Pressable_Toggle {
	id: option

	property string text
	property alias captionName: caption.objectName

	sizeDelta: "792x108"
	radius: Style.corner
	gradient: checked ? [Style.candle, Style.paleGold] : [Style.parchment, Style.parchment]
	outlineWidth: checked ? 4 : 0
	outlineColor: Style.gold

	Label {
		id: caption
		objectName: "caption"
		place: "fill"
		margin: 20
		text: option.text
		align: "center"
		fontSize: 42
		smallestFontSize: Style.smallest
		bold: option.checked
		color: option.checked ? Style.plum : Style.ink
	}
}
