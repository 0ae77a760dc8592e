import QtQuick
import Game

// Behind the scenes: what helps while one works on the game. The game stands still meanwhile.
Window_Screen {
	id: window
	title: "Behind the scenes"
	closeOperation: "Close"

	function sample() {
		utc.text = "UTC: 24.12.2026 05:24:59\nLocal: 24.12.2026 06:24:59"
		offset.text = "(DD:HH:MM)\n01:02:00"
		cooldown.text = "Cooldown: 180"
		id.text = "e7c1-44fa-90b2"
	}

	component Trio: Row { spacing: 14 }

	Scroll_View {
		objectName: "scrollRect"
		place: "fill"
		Column {
			place: "top"
			padding: [0, 0, 0, 60]
			spacing: 20

			Debug_Section {
				title: "Time"
				Text { id: offset; objectName: "text"; bold: true; align: "center"; fontSize: 40; color: Style.plum }
				Trio {
					Debug_Button { text: "−1 day"; buttonId: "minusDay"; onClicked: call("MinusDay") }
					Debug_Button { text: "−1 hour"; buttonId: "minusHour"; onClicked: call("MinusHour") }
					Debug_Button { text: "−1 minute"; buttonId: "minusMinute"; onClicked: call("MinusMinute") }
				}
				Trio {
					Debug_Button { text: "+1 day"; buttonId: "plusDay"; onClicked: call("PlusDay") }
					Debug_Button { text: "+1 hour"; buttonId: "plusHour"; onClicked: call("PlusHour") }
					Debug_Button { text: "+1 minute"; buttonId: "plusMinute"; onClicked: call("PlusMinute") }
				}
				Trio {
					Debug_Button { text: "−30 days"; buttonId: "minusMonth"; onClicked: call("MinusMonth") }
					Debug_Button { text: "+30 days"; buttonId: "plusMonth"; onClicked: call("PlusMonth") }
					Debug_Button { text: "Reset"; onClicked: call("ResetTimeOffset") }
				}
				Switch {
					objectName: "persistBetweenLaunchesToggle"
					sizeDelta: "868x88"
					text: "Keep it for the next start"
					onToggled: call("OnPersistToggleValueChanged")
				}
				Text { id: utc; objectName: "currentTimeText"; align: "center"; fontSize: 32; color: Style.faintInk }
				Debug_Button {
					sizeDelta: "868x88"
					text: "Forget the adverts of today"
					onClicked: call("ResetAdsTimer")
				}
			}
			Debug_Section {
				title: "Story"
				Row {
					align: "center"
					spacing: 14
					Dropdown { objectName: "dropdown"; sizeDelta: "560x88" }
					Debug_Button { text: "Play chapter"; onClicked: call("OnPlayPress") }
				}
				Switch {
					objectName: "autoContinue"
					sizeDelta: "868x88"
					text: "Goes on by itself"
					onToggled: call("OnToggleAutoContinue")
				}
				Switch {
					objectName: "skipDialogueLines"
					sizeDelta: "868x88"
					text: "Skips what is said"
					onToggled: call("OnToggleSkipDialogueLines")
				}
				Debug_Button { sizeDelta: "868x88"; text: "End the chapter"; onClicked: call("OnForceEndStory") }
			}
			Debug_Section {
				title: "Wallet"
				Trio {
					Debug_Button { text: "+1000 token"; buttonId: "addToken"; onClicked: call("AddToken") }
					Debug_Button { text: "No token"; onClicked: call("RemoveToken") }
					Debug_Button { text: "No keys"; onClicked: call("NotEnoughKeys") }
				}
				Debug_Button {
					sizeDelta: "868x88"
					text: "10 diamonds are missing"
					onClicked: call("NotEnoughDiamonds", 10)
				}
			}
			Debug_Section {
				title: "Faults"
				Trio {
					Debug_Button { text: "Error"; onClicked: call("OnErrorButtonPressed") }
					Debug_Button { text: "Crash"; onClicked: call("OnCrashButtonPressed") }
					Debug_Button { text: "Crash later"; onClicked: call("OnAsyncCrashButtonPressed") }
				}
				Trio {
					Debug_Button { objectName: "fpsButton"; text: "Frames"; onClicked: call("ToggleFps") }
					Debug_Button { objectName: "memoryButton"; text: "Memory"; onClicked: call("ToggleMemory") }
				}
			}
			Debug_Section {
				title: "Messages"
				Trio {
					Debug_Button { text: "In 1 minute"; buttonId: "in1"; onClicked: call("SendNotificationIn1Minute") }
					Debug_Button {
						text: "In 2 minutes"
						buttonId: "in2"
						onClicked: call("SendNotificationIn2Minutes")
					}
					Debug_Button {
						text: "In 3 minutes"
						buttonId: "in3"
						onClicked: call("SendNotificationIn3Minutes")
					}
				}
			}
			Debug_Section {
				title: "Remote values"
				Text { id: cooldown; objectName: "cooldown"; fontSize: 34; color: Style.ink }
				Trio {
					Debug_Button { text: "−60"; buttonId: "reduce"; onClicked: call("ReduseCooldown", 60) }
					Debug_Button { text: "+60"; buttonId: "increase"; onClicked: call("IncreaseCooldown", 60) }
				}
				Text { objectName: "testABValue"; fontSize: 34; color: Style.ink }
				Text_Field { id: id; objectName: "id"; sizeDelta: "868x88" }
				Text_Field { objectName: "stateField"; sizeDelta: "868x88" }
			}
		}
	}
}
