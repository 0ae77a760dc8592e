import Game

// For a postscript of the letter without end.
Window_Receipt { person: ""; thing: "offers/letter"; creature.animation: "loop" }
