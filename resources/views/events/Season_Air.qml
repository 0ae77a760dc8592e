import QtQuick
import Game

// Particles over the picture of a season: petals, fireflies, leaves or snow.
Particles {
	id: air

	// "Spring", "Summer", "Autumn" or "Winter".
	property string season: "Winter"

	readonly property var kind: ({
		Spring: {sprite: "effects/petal", colors: ["#ffd9e6", "#ffb9d0"], rate: 3, speed: "50,90", life: "4,6", size: "18,34", flutter: 0.4},
		Summer: {sprite: "effects/glow", colors: ["#fff3a8"], rate: 3, speed: "8,30", life: "5,8", size: "16,34", flutter: 0},
		Autumn: {sprite: "effects/petal", colors: ["#f3a13c", "#e0642c", "#ffc85c"], rate: 3, speed: "90,140", life: "2.5,3.5", size: "30,54", flutter: 0.5},
		Winter: {sprite: "effects/glow", colors: ["#ffffff"], rate: 20, speed: "60,110", life: "3,5", size: "10,28", flutter: 0}
	})[season] || {sprite: "effects/glow", colors: [Style.moon], rate: 2, speed: "20,40", life: "4,6", size: "10,20", flutter: 0}

	// High enough that no particle reaches the texts.
	anchoredPosition: "0,-330"
	sizeDelta: "1300x560"
	sprites: [kind.sprite]
	colors: kind.colors
	rate: kind.rate
	beginsFull: true
	lifetime: kind.life
	direction: season === "Summer" ? 60 : -100
	spread: 40
	speed: kind.speed
	size: kind.size
	angle: "0,360"
	spin: "-40,40"
	sway: 30
	flutter: kind.flutter
	alphas: [0, 0.9, 0.9, 0]
}
