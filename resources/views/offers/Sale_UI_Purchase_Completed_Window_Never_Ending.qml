import Game

// The receipt for a pack of the never-ending sale.
Window_Receipt { person: ""; thing: "offers/letter"; creature.animation: "loop" }
