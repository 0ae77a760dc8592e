import Game

// The receipt for the lucky offer, the purse of a black cat.
Window_Receipt { person: ""; thing: "offers/cat" }
