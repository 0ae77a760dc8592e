import Game

// The player gets flowers.
Window_Reward {
	reward: "flower"
}
