import Game

// A piece of a person in a chapter: hair, a coat, a face. Its look says what it shows, and where.
Image {
	active: false
	takesTouches: false
}
