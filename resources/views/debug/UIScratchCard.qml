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
		radius: Style.corner
		gradient: [Style.paper, Style.parchment]

		Image {
			sizeDelta: "260x260"
			picture: "effects/heart"
			color: Style.rose
		}
		Scratch_Image {
			classes: ["Surface_Scratch"]
			place: "fill"
			radius: Style.corner
			gradient: [Style.paleGold, Style.gold]
		}
	}
}
