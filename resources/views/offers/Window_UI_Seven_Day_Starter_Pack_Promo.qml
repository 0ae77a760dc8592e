import Game

// The trunk: a pack for seven days.
Window_Starter_Pack { title: "#seven_day_pack_title"; picture: "offers/trunk" }
