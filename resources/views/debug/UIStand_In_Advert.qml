import QtQuick
import Game

// Stands in for the adverts that a phone would load. The player gets the reward if he watches it to the end.
Node {
	id: advert
	place: "fill"
	classes: ["Advert_Page"]

	function sample() {
		time.text = "12"
		ring.fill = 0.6
	}

	Image {
		place: "fill"
		sizeDelta: "0x600"
		gradient: [Style.night, Style.dusk, Style.dayPass[0], Style.dawn[2]]
		takesTouches: true
	}
	Node {
		anchoredPosition: "0,170"
		scale: Math.min(1.1, advert.height / 1900)
		Turning_Light { sizeDelta: "1700x1700"; color: Style.paleGold; opacity: 0.35 }
		Image {
			anchoredPosition: "30,0"
			sizeDelta: "860x769"
			picture: "creatures/canned_moonlight"
			takesTouches: false
		}
	}
	Column {
		place: "top"
		anchoredPosition: "0,-190"
		align: "top"
		Display { sizeDelta: "1000x0"; fontSize: 104; text: "#advert_name" }
	}
	Column {
		place: "bottom"
		anchoredPosition: "0,64"
		align: "top"
		spacing: 30

		Label {
			sizeDelta: "820x0"
			text: "#advert_slogan"
			font: "story"
			italic: Style.forward > 0
			fontSize: 44
			align: "center"
			color: Style.night
		}
		Button {
			objectName: "take"
			active: false
			sizeDelta: "872x124"
			text: "#advert_take"
			onClicked: call("OnTakePressed")
		}
		Node {
			sizeDelta: "872x215"
			Figure {
				place: "bottom"
				anchoredPosition: "0,-10"
				sizeDelta: "300x235"
				figure: "creatures/cat_film"
				animation: "idle"
			}
		}
		Row {
			align: "center"
			spacing: 14
			padding: [26, 8, 30, 10]
			radius: 32
			color: Style.glass
			Icon { name: "info"; sizeDelta: "40x40"; color: Style.paleGold }
			Label { wraps: false; text: "#sandbox_advert"; fontSize: 30; color: Style.moon }
		}
	}
	Top_Bar {
		Icon_Button {
			objectName: "close"
			isNight: true
			place: Style.end
			sizeDelta: "76x76"
			icon: "close"
			onClicked: call("OnClosePressed")
		}
		Node {
			objectName: "waiting"
			place: Style.start
			sizeDelta: "96x96"
			Image {
				id: ring
				objectName: "ring"
				sizeDelta: "96x96"
				radius: 48
				gradient: [Style.paleGold, Style.gold]
				fillFrom: "counter-clockwise"
				takesTouches: false

				Image { place: "fill"; margin: 10; radius: 38; color: Style.night; takesTouches: false }
			}
			Text { id: time; objectName: "seconds"; bold: true; fontSize: 36; color: Style.moon }
		}
	}
}
