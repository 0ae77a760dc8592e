import QtQuick
import Game

// Even this letter has come to its end.
Window_Offer {
	title: "#nes_end_title"
	message: "#nes_end_message"
	isModal: true
	moon.sizeDelta: "760x760"

	subject: Node {
		objectName: "spine"
		anchoredPosition: "0,-20"
		sizeDelta: "1000x560"
		rotation: -4

		Image {
			place: "fill"
			picture: "offers/envelope_front"
			shadowColor: Style.deepShadow
			shadowBlur: 40
			shadowOffset: "0,-24"
			takesTouches: false
		}
		Image { place: "fill"; picture: "offers/envelope_closed"; takesTouches: false }
		Seal { anchoredPosition: "0,-130"; icon: "quill" }
	}
	Space {}
	Button { sizeDelta: "872x132"; text: "#button_ok"; onClicked: call("OnButtonClick") }
}
