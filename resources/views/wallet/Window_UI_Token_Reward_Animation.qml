import Game

// Leaves that the player gets.
Window_Reward { reward: "token" }
