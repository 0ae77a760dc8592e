import QtQuick
import Game

// The settings, in a cupboard of the player's desk, and the windows that open from them.
Node {
	id: window
	classes: ["Window_Settings"]
	place: "fill"

	function sample() {}

	component Line: List_Row {
		sizeDelta: "872x122"
		Icon { name: Style.forward > 0 ? "next" : "back"; sizeDelta: "40x40"; color: Style.faintInk }
	}
	component Sheet: Window_Letter {
		// While one sheet replaces another, both are there, and two buttons may not have the same id.
		closeButtonId: objectName + "Close"
		active: false
		closeOperation: "OnBackPressed"
		thingSize: "520x470"
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: [Style.wood[1], ...Style.wood]; takesTouches: true }
	Image {
		place: "fill"
		sizeDelta: "-28x-28"
		picture: "desk/drawer"
		pictureBorder: 44
		color: Style.faintMoon
		takesTouches: false
	}
	Node {
		objectName: "settingsPanel"
		place: "fill"

		Image {
			active: window.height - paper.height * paper.scale > 900
			place: "top"
			anchoredPosition: "0,-110"
			sizeDelta: "1440x360"
			picture: "desk/postcards"
			takesTouches: false
		}
		// Decoration that stands on the sheet, if there is room.
		Node {
			place: "bottom"
			anchoredPosition: Qt.point(0, paper.height * paper.scale + 52)
			active: window.height - paper.height * paper.scale > 560

			Image {
				anchoredPosition: "0,330"
				sizeDelta: "1300x1300"
				picture: "effects/glow"
				color: Qt.alpha(Style.gold, 0.36)
				takesTouches: false
			}
			Image { anchoredPosition: "-236,262"; sizeDelta: "540x518"; picture: "desk/globe"; takesTouches: false }
			Figure { anchoredPosition: "226,196"; sizeDelta: "560x392"; figure: "desk/cat"; animation: "idle" }
			Image { anchoredPosition: "0,110"; sizeDelta: "1000x300"; picture: "desk/things"; takesTouches: false }
		}
		Paper {
			id: paper
			place: "bottom"
			anchoredPosition: "0,60"
			sizeDelta: "980x0"
			padding: [54, 32, 54, 32]
			spacing: 0
			scale: Math.min(1, (window.height - 240) / Math.max(1, height))
			shadowColor: Style.deepShadow
			shadowBlur: 60

			List_Row {
				objectName: "music"
				isFirst: true
				sizeDelta: "872x122"
				icon: "music"
				text: "#settings_music"
				ignoresClickSound: true
				onClicked: music.checked = !music.checked
				Toggle { id: music; objectName: "musicToggle"; checked: true; onToggled: call("OnMusicToggle", checked) }
			}
			Line {
				objectName: "languageButton"
				icon: "globe"
				text: "#language"
				onClicked: call("OnLanguagePressed")
			}
			Line {
				objectName: "saveProgressButton"
				icon: "lock"
				text: "#profile_keep_safe"
				onClicked: call("OpenSaveProgressPanel")
			}
			Line {
				objectName: "helpButton"
				icon: "help"
				text: "#settings_help"
				onClicked: call("OnHelpPressed")
			}
			Line {
				objectName: "reload"
				icon: "replay"
				text: "#settings_reload"
				remark: "#settings_reload_remark"
				onClicked: call("OnReloadPressed")
			}
			Line {
				objectName: "privacy"
				icon: "eye"
				text: "#settings_privacy"
				onClicked: call("OnPrivacyButtonPressed")
			}
			Line {
				objectName: "service"
				icon: "quill"
				text: "#settings_terms"
				onClicked: call("OnServiceButtonPressed")
			}
		}
	}
	Node {
		place: "top stretch"
		anchoredPosition: "0,-44"
		sizeDelta: Qt.size(-2 * Style.edge - 30, 88)
		Icon_Button {
			objectName: "backButton"
			isNight: true
			place: Style.start
			sizeDelta: "68x68"
			icon: Style.forward > 0 ? "back" : "next"
			onClicked: call("OnBackPressed")
		}
		Title { text: "#settings"; color: Style.paleGold }
	}
	Sheet {
		objectName: "helpWindow"
		title: "#settings_help"
		thing: "creatures/owl"

		Column {
			Line {
				objectName: "code"
				isFirst: true
				icon: "gift"
				text: "#support_code_title"
				onClicked: call("OnSupportCodePressed")
			}
			Line {
				objectName: "data"
				icon: "person"
				text: "#settings_data"
				remark: "#settings_data_remark"
				onClicked: call("OnDataPressed")
			}
			Line { objectName: "delete"; icon: "bin"; text: "#settings_delete"; onClicked: call("OnDeletePressed") }
		}
	}
	Sheet {
		objectName: "dataWindow"
		title: "#settings_data"
		thing: "creatures/cat_door"
		thingSize: "600x470"

		Scroll_View {
			sizeDelta: Qt.size(872, Math.min(760, Math.max(400, known.height)))
			Text {
				id: known
				classes: ["Text_GDPR_Data"]
				place: "top"
				sizeDelta: "860x0"
				align: "left"
				fontSize: Style.caption
				lineSpacing: 1.2
				color: Style.ink
			}
		}
		Button {
			objectName: "copy"
			sizeDelta: "872x116"
			icon: "copy"
			text: "#settings_copy"
			onClicked: call("CopyDataAndClose")
		}
	}
	Sheet {
		objectName: "deleteWindow"
		title: "#delete_title"
		thing: "creatures/owl"

		Body { sizeDelta: "800x0"; text: "#delete_message" }
		Space {}
		Button {
			objectName: "keep"
			sizeDelta: "872x124"
			text: "#delete_no"
			onClicked: call("OnBackPressed")
		}
		Button {
			objectName: "deleteAll"
			kind: "quiet"
			sizeDelta: "872x84"
			text: "#delete_yes"
			onClicked: call("OnResetProgressButtonPressed")
		}
	}
	UILanguages { objectName: "languageWindow"; active: false; closeOperation: "OnBackPressed" }
	UISupportCode { objectName: "supportCodeWindow"; active: false; closeOperation: "OnBackPressed" }
	// Shown after the player's profile has been deleted.
	Window_Letter {
		objectName: "profileDeletedQuitWindow"
		active: false
		isModal: true
		title: "#deleted_title"
		thing: "creatures/owl_asleep"
		thingSize: "520x470"

		Body { sizeDelta: "800x0"; align: "center"; text: "#deleted_message" }
		Space {}
		Button {
			objectName: "closeGame"
			classes: ["Button_Close_Application"]
			sizeDelta: "872x124"
			text: "#deleted_close"
			onClicked: call("OnClick")
		}
	}
}
