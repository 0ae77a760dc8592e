import QtQuick
import Game

// Particles that fall through the lobby. Each effect has the name by which a Lobby_Effect chooses it, such as "Winter".
Node {
	component Fall: Season_Air {
		objectName: season
		active: false
		place: "top stretch"
		anchoredPosition: "0,60"
		sizeDelta: "0x40"
		beginsFull: false
		lifetime: "9,13"
		speed: "150,230"
		direction: -95
		spread: 16
		alphas: [0, 0.9, 0.9, 0.8, 0]
	}

	classes: ["Lobby_Air"]
	place: "fill"

	function sample() { snow.active = true }

	Fall { id: snow; season: "Winter"; rate: 3.5 }
	Fall { season: "Autumn"; rate: 1.6 }
	// Fireflies don't fall.
	Season_Air {
		objectName: season
		active: false
		season: "Summer"
		place: "fill"
		anchoredPosition: "0,0"
		sizeDelta: "0x0"
		beginsFull: false
	}
	Fall {
		objectName: "Hearts"
		sprites: ["effects/heart"]
		colors: [Style.rose, "#ff9fc0"]
		rate: 1.6
		size: "26,50"
		angle: "-25,25"
		spin: "-15,15"
		flutter: 0.15
	}
}
