import Game

// Tickets for choices that the player gets.
Window_Reward { reward: "choice_ticket" }
