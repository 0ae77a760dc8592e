import Game

// Tickets for hair that the player gets.
Window_Reward { reward: "haircut_ticket" }
