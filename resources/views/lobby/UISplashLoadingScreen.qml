import QtQuick
import Game

// The splash screen: a drawing over the whole screen, and how far the loading is.
Node {
	classes: ["Window_Splash_Loading"]
	place: "fill"

	function sample() { progress.sample() }

	Node {
		objectName: "splashCover"
		classes: ["SplashLoadingCoverConfig"]
		property string picture: "splash/quillmere"
	}
	// Also under the notch.
	Node {
		objectName: "shade"
		place: "fill"

		Image {
			objectName: "bgImg"
			place: "fill"
			picture: "splash/quillmere"
			fit: "cover"
			takesTouches: true
		}
		Cover_Shading { objectName: "shading" }
	}
	Loading_Progress { id: progress }
}
