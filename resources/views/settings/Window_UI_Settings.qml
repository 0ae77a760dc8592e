import QtQuick
import Game

// The player's own page, drawn as his desk: his portrait, his letters, and drawers that open everything he needs only
// now and then.
Node {
	id: window
	classes: ["Window_UI_Settings"]
	place: "fill"

	// The top menu, with the player's currencies, stays visible above the window.
	property bool isUnderMenu: true

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		portrait.face = "portraits/11"
		portrait.frame = "frames/8"
		name.text = words("Henrietta", "هنرييتا")
		about.text = words("Reads the last page first, and is surprised anyway.",
			"تقرأ الصفحة الأخيرة أولًا، وتتفاجأ مع ذلك.")
		region.text = words("Portugal", "البرتغال")
		uid.text = "7f3a91c2-5be0"
		mails.active = true
		mails.text = "3"
		diamonds.text = "50"
		keys.text = "2"
	}

	// The height of the table's edge above the bottom of the screen.
	readonly property real table: 180 + drawers.height + 20 + sheet.height + 74

	component Gain: Row {
		property alias reward: picture.reward
		property alias text: amount.text
		property alias textName: amount.objectName

		align: "center"
		spacing: 4
		Image {
			id: picture
			property string reward
			sizeDelta: "46x46"
			picture: "rewards/" + reward
			takesTouches: false
		}
		Text { id: amount; bold: true; fontSize: 34; color: Style.plum }
	}

	Image { place: "fill"; sizeDelta: "0x600"; color: Style.night; takesTouches: true }
	Image {
		place: "bottom"
		anchoredPosition: Qt.point(0, window.table - 10)
		sizeDelta: Qt.size(1440, 1700)
		picture: "desk/room"
		takesTouches: false
	}
	Top_Veil { anchoredPosition: "0,260" }

	// The front of the desk.
	Image {
		place: "bottom stretch"
		anchoredPosition: "0,0"
		sizeDelta: Qt.size(0, window.table - 50)
		gradient: Style.wood
		takesTouches: true
	}
	Image {
		place: "bottom"
		anchoredPosition: Qt.point(0, window.table - 120)
		sizeDelta: "1440x120"
		picture: "desk/edge"
		takesTouches: false
	}
	// What stands on the table.
	Node {
		place: "bottom"
		anchoredPosition: Qt.point(0, window.table - 30)

		Lamp { anchoredPosition: "-410,240" }
		Image { anchoredPosition: "0,34"; sizeDelta: "320x82"; picture: "desk/foot"; takesTouches: false }
		Pressable {
			objectName: "head"
			anchoredPosition: "0,282"
			sizeDelta: "390x390"
			color: "transparent"
			onClicked: call("OnHeadInfoClick")

			Portrait { id: portrait; sizeDelta: "390x390" }
		}
		Figure { anchoredPosition: "370,116"; sizeDelta: "340x238"; figure: "desk/cat"; animation: "idle" }
		Pressable {
			objectName: "mail"
			anchoredPosition: Qt.point(-362, 122)
			sizeDelta: "324x261"
			color: "transparent"
			onClicked: call("OnOpenMailClick")

			Image { place: "fill"; picture: "desk/rack"; takesTouches: false }
			Label {
				place: "bottom"
				anchoredPosition: "0,36"
				sizeDelta: "158x40"
				text: "#profile_letters"
				align: "center"
				bold: true
				fontSize: 28
				smallestFontSize: Style.smallest
				color: Style.ink
			}
			Badge {
				id: mails
				objectName: "mailRedPoint"
				textName: "mailCount"
				active: false
				anchoredPosition: "-34,-34"
			}
		}
	}
	Column {
		place: "bottom"
		anchoredPosition: "0,180"
		align: "top"
		spacing: 20

		// The player's public profile, on a sheet that hangs over the table's edge.
		Column {
			id: sheet
			sizeDelta: "896x0"
			padding: [40, 8, 40, 28]
			spacing: 10
			align: "top"
			color: "white"
			gradient: [Style.paper, Style.parchment]
			shadowColor: Style.deepShadow
			shadowBlur: 26
			shadowOffset: "0,-12"
			takesTouches: true

			Node {
				place: "fill"
				Image {
					place: "top"
					anchoredPosition: "0,66"
					sizeDelta: "920x68"
					picture: "desk/fold"
					takesTouches: false
				}
				Icon_Button {
					objectName: "editButton"
					place: "top " + Style.end
					anchoredPosition: Qt.point(-24 * Style.forward, 36)
					icon: "quill"
					onClicked: call("OnHeadInfoClick")
				}
			}
			Title { id: name; objectName: "PlayerName"; sizeDelta: "640x0"; markup: false }
			Label {
				id: about
				objectName: "PlayerDes"
				sizeDelta: "800x0"
				markup: false
				font: "story"
				italic: Style.forward > 0
				fontSize: 38
				align: "center"
				color: Style.ink
			}
			Row {
				align: "center"
				spacing: 18

				Fact { icon: "globe"; id: region; textName: "PlayerPos"; color: Style.faintInk }
				Jewel {}
				Text {
					id: uid
					objectName: "PlayerUID"
					wraps: false
					// The name of a country may take most of the line.
					widest: Math.min(360, 670 - region.width)
					shortens: true
					fontSize: Style.caption
					color: Style.faintInk
				}
				Icon_Button {
					objectName: "copyButton"
					sizeDelta: "60x60"
					icon: "copy"
					onClicked: call("OnCopyClick")
				}
			}
		}
		Column {
			id: drawers
			align: "top"
			spacing: 8
			padding: [0, 0, 0, 24]

			Drawer {
				objectName: "Btn_Reward"
				isWide: true
				sizeDelta: "1000x150"
				text: "#profile_keep_safe"
				onClicked: call("OnSingInClick")

				Row {
					objectName: "RewardPanel"
					align: "center"
					spacing: 14
					Gain { id: diamonds; reward: "diamond"; textName: "rewardDiamonds" }
					Gain { id: keys; reward: "key"; textName: "rewardKeys" }
				}
			}
			Row {
				spacing: 8
				Drawer {
					objectName: "settings"
					sizeDelta: "328x136"
					text: "#settings"
					onClicked: call("OnSettingPanelClick")
				}
				Drawer {
					objectName: "privacy"
					sizeDelta: "328x136"
					text: "#settings_privacy"
					onClicked: call("OnPrivacyClick")
				}
				Drawer {
					objectName: "service"
					sizeDelta: "328x136"
					text: "#settings_terms"
					onClicked: call("OnServiceClick")
				}
			}
		}
	}
	Toggle_Group { id: tabs }
	Tab_Bar {
		place: "top"
		anchoredPosition: "0,-122"

		Tab {
			objectName: "ProfileSelect"
			sizeDelta: "310x72"
			group: tabs
			isNight: true
			text: "#profile_tab"
			checked: true
		}
		Tab {
			objectName: "AchievementSelect"
			sizeDelta: "310x72"
			group: tabs
			isNight: true
			text: "#achievements_tab"
			onToggled: call("OnAchievementTabChange", checked)
			Badge { objectName: "AchievementRedPoint"; active: false }
		}
	}
}
