import Game

// The mirror with three wings, as long as it shows everything three times.
Timer_Button { picture: "offers/mirror" }
