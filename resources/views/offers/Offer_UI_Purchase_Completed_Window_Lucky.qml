import Game

// For the purse of the black cat.
Window_Receipt { person: ""; thing: "offers/cat" }
