import QtQuick
import Game

// A button without a look of its own. It gives way under the finger, it clicks, and analytics know it by its name.
Plain_Button {
	// Its name below that of the view. Copies of a Template are numbered; others that are many set isTemplate.
	property string buttonId: objectName
	property bool isTemplate: false
	property bool ignoresClickSound: false
	property bool ignoresAnalytics: false

	touchSize: "96x96"
	Component.onCompleted: classes = ["Id_Clickable_Button", "Effect_Click_Wobble", ...classes]
}
