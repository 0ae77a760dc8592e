import QtQuick
import Game

// Stands in for a page that the phone itself would show, such as its store or its accounts. A cat tells the player so.
Window_Letter {
	id: page

	default property alias lines: lines.data
	// Says what a phone would do here.
	property string remark

	isModal: true
	// Hides the game, which is paused, maybe with a half-open window.
	shadeColor: Style.night
	thingSize: "600x470"

	Row {
		align: "center"
		spacing: 14
		padding: [26, 8, 30, 10]
		radius: 32
		color: Style.parchment
		outlineWidth: 2
		outlineColor: Style.gold
		Icon { name: "info"; sizeDelta: "40x40"; color: Style.deepGold }
		Label { wraps: false; bold: true; text: "#sandbox_mark"; fontSize: 30; color: Style.deepGold }
	}
	Column { id: lines; sizeDelta: "872x0"; align: "top"; spacing: Style.gap }
	Caption { objectName: "remark"; sizeDelta: "760x0"; align: "center"; text: page.remark }
}
