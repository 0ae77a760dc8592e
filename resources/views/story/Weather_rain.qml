import Game

// Rain beside a platform, to the right of its roof, in units of the story's world.
Particles {
	sizeDelta: "3x6"
	pivot: "-0.58,-0.25"
	sprites: ["effects/rain"]
	colors: [Style.moon]
	rate: 420
	lifetime: "0.3,0.55"
	speed: "9,13"
	direction: -98
	angle: "-8,-8"
	size: "0.3,1.1"
	alphas: [0, 0.55, 0]
}
