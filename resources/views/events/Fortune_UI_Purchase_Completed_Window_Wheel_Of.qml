import Game

// Shown only when buying a spin has failed. After a purchase the wheel opens instead.
Window_Bought { thing: "events/fortune" }
