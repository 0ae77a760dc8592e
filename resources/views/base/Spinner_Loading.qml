import QtQuick
import Game

// A wave of light along small diamonds: something is on its way.
Row {
	Component.onCompleted: classes = ["Spinner_Loading", ...classes]
	spacing: 22
	align: "center"

	Image { objectName: "spinnerBar"; sizeDelta: "18x18"; rotation: 45; color: Style.gold }
	Image { objectName: "spinnerBar"; sizeDelta: "18x18"; rotation: 45; color: Style.gold }
	Image { objectName: "spinnerBar"; sizeDelta: "18x18"; rotation: 45; color: Style.gold }
	Image { objectName: "spinnerBar"; sizeDelta: "18x18"; rotation: 45; color: Style.gold }
	Image { objectName: "spinnerBar"; sizeDelta: "18x18"; rotation: 45; color: Style.gold }
}
