import Game

// The evening bag: a small pack for the first day.
Window_Starter_Pack { title: "#starter_pack_title"; picture: "offers/evening_bag" }
