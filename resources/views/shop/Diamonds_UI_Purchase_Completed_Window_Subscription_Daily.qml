import Game

// What members find in their box each day.
Window_Receipt { person: ""; thing: "shop/opera_glasses" }
