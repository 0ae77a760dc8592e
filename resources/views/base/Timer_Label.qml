import QtQuick
import Game

// How long something lasts.
Row {
	id: timer

	property alias text: time.text
	// For who lets it turn.
	property alias clockName: clock.objectName
	property color color: Style.rose
	// The key of a sentence for it.
	property string format

	Component.onCompleted: classes = ["Countdown", ...classes]
	align: "center"
	spacing: 8

	Icon {
		id: clock
		name: "clock"
		sizeDelta: "38x38"
		color: timer.color
	}
	Text {
		id: time
		objectName: "timer"
		bold: true
		fontSize: 32
		color: timer.color
	}
}
