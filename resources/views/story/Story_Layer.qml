import Game

// One layer of a character in a chapter, such as the hair, a coat or the face. The layer's look sets its picture and
// place.
Image {
	// The heights between which the character fades out, or 0 for no fading.
	property point foot

	active: false
	takesTouches: false
	fadeOut: foot.y > 0 ? Qt.point(foot.x - y, foot.y - y) : "0,0"
}
