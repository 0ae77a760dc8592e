import QtQuick
import Game

// Shown while a chapter loads: the book's picture, and the progress.
Node {
	classes: ["Screen_Chapter_Loading"]
	place: "fill"

	function sample() {
		progress.sample()
		cover.picture = "lobby/mere"
		cover.active = shading.active = true
	}

	// Also under the notch.
	Image {
		objectName: "shade"
		place: "fill"
		gradient: [Style.night, Style.dusk, Style.night]
		takesTouches: true

		Spinner_Loading {
			active: !cover.active
			anchoredPosition: "0,120"
		}
		Image {
			id: cover
			objectName: "cover"
			active: false
			place: "fill"
			fit: "cover"
		}
		Cover_Shading { id: shading; objectName: "coverShading" }
	}
	Loading_Progress { id: progress }
}
