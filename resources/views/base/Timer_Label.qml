import QtQuick
import Game

// A clock icon, and how much longer something lasts.
Row {
	id: timer

	property alias text: time.text
	// The clock icon's name, for a class that rotates it.
	property alias clockName: clock.objectName
	property color color: Style.rose
	// The key of a sentence that the time is put into.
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
