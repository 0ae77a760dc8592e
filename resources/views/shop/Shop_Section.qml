import QtQuick
import Game

// A part of the shop with its name. Other screens lead straight to it.
Column {
	id: section

	default property alias content: rows.data
	property string text
	property string remark
	// As a number of ShopItemType.
	property int shopItemType: 0
	// While its packs are larger than usual: by how much, and how long still.
	property alias promotionName: promotion.objectName
	property alias hasPromotion: promotion.active
	property alias promotionText: number.text
	property alias promotionTime: time.text

	objectName: "section"
	classes: ["Shop_Section"]
	sizeDelta: "1000x0"
	align: "left"
	spacing: 26

	Node {
		sizeDelta: "1000x64"

		Heading { place: Style.start; sizeDelta: "620x64"; text: section.text; fontSize: 54; color: Style.moon }
		Row {
			id: promotion
			active: false
			place: Style.end
			sizeDelta: "0x64"
			padding: [24, 0, 24, 0]
			spacing: 14
			align: "center"
			radius: 32
			color: "white"
			gradient: Style.gilt
			takesTouches: false

			Text { id: number; objectName: "NumberText"; markup: true; bold: true; fontSize: 29; color: Style.giltInk }
			Text { id: time; objectName: "TimerText"; markup: true; fontSize: 29; color: Style.giltInk }
		}
	}
	Caption { active: section.remark !== ""; sizeDelta: "1000x0"; text: section.remark; color: Style.faintMoon }
	Column { id: rows; sizeDelta: "1000x0"; spacing: 34 }
}
