import QtQuick
import Game

// A page that a phone would show by itself: its store, or its accounts. Here the cat stands in, and says so.
Window_Letter {
	id: page

	default property alias lines: lines.data
	// What a phone would do.
	property string remark

	isModal: true
	// The game stands still behind it, maybe with a window that is half open.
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
