import Game

Weather_rain {
	sizeDelta: "4.6x6"
	pivot: "0,-0.25"
	rate: 560
}
