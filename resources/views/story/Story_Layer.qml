import Game

// A piece of a person in a chapter: hair, a coat, a face. Its look says what it shows, and where.
Image {
	// Where the person fades out, if they do.
	property point foot

	active: false
	takesTouches: false
	fadeOut: foot.y > 0 ? Qt.point(foot.x - y, foot.y - y) : "0,0"
}
