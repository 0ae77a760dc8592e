import QtQuick
import Game

// The never-ending sale, drawn as a letter: one pack after the other comes out of the envelope as a postscript. Most
// are free.
Window_Frame {
	classes: ["Window_UI_Nes_Main"]
	isModal: true

	function sample() {
		timer.text = "47:12:30"
		one.price = Style.forward > 0 ? "Free" : "مجانًا"
		one.isFree = three.isFree = true
		one.sample([["diamond", "5"], ["choice_ticket", "1"]])
		two.price = "$4.99"
		two.sample([["key", "8"], ["outfit_ticket", "3"]])
		three.price = Style.forward > 0 ? "Free" : "مجانًا"
		three.sample([["diamond", "12"]])
	}

	// A flap of the envelope, which turns about the envelope's edge.
	component Flap: Image { place: "fill"; pivot: "0.5,0.66"; takesTouches: false }

	Image { place: "fill"; sizeDelta: "0x600"; gradient: [Style.night, Style.dusk, Style.plum]; takesTouches: true }
	Image {
		place: "bottom"
		anchoredPosition: "0,-500"
		sizeDelta: "1700x1500"
		picture: "effects/glow"
		color: Style.lilac
		takesTouches: false
	}
	Column {
		place: "top"
		anchoredPosition: "0,-76"
		align: "top"
		spacing: 10
		Display { sizeDelta: "900x0"; text: "#nes_title"; fontSize: 84 }
		Timer_Label {
			id: timer
			objectName: "countdown"
			clockName: "timerArrow"
			format: "#nes_offer_timer"
			color: Style.paleGold
		}
	}
	Node {
		place: "bottom"
		sizeDelta: "1000x560"
		anchoredPosition: "0,30"

		Node {
			objectName: "envelopeZBack"
			sizeDelta: "1000x560"

			Image { place: "fill"; picture: "offers/envelope_back"; takesTouches: false }
			Flap { objectName: "envelopeTopOpened"; picture: "offers/envelope_open"; scale: 0 }
		}
		Nes_Card { id: three; anchoredPosition: "0,400"; scale: 0.92; isLocked: true; text: "#nes_ps_3" }
		Nes_Card { id: two; anchoredPosition: "0,710"; scale: 0.96; isLocked: true; text: "#nes_ps_2" }
		Nes_Card { id: one; anchoredPosition: "0,1034"; text: "#nes_ps_1" }
		Pressable {
			objectName: "envelope"
			sizeDelta: "1000x560"
			color: "transparent"
			onClicked: call("OnEnvelopeClick")
			Image { place: "fill"; picture: "offers/envelope_front"; takesTouches: false }
			Flap { objectName: "envelopeTopClosed"; picture: "offers/envelope_closed" }
			Icon { place: "bottom " + Style.end; margin: 40; name: "help"; sizeDelta: "56x56"; color: Style.violet }
		}
		// The end of the empty envelope's way out, and the start of the next one's way in.
		Node { objectName: "envelopeOutToPoint"; anchoredPosition: Qt.point(1300 * Style.forward, 0) }
		Node { objectName: "envelopeInFromPoint"; anchoredPosition: Qt.point(-1300 * Style.forward, 0) }
	}
	Icon_Button {
		objectName: "closeButton"
		isNight: true
		place: "top " + Style.end
		margin: Style.edge
		icon: "close"
		onClicked: call("Close")
	}
}
