import QtQuick
import Game

// A prize under a cover that the finger rubs away.
Node {
	place: "fill"

	Image {
		place: "fill"
		gradient: [Style.night, Style.dusk]
	}
	Image {
		sizeDelta: "800x520"
		picture: "window/paper"
		pictureBorder: 100

		Turning_Light {
			sizeDelta: "500x500"
		}
		Image {
			sizeDelta: "240x240"
			picture: "effects/heart"
			color: Style.rose
		}
		Scratch_Image {
			classes: ["Surface_Scratch"]
			place: "fill"
			picture: "window/night"
			pictureBorder: 100
		}
	}
}
