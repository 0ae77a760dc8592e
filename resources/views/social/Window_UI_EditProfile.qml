import QtQuick
import Game

// Lets the player edit the profile that other readers see.
Window_Screen {
	id: window
	classes: ["Window_UI_EditProfile"]
	title: "#profile_edit_title"
	closeOperation: "Close"

	readonly property int nameLimit: name.limit
	readonly property int aboutLimit: about.limit

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		portrait.face = "portraits/11"
		portrait.frame = "frames/8"
		name.text = words("Henrietta", "هنرييتا")
		nameCount.text = "9/20"
		about.text = words("Reads the last page first.", "تقرأ الصفحة الأخيرة أولًا.")
		aboutCount.text = "26/60"
		region.text = words("Portugal", "البرتغال")
	}

	// The edge of the desk from the settings page.
	Image {
		place: "bottom"
		anchoredPosition: "0,60"
		sizeDelta: "1440x120"
		picture: "desk/edge"
		takesTouches: false
	}
	Image {
		place: "bottom stretch"
		anchoredPosition: "0,-300"
		sizeDelta: "0x361"
		color: Style.wood[0]
		takesTouches: false
	}
	Node {
		place: "bottom"
		anchoredPosition: "0,140"
		Lamp { anchoredPosition: "-300,216" }
		Figure { anchoredPosition: "230,120"; sizeDelta: "400x280"; figure: "desk/cat"; animation: "idle" }
	}
	Paper {
		place: "top"
		anchoredPosition: "0,-330"
		sizeDelta: "1000x0"
		padding: [Style.margin, 250, Style.margin, 50]
		spacing: 14
		shadowColor: Style.deepShadow
		shadowBlur: 60

		Text_Field {
			id: name
			objectName: "NameInputField"
			isSigned: true
			sizeDelta: "720x120"
			limit: 20
			placeholder: "#PF_NNN_D"
		}
		Text { id: nameCount; objectName: "PlayerNameCount"; fontSize: 28; color: Style.faintInk }
		Node {
			sizeDelta: "872x64"
			Caption { place: Style.start; text: "#profile_about" }
			Text { id: aboutCount; objectName: "PlayerDesCount"; place: Style.end; fontSize: 28; color: Style.faintInk }
		}
		Text_Field {
			id: about
			objectName: "DesInputField"
			sizeDelta: "872x110"
			font: "story"
			fontSize: 38
			limit: 60
			placeholder: "#PF_EP_IBIOH_D"
		}
		Space { sizeDelta: "0x12" }
		List_Row {
			objectName: "region"
			isFirst: true
			sizeDelta: "872x132"
			icon: "globe"
			text: "#profile_region"
			onClicked: call("OnRegionClick")
			Label {
				id: region
				objectName: "PlayerRegion"
				wraps: false
				widest: 360
				shortens: true
				fontSize: 36
				color: Style.plum
			}
			Icon { name: Style.forward > 0 ? "next" : "back"; sizeDelta: "40x40"; color: Style.faintInk }
		}
		Node {
			place: "fill"
			Pressable {
				objectName: "head"
				place: "top"
				anchoredPosition: "0,140"
				sizeDelta: "340x340"
				color: "transparent"
				onClicked: call("OnHeadClick")

				Portrait { id: portrait; sizeDelta: "340x340" }
				Icon_Button {
					objectName: "changeHead"
					place: "bottom " + Style.end
					anchoredPosition: Qt.point(30 * Style.forward, -14)
					icon: "quill"
					onClicked: call("OnHeadClick")
				}
			}
		}
	}
}
