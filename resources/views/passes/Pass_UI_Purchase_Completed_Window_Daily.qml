import Game

// A day in which one story is free.
Window_Bought {
	thing: "rewards/day_pass"
	thingSize: "520x470"
	heading: "#day_pass_title"
	message: "#purchase_day_pass"
}
