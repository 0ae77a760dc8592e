import Game

// The receipt for the hour pass, with which everything in a story is free for an hour.
Window_Bought {
	thing: "rewards/hour_pass"
	thingSize: "520x470"
	heading: "#hour_pass_title"
	message: "#purchase_hour_pass"
}
