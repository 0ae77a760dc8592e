import QtQuick
import Game

// The device and the server remember different states of the game: the player keeps one of them.
Window_Frame {
	id: window
	classes: ["Conflict_UI_State"]
	isModal: true

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		local.header = words("This device", "هذا الجهاز")
		local.lastSave = "21.12.2026"
		local.chaptersPlayed = "14"
		local.diamonds = "85"
		local.keys = "2"
		local.tickets = "3"
		server.header = "Facebook"
		server.lastSave = "05.11.2026"
		server.chaptersPlayed = "37"
		server.diamonds = "1240"
		server.keys = "4"
		server.tickets = "1"
	}

	Image {
		place: "fill"
		sizeDelta: "0x600"
		gradient: [0.9, 0.9, 0.97, 1, 1].map(part => Qt.alpha(Style.night, part))
		takesTouches: true
	}
	Node {
		anchoredPosition: "0,-90"
		scale: Math.min(1.1, window.height / 1920)

		Moon { anchoredPosition: "0,490"; sizeDelta: "440x440" }
		Row {
			pivot: "0.5,1"
			anchoredPosition: "0,68"
			align: "top"
			spacing: 30
			State_Card { id: local; objectName: "localStateUI"; operation: "OnResolveInLocalClick" }
			State_Card { id: server; objectName: "serverStateUI"; operation: "OnResolveInServerClick" }
		}
		// The two ribbons end at the slots of the cards.
		Image {
			pivot: "0.5,0"
			anchoredPosition: "0,44"
			sizeDelta: "960x683"
			scaleX: Style.forward
			picture: "creatures/two_ribbons"
			takesTouches: false
		}
	}
	Column {
		place: "top"
		anchoredPosition: "0,-70"
		align: "top"
		spacing: Style.smallGap

		Display { sizeDelta: "980x0"; fontSize: 68; text: "#conflict_title" }
		Body { sizeDelta: "860x0"; align: "center"; text: "#conflict_message"; color: Style.moon }
	}
	Node {
		objectName: "cancelButtonContainer"
		place: "bottom"
		anchoredPosition: "0,60"
		sizeDelta: "872x88"

		Button {
			objectName: "cancelButton"
			kind: "quiet"
			isNight: true
			sizeDelta: "872x88"
			text: "#conflict_cancel"
			onClicked: call("OnCancelPressed")
		}
	}
}
