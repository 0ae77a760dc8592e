import Game

// The way to the moon that grows full in seven visits.
Gift_Row {
	classes: ["Card_Seven_Visits"]
	text: "#shop_daily_gift"
	remark: "#shop_daily_gift_remark"
	reward: "diamond"

	function sample() { amount = "12"; isWaiting = true; time = "18:40:51" }
}
