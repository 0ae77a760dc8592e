import QtQuick
import Game

// So many flowers at once.
Pressable_Toggle {
	id: item

	property int count
	property int index

	objectName: "CostItems"
	buttonId: "flowers" + count
	sizeDelta: "137x84"
	radius: 42
	color: checked ? "white" : Style.glass
	gradient: checked ? [Style.candle, Style.paleGold] : []
	outlineWidth: 2
	outlineColor: checked ? Style.gold : Style.hairline
	onToggled: call("ItemSelect", index)

	Text {
		objectName: "amount"
		text: item.count
		bold: true
		fontSize: 40
		color: item.checked ? Style.giltInk : Style.moon
	}
}
