import QtQuick
import Game

// A button without a look of its own. It shrinks a little when pressed, makes the click sound, and analytics know it by
// its name.
Plain_Button {
	// The button's name in the log and in analytics, after the name of its view. Copies of a Template are numbered; set
	// isTemplate to number other buttons that share a name.
	property string buttonId: objectName
	property bool isTemplate: false
	property bool ignoresClickSound: false
	property bool ignoresAnalytics: false

	touchSize: "96x96"
	Component.onCompleted: classes = ["Id_Clickable_Button", "Effect_Click_Wobble", ...classes]
}
