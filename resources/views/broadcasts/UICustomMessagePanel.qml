import QtQuick
import Game

// The general dialog: a message and one or two answers.
Node {
	classes: ["Window_Custom_Message"]
	place: "fill"

	function sample() {
		titleText.text = "Please note"
		messageText.text = "We have lost the connection, at the best part of all. Please check your internet and try again."
		infoText.text = "Time: 14.02.2027 20:15:00, Platform: Android, Version: 1.0.0"
		positiveButtonText.text = "Try again"
	}

	Image { place: "fill"; color: "#80000000"; takesTouches: true }
	Column {
		place: "center"
		sizeDelta: "880x0"
		padding: 56
		spacing: 28
		stretches: true
		color: "white"
		radius: 48

		Image { objectName: "iconImage"; active: false }
		Text { id: titleText; objectName: "titleText"; font: "title"; fontSize: 64; align: "center"; color: "#3b2a4a" }
		Text { id: messageText; objectName: "messageText"; fontSize: 40; align: "center"; color: "#3b2a4a" }
		Text { id: infoText; objectName: "infoText"; fontSize: 26; align: "center"; color: "#80708c" }
		Button {
			onClicked: call("OnPositiveButtonPressed")
			Text { id: positiveButtonText; objectName: "positiveButtonText"; place: "fill"; align: "center"; bold: true; fontSize: 40 }
		}
		Button { objectName: "negativeButton"; text: "#button_cancel"; onClicked: call("OnNegativeButtonPressed") }
	}
}
