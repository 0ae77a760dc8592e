import QtQuick
import Game

// Shows the effects that attract attention: light behind a reward, sparkles, a notice that slides in, and a button with
// a glare.
Node {
	place: "fill"

	function sample() {
		notice.call("FadeIn", message.text)
	}

	Image {
		place: "fill"
		gradient: [Style.night, Style.dusk]
	}
	Turning_Light {
		sizeDelta: "760x760"
	}
	Image {
		takesTouches: false
		sizeDelta: "300x300"
		picture: "effects/heart"
		color: Style.rose
	}
	Node {
		classes: ["Enabler_UI_Particles"]
		place: "fill"

		Particles {
			objectName: "particles"
			sizeDelta: "520x520"
			sprites: ["effects/sparkle"]
			colors: [Style.paleGold, Style.moon]
			rate: 8
			lifetime: "0.8,1.4"
			size: "40,90"
			spin: "-40,40"
			alphas: [0, 1, 0]
			sizes: [0.4, 1, 0.4]
		}
		Particles {
			objectName: "particles"
			place: "bottom stretch"
			sprites: ["effects/heart"]
			colors: [Style.rose, Style.lilac]
			rate: 3
			lifetime: "6,9"
			size: "30,70"
			speed: "120,240"
			sway: 40
			angle: "-20,20"
			alphas: [0, 0.9, 0.9, 0]
		}
	}
	Node {
		id: notice
		classes: ["Panel_Animated_Notification"]
		place: "top stretch"

		Node {
			objectName: "fadeIn"
			place: "top"
			anchoredPosition: "0,-60"
		}
		Node {
			objectName: "fadeOut"
			place: "top"
			anchoredPosition: "0,220"
		}
		Image {
			objectName: "panel"
			active: false
			place: "top"
			anchoredPosition: "0,220"
			sizeDelta: "900x150"
			radius: Style.corner
			color: Style.paper
			outlineWidth: 4
			outlineColor: Style.gold
			shadowColor: Style.shadow
			shadowBlur: Style.shadowBlur

			Body {
				id: message
				objectName: "notificationMessage"
				place: "fill"
				margin: Style.gap
				text: "#main_StayTuned"
				align: "center"
				smallestFontSize: Style.smallest
			}
		}
	}
	Button {
		objectName: "button_ok"
		place: "bottom"
		margin: 160
		text: "#button_ok"

		Glare {
			animationDelay: 0.5
			animationCycleTime: 2
		}
	}
}
