import Game

// Tells a player who doesn't go on that a tap continues the story.
Node {
	classes: ["Panel_Tap_To_Continue"]
	place: "fill"
	blocksTouches: false

	function sample() { opacity = 1 }

	Caption {
		place: "bottom"
		anchoredPosition: "0,64"
		text: "#name_hint"
		color: Style.moon
		shadowColor: Style.deepShadow
		shadowBlur: 12
	}
}
