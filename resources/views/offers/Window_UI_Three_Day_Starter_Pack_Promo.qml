import Game

// The carpet bag: a pack for three days.
Window_Starter_Pack { title: "#three_day_pack_title"; picture: "offers/carpet_bag" }
