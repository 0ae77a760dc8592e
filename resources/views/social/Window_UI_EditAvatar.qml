import QtQuick
import Game

// Lets the player choose his portrait and its frame. The selected one is shown large at the top.
Node {
	id: window
	classes: ["Window_UI_EditAvatar", "Window_Common_Closable"]
	place: "fill"

	function sample() {
		preview.picture = "portraits/13"
		frame.picture = "frames/7"
		name.text = Style.forward > 0 ? "Number Nine" : "رقم تسعة"
		diamonds.amount = "1250"
		save.active = true
		faceItems.itemAt(10).isMine = true
		faceItems.itemAt(12).isChosen = true
		frameItems.itemAt(6).isChosen = true
		frameItems.itemAt(7).isMine = true
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky; takesTouches: true }
	Node {
		place: "top"
		anchoredPosition: "0,-400"
		Turning_Light { sizeDelta: "1200x1200"; color: Style.lilac; opacity: 0.3 }
		Image {
			id: preview
			objectName: "PlayerHeadIcon"
			sizeDelta: "336x336"
			radius: 168
			fit: "cover"
			picture: "portraits/1"
			takesTouches: false
		}
		Image {
			id: frame
			objectName: "PlayerHeadFrame"
			sizeDelta: "531x531"
			picture: "frames/1"
			takesTouches: false
		}
	}
	Column {
		place: "top"
		anchoredPosition: "0,-664"
		align: "top"
		spacing: 2
		Display { id: name; objectName: "PlayerAvatarName"; sizeDelta: "960x0"; fontSize: 60 }
		Caption {
			objectName: "FrameDesc"
			sizeDelta: "900x0"
			text: "#AvatotFrame_D_Free"
			align: "center"
			color: Style.faintMoon
		}
	}
	Toggle_Group { id: tabs }
	Tab_Bar {
		place: "top"
		anchoredPosition: "0,-812"
		Tab {
			id: faces
			objectName: "AvatarSelect"
			group: tabs
			isNight: true
			text: "#avatar_portraits"
			checked: true
			onToggled: call("OnTabClick")
		}
		Tab {
			id: frames
			objectName: "FrameSelect"
			group: tabs
			isNight: true
			text: "#avatar_frames"
		}
	}
	Node {
		anchorMin: "0,0"
		anchorMax: "1,1"
		anchoredPosition: "0,-361"
		sizeDelta: "0x-1102"

		Scroll_View {
			objectName: "HeadCotent"
			active: faces.checked
			place: "fill"
			Grid {
				place: "top"
				sizeDelta: "1000x0"
				padding: [0, 40, 0, 60]
				columns: 4
				cellSize: "250x224"
				Repeater {
					id: faceItems
					model: 24
					Head_Item { objectName: "HeadItems"; drawing: "portraits/" + (index + 1) }
				}
			}
		}
		Scroll_View {
			objectName: "FrameContent"
			active: frames.checked
			place: "fill"
			Grid {
				place: "top"
				sizeDelta: "1000x0"
				padding: [0, 40, 0, 60]
				columns: 3
				cellSize: "333x306"
				Repeater {
					id: frameItems
					model: 12
					Head_Item {
						objectName: "FrameItems"
						isFrame: true
						face: preview.picture
						drawing: "frames/" + (index + 1)
					}
				}
			}
		}
		// Fades out the list where it scrolls below the tabs.
		Image {
			place: "top stretch"
			sizeDelta: "0x60"
			gradient: [...Style.nightfall].reverse()
			takesTouches: false
		}
	}
	// Fades out the list above the button.
	Image {
		place: "bottom stretch"
		sizeDelta: "0x260"
		gradient: [...Style.nightfall, ...Array(12).fill(Style.night)]
		takesTouches: false
	}
	Button {
		id: save
		objectName: "Btn_SaveInfo"
		active: false
		isNight: true
		place: "bottom"
		anchoredPosition: "0,48"
		sizeDelta: "872x124"
		text: "#avatar_save"
		onClicked: call("OnSavaHeadChangeClick")
	}
	Top_Bar {
		Icon_Button {
			objectName: "closeButton"
			isNight: true
			place: Style.start
			sizeDelta: "68x68"
			icon: Style.forward > 0 ? "back" : "next"
			onClicked: call("Close")
		}
		Currency_Chip { id: diamonds; objectName: "DiamonsCount"; place: Style.end; onClicked: call("OnDiamondsClick") }
	}
}
