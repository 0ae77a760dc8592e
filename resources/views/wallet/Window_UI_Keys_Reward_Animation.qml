import Game

// Keys that the player gets.
Window_Reward { reward: "key" }
