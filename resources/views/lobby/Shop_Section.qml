import QtQuick
import Game

// A section of the shop with its title. Other windows can open the shop at this section.
Column {
	id: section

	default property alias content: rows.data
	property string text
	property string remark
	// A value of the enum ShopItemType.
	property int shopItemType: 0

	objectName: "section"
	classes: ["Shop_Section", "Sales_Promotion_Sign"]
	sizeDelta: "1000x0"
	align: Style.start
	spacing: 26

	Heading { sizeDelta: "1000x64"; text: section.text; fontSize: 54; color: Style.moon }
	// Shown while the section's packs hold more than usual: how much more, for how many purchases, and for how long.
	Row {
		objectName: "promotion"
		active: false
		sizeDelta: "0x64"
		padding: [24, 0, 24, 0]
		spacing: 24
		align: "center"
		radius: 32
		color: "white"
		gradient: Style.gilt
		takesTouches: false

		Text { objectName: "NumberText"; bold: true; fontSize: 29; color: Style.giltInk }
		Timer_Label { objectName: "countdown"; format: "#PC_3L_EI_T"; color: Style.giltInk }
	}
	Caption { active: section.remark !== ""; sizeDelta: "1000x0"; text: section.remark; color: Style.faintMoon }
	Column { id: rows; sizeDelta: "1000x0"; spacing: 34 }
}
