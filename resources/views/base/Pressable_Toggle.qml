import QtQuick
import Game

// A toggle without a look of its own, which behaves as a Pressable does. Without a name it makes no sound.
Plain_Toggle {
	property string buttonId: objectName

	Component.onCompleted: classes = [...(buttonId ? ["Id_Clickable_Button"] : []), "Effect_Click_Wobble", ...classes]
}
