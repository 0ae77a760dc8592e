import Game

// An hour in which everything in a story is free.
Window_Bought {
	thing: "rewards/hour_pass"
	thingSize: "520x470"
	heading: "#hour_pass_title"
	message: "#purchase_hour_pass"
}
