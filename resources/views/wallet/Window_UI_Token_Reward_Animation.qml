import Game

// Shows tokens that the player gets.
Window_Reward { reward: "token" }
