import QtQuick
import Game

// A notice that slides across the screen when a player has given a book many flowers. For very many, a boat comes too.
Node {
	id: notice
	classes: ["Window_UI_Flower_Notice"]
	place: "fill"
	blocksTouches: false

	function sample() {
		info.text = Style.forward > 0 ? "Odette sends 999 flowers to “Salt & Starlight”."
			: "أوديت: 999 زهرة إلى «ملح ونجوم»."
		boat.active = true
	}

	Node {
		id: boat
		objectName: "SpineMode"
		active: false
		// Below all words and faces.
		place: "bottom"
		anchoredPosition: "0,190"
		scale: 0.42

		Turning_Light { sizeDelta: "1100x1100"; color: Style.gold; opacity: 0.4 }
		Figure { anchoredPosition: "0,-32"; sizeDelta: "570x570"; figure: "flowers/boat"; animation: "idle" }
		Particles {
			sizeDelta: "1000x60"
			anchoredPosition: "0,360"
			sprites: ["effects/petal"]
			colors: [Style.moon, Style.dawn[2], Style.rose]
			rate: 14
			duration: 3
			lifetime: "2,4"
			size: "24,54"
			direction: -90
			spread: 40
			speed: "120,260"
			alphas: [0, 1, 1, 0]
		}
	}
	Node {
		place: "top stretch"
		anchoredPosition: "0,-20"
		sizeDelta: "0x96"

		Image {
			place: "fill"
			gradient: Style.velvet
			outlineWidth: 0
			shadowColor: Style.deepShadow
			shadowBlur: 24
			takesTouches: false
			Image { place: "top stretch"; sizeDelta: "0x3"; color: Style.gold; takesTouches: false }
			Image { place: "bottom stretch"; sizeDelta: "0x3"; color: Style.gold; takesTouches: false }
		}
		Node {
			place: "fill"
			clip: true
			Node {
				objectName: "InfoText"
				place: "fill"
				Text { id: info; objectName: "NoticeInfo"; wraps: false; bold: true; fontSize: 38; color: Style.moon }
			}
		}
		Image {
			place: Style.start
			margin: -26
			sizeDelta: "116x116"
			picture: "rewards/flower"
			rotation: 12
			takesTouches: false
		}
		Image {
			place: Style.end
			margin: -26
			sizeDelta: "116x116"
			picture: "rewards/flower"
			rotation: -20
			takesTouches: false
		}
	}
}
