/*
 * Checks which bundle of diamonds a player is offered, depending on what he has paid, what he did
 * with the last bundle and what the remote configuration holds. Each step waits, builds the model
 * anew as the next run would, and reads the diamonds on its card, with 0 for no card. A bundle
 * that runs out is followed by a smaller one, and one that is bought by a larger one after a
 * pause.
 */
#include "offers/target_bundles.h"

#include "offers_test.h"
#include "shop/product_grants.h"

namespace
{
constexpr char packs[] = R"({"packs": [
	{"diamondsNum": 70, "sku": "com.orvane.quillmere.4_99_dollars", "durationHours": 120, "maxPaygroup": 1},
	{"diamondsNum": 170, "sku": "com.orvane.quillmere.9_99_dollars", "durationHours": 120, "cooldownHours": 48,
		"maxPaygroup": 2, "bonus": 15},
	{"diamondsNum": 420, "sku": "com.orvane.quillmere.24_99_dollars", "durationHours": 120, "maxPaygroup": 4}]})";

struct Target_Bundles : Offers_Test
{
	Target_Bundles() { Configure(packs); }
	// A new value takes effect with the next DiamondsAfter, which builds the model again.
	static void Configure(const char* value) { remote_config::GetSandbox().remoteValues["target_bundles"] = value; }
	// The diamonds of the bundle that the next run of the game offers.
	int DiamondsAfter(Time_Span time)
	{
		Wait(time);
		auto& bundles = Add<Proxy_Target_Bundles>();
		bundles.TryToActivate();
		const auto card = bundles.FindCard("");
		return card ? card->offer->purchase.diamonds : 0;
	}
	Proxy_Target_Bundles& bundles() { return Get<Proxy_Target_Bundles>(facade); }
};
}

TEST_F(Target_Bundles, FitWhatThePlayerHasPaid)
{
	EXPECT_EQ(DiamondsAfter(Hours(0)), 0) << "nothing so far";
	Pay("com.orvane.quillmere.99_99_dollars");
	EXPECT_EQ(DiamondsAfter(Hours(0)), 420);
	// The bundle lasts 120 hours: it is still there after 119, and after 121 the next smaller one
	// has come.
	EXPECT_EQ(DiamondsAfter(Hours(119)), 420);
	EXPECT_EQ(DiamondsAfter(Hours(2)), 170) << "a smaller one";

	const Executor_Purchase purchase = bundles().FindCard("")->offer->purchase;
	bundles().OnOfferBought(purchase);
	// The second report of the same purchase must not count again. The pause is the 48 hours of
	// the bought bundle, so there is nothing after 47 hours and the larger bundle after 49.
	bundles().OnOfferBought(purchase);
	EXPECT_EQ(DiamondsAfter(Hours(47)), 0);
	EXPECT_EQ(DiamondsAfter(Hours(2)), 420);
	// The old purchase is reported once more while the bundle of 420 is running, and must not end
	// that one.
	bundles().OnOfferBought(purchase);
	EXPECT_TRUE(bundles().IsActive()) << "this one he hasn't bought";
}

TEST_F(Target_Bundles, TheSmallestStaysAsLongAsThePlayerCounts)
{
	Pay("com.orvane.quillmere.1_99_dollars");
	EXPECT_EQ(DiamondsAfter(Hours(0)), 70);
	const Date end = bundles().data.offerEnd;
	// No smaller bundle could follow, so this one ends when the player's payments stop counting,
	// not after its 120 hours. Another payment may move that date, but never to an earlier one.
	EXPECT_EQ(end, wallet().GetDateOfZeroPaymentGroup());
	Pay("com.orvane.quillmere.1_99_dollars");
	bundles().OnAnyPurchaseCompleted({});
	EXPECT_GE(bundles().data.offerEnd, end);
}

TEST_F(Target_Bundles, HoldMoreThanTheShopSellsForTheSamePrice)
{
	// A newly made Sandbox has the default configuration, not the value that the fixture has put
	// into the shared one.
	const auto sample =
		json::ReadRecord<Config_Target_Bundles>(remote_config::Sandbox().remoteValues.at("target_bundles"));
	const Proxy_Purchase_Executors plain(facade);
	for (const VO_Target_Bundle_Pack& pack : sample->packs)
		for (const char* name : {"60_zuanshi", "120_zuanshi", "340_diamonds", "750_diamonds", "2400_zuanshi"})
		{
			const auto sold = plain.GetExecutorForSkuOrNull(Format("com.orvane.quillmere.{0}", name), false);
			// Compared with twice the pack, because the first purchase of diamonds is doubled.
			if (*Controller_Dravo::TryGetPriceForSku(sold->originalSku) <=
				*Controller_Dravo::TryGetPriceForSku(pack.sku))
				EXPECT_GT(pack.diamondsNum, 2 * sold->diamonds) << pack.sku;
		}
}

TEST_F(Target_Bundles, NeedADuration)
{
	Pay("com.orvane.quillmere.99_99_dollars");
	// Only the largest bundle loses its duration, and the player gets nothing rather than a
	// smaller one. The good configuration then works at once, so the refusal leaves no trace.
	const std::string endless = ReplaceAll(packs, "\"durationHours\": 120, \"maxPaygroup\": 4", "\"maxPaygroup\": 4");
	Configure(endless.c_str());
	EXPECT_EQ(DiamondsAfter(Hours(0)), 0);
	EXPECT_FALSE(TakeProblems().empty());
	Configure(packs);
	EXPECT_EQ(DiamondsAfter(Hours(0)), 420);
}

TEST_F(Target_Bundles, EndWithTheirLevel)
{
	Pay("com.orvane.quillmere.99_99_dollars");
	EXPECT_EQ(DiamondsAfter(Hours(0)), 420);
	// The level of the running bundle is gone, so it ends long before its 120 hours. The only pack
	// left is also the smallest and needs no duration.
	Configure(R"({"packs": [{"diamondsNum": 5, "sku": "com.orvane.quillmere.4_99_dollars"}]})");
	EXPECT_EQ(DiamondsAfter(Hours(1)), 5);
	for (const char* wrong : {"", "{}", R"({"packs": [{"diamondsNum": 5, "sku": "unknown", "durationHours": -1}]})",
			 R"({"packs": [{"diamonds": 5, "sku": "com.orvane.quillmere.4_99_dollars"}]})",
			 R"({"packs": [{"diamondsNum": 2147483647, "sku": "com.orvane.quillmere.4_99_dollars"}]})"})
	{
		Configure(wrong);
		EXPECT_EQ(DiamondsAfter(Hours(1)), 0) << wrong;
		TakeProblems();
	}
}
