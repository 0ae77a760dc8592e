import QtQuick
import Game

// A membership for a week or a month. In the settings one of the two is chosen before it is bought.
Pressable_Toggle {
	id: card

	property string text
	property alias price: price.text
	property alias priceName: price.objectName
	property string mark

	buttonId: objectName || text.replace("#", "")
	sizeDelta: "426x190"
	radius: 40
	gradient: checked ? [Style.plum, Style.dusk] : [Style.glass]
	outlineWidth: checked ? 4 : 2
	outlineColor: checked ? Style.paleGold : Style.hairline

	Column {
		place: "center"
		align: "top"
		spacing: 8
		Heading { text: card.text; fontSize: 42; color: Style.moon }
		Text { id: price; bold: true; fontSize: 36; color: Style.paleGold }
	}
	Flag { active: card.mark !== ""; place: "top"; anchoredPosition: "0,20"; text: card.mark }
}
