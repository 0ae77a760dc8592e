import Game

// Shows the diamonds that members get each day.
Window_Receipt { person: ""; thing: "shop/opera_glasses" }
