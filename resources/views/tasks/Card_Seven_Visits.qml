import Game

// The shop's row for the reward of seven visits (Window_Daily_Reward).
Gift_Row {
	classes: ["Card_Seven_Visits"]
	text: "#shop_daily_gift"
	remark: "#shop_daily_gift_remark"
	reward: "diamond"

	function sample() { amount = "12"; isWaiting = true; time = "18:40:51" }
}
