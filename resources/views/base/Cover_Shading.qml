import Game

// Darkens the foot of a picture, so that words can be read on it.
Image {
	active: false
	place: "bottom stretch"
	sizeDelta: "0x900"
	gradient: ["#00190b33", "#e0190b33"]
}
