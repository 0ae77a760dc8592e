import Game

// Tickets for outfits that the player gets.
Window_Reward { reward: "outfit_ticket" }
