import QtQuick
import Game

// How players see one another: the picture that somebody has chosen, in the frame around it. Its place is that of the
// picture; what adorns the frame reaches beyond it.
Node {
	id: portrait

	// A picture of portraits/ and a drawing of resources/pictures/frames.
	property string face: "portraits/1"
	property string frame: "frames/1"

	sizeDelta: "144x144"

	Image {
		objectName: "PlayerHeadIcon"
		place: "fill"
		radius: 500
		fit: "cover"
		picture: portrait.face
		takesTouches: false
	}
	Image {
		// The hole of a frame is 300 of its 480. Never 0: it would take the size of its picture.
		readonly property real breadth: Math.max(1, portrait.width * 1.58)

		objectName: "PlayerHeadFrame"
		place: "center"
		sizeDelta: Qt.size(breadth, breadth)
		picture: portrait.frame
		shadowColor: Style.shadow
		shadowBlur: portrait.width * 0.08
		shadowOffset: Qt.point(0, -portrait.width * 0.03)
		takesTouches: false
	}
}
