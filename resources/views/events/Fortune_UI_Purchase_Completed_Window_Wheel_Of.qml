import Game

// Shown only when buying a spin has failed. After a purchase the wheel spins at once.
Window_Bought { thing: "events/fortune" }
