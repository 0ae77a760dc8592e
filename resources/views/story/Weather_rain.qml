import Game

// Rain over a place of the story, in units of its world.
Particles {
	sizeDelta: "9x12"
	sprites: ["effects/rain"]
	colors: [Style.moon]
	rate: 90
	beginsFull: true
	lifetime: "0.5,0.9"
	speed: "9,13"
	direction: -94
	angle: "-4,-4"
	size: "0.7,1.3"
	alphas: [0, 0.35, 0]
}
