import Game

// The receipt for most of what the shop sells.
Window_Receipt {}
