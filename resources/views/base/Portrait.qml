import QtQuick
import Game

// A player's portrait: the picture that he has chosen, and a frame around it. The element has the picture's size; the
// frame's ornaments reach beyond it.
Node {
	id: portrait

	// A picture in portraits/ and a drawing in resources/pictures/frames.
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
		// The opening of a frame is 300 wide, the whole drawing 480. Never 0: the image would take the size of its
		// picture.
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
