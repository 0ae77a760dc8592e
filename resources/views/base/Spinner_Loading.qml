import QtQuick
import Game

// A loading indicator: a wave of light along small diamond shapes.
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
