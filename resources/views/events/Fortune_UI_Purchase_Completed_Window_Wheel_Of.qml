import Game

// Only when a spin could not be bought: otherwise the wheel turns at once.
Window_Bought { thing: "events/fortune" }
