import QtQuick
import Game

// The splash screen: a drawing over the whole screen, and how far the loading is.
Node {
	id: splash

	classes: ["Window_Splash_Loading"]
	place: "fill"

	function sample() { progress.sample() }

	Node {
		objectName: "splashCover"
		classes: ["SplashLoadingCoverConfig"]
		property string picture: "splash/quillmere"
	}
	Node {
		objectName: "splashCover"
		classes: ["SplashLoadingCoverConfig"]
		property string bookId: "waltz1"
		property string picture: "splash/waltz"
	}
	Node {
		objectName: "splashCover"
		classes: ["SplashLoadingCoverConfig"]
		property string bookId: "starlight1"
		property string picture: "splash/starlight"
	}
	// Also under the notch.
	Node {
		objectName: "shade"
		place: "fill"

		Image {
			id: background
			objectName: "bgImg"
			place: "fill"
			picture: "splash/quillmere"
			fit: "cover"
			takesTouches: true
		}
		Cover_Shading { id: shading; objectName: "shading" }
		// Only the game's own picture has room for the words, and on a tablet it reaches below them too.
		Cover_Shading { active: !shading.active && (splash.width > 1200 || background.picture !== "splash/quillmere") }
	}
	// Above the moon, which is larger on a tablet. The cover of a book has a name of its own.
	Image {
		active: !shading.active
		place: "top"
		anchoredPosition: Qt.point(0, (splash.width - 1080) / 3 - 160)
		picture: "splash/name"
		takesTouches: false
	}
	Loading_Progress { id: progress }
}
