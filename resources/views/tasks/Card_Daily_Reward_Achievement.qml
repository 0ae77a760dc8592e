import Game

// The shop's row for the present that the player gets every six hours.
Gift_Row {
	classes: ["Card_Daily_Reward_Achievement"]
	text: "#achievement_daily_reward"
	remark: "#shop_drawer_remark"

	function sample() { amount = "10"; time = "04:12:09" }
}
