import Game

// The receipt for the day pass, with which one story is free for a day.
Window_Bought {
	thing: "rewards/day_pass"
	thingSize: "520x470"
	heading: "#day_pass_title"
	message: "#purchase_day_pass"
}
