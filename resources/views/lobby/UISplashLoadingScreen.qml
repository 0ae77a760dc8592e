import QtQuick
import Game

// The splash screen: a drawing over the whole screen, and the progress of the loading.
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
	// Also under the notch. Its colour covers the game until the picture is unpacked.
	Image {
		objectName: "shade"
		place: "fill"
		color: Style.night

		Image {
			id: background
			objectName: "bgImg"
			place: "fill"
			picture: "splash/quillmere"
			fit: "cover"
			takesTouches: true
		}
		Cover_Shading { id: shading; objectName: "shading" }
		// Darkens the picture behind the texts.
		Cover_Shading { active: !shading.active }
		// The game's own picture needs that only on a tablet. It fades when another one is chosen, soon after the start.
		Image {
			opacity: background.picture === "splash/quillmere" ? 1 : 0
			place: "fill"
			picture: "splash/quillmere"
			fit: "cover"

			Behavior on opacity { enabled: splash.active; NumberAnimation { duration: 400 } }
			Cover_Shading { active: splash.width > 1200 }
		}
	}
	// The game's name, above the moon in the picture, which is larger on a tablet. Pictures of books have a title of
	// their own.
	Image {
		active: !shading.active
		place: "top"
		anchoredPosition: Qt.point(0, (splash.width - 1080) / 3 - 160)
		picture: "splash/name"
		takesTouches: false
	}
	Loading_Progress { id: progress }
}
