import QtQuick
import Game

// A text in the player's language: one that begins with "#" is a key.
Text {
	// "ToUpper", "ToLower" or "FirstCapital".
	property string letterCase
	// Whether `align` swaps left and right in Arabic and Hebrew.
	property bool invertAlignment: true

	Component.onCompleted: classes = ["Key_Localized_Text", "Component_Localized_Text", ...classes]
}
