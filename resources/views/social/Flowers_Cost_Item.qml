import QtQuick
import Game

// One of the amounts of flowers that the player can give at once.
Pressable {
	id: item

	property int count
	property int index
	property bool checked: false

	objectName: "flowers" + count
	sizeDelta: "137x84"
	radius: 42
	color: chosen.active ? "white" : Style.glass
	gradient: chosen.active ? [Style.candle, Style.paleGold] : []
	outlineWidth: 2
	outlineColor: chosen.active ? Style.gold : Style.hairline
	onClicked: call("ItemSelect", index)

	// Invisible: code sets it when this amount is chosen.
	Node { id: chosen; objectName: "SelectPanel"; active: item.checked }
	Text {
		objectName: "amount"
		text: item.count
		bold: true
		fontSize: 40
		color: chosen.active ? Style.giltInk : Style.moon
	}
}
