/*
 * Takes the conversion promo through its life: it waits for the starter pack, offers its packs in
 * turn, stops when the player buys something and comes back after a long time without purchases.
 * The order of the steps matters, since each one builds on the promo's stored state and on the
 * clock that the last one left.
 */
#include "offers/conversion_promo.h"

#include "core/notification_wait.h"
#include "offers/starter_packs.h"
#include "offers_test.h"

TEST_F(Offers_Test, AConversionPackFollowsTheOtherUntilThePlayerBuysSomething)
{
	remote_config::GetSandbox().remoteValues["conversion_packs_promo_config"] = R"({"packs": [
		{"sku": "com.orvane.quillmere.2_99_dollars", "contents": [{"type": 0, "amount": 100}, {"type": 3, "amount": 2}],
			"bonus": 3, "durationHrs": 24},
		{"sku": "com.orvane.quillmere.0_99_dollars", "contents": [{"amount": 120}], "durationHrs": 24}]})";
	auto& starterPack = Add<Proxy_Starter_Pack>();
	auto& promo = Add<Proxy_Conversion_Promo>();
	profile().data.totalChaptersPlayed = 1;
	EXPECT_FALSE(promo.TryActivate()) << "the starter pack may still come";

	starterPack.data.status = Starter_Pack::Status::Finished;
	const auto products = Get<Proxy_Bank_Items>(facade).products;
	// An empty list of products replaces the store's. The real one was kept above and is put back
	// afterwards.
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(std::vector<Store_Product>(), facade));
	EXPECT_FALSE(promo.TryActivate()) << "the store doesn't sell it";
	facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(products, facade));
	EXPECT_TRUE(promo.TryActivate());
	// Kept for a delivery long after this offer is over.
	const Executor_Purchase first = promo.GetOffer()->purchase;
	EXPECT_FALSE(promo.TryActivate());
	// A bonus of 3 in the settings is shown as 3 * 100 percent.
	EXPECT_EQ(promo.GetOffer()->discount, "300%");
	EXPECT_EQ(promo.GetOffer()->purchase.haircutTickets + promo.GetOffer()->purchase.outfitTickets, 2)
		<< "he gets all that he sees";
	// One hour more than durationHrs, so the offer has run out. The next pack needs another
	// TryActivate.
	Wait(Hours(25));
	EXPECT_FALSE(promo.GetOffer()) << "the next one begins in the lobby";
	// The second pack is the last and repeats: both runs offer its 120 diamonds.
	for (int run = 0; run < 2; ++run)
	{
		EXPECT_TRUE(promo.TryActivate());
		EXPECT_EQ(promo.GetOffer()->purchase.diamonds, 120);
		Wait(Hours(25));
	}

	Pay("com.orvane.quillmere.4_99_dollars");
	promo.OnPurchase({});
	EXPECT_FALSE(promo.TryActivate());
	// The packs are counted from 0, so -1 can only mean that nothing was reported.
	int reported = -1;
	const Observer_Notification reports(facade, {Proxy_Conversion_Promo::ConversionPackBought.name},
		[&](const Notification& bought) { reported = bought.Body<VO_Sold_Conversion_Pack>().pack; });
	promo.OnPurchase(first);
	EXPECT_EQ(reported, 0) << "however late it comes";
	Wait(Days(31));
	// After 31 days without a purchase the promo starts over with the first pack and its 100
	// diamonds.
	EXPECT_TRUE(promo.TryActivate());
	EXPECT_TRUE(promo.data.reconversion);
	EXPECT_EQ(promo.GetOffer()->purchase.diamonds, 100);

	Announce(facade, Names_Broadcast::PaymentGroupsConfig, R"({"updatePeriodDays": 7, "paymentGroups": [2.99, 100]})");
	Get<Proxy_Player_Monetary_Data>(facade).ReadBroadcasts();
	Pay("com.orvane.quillmere.2_99_dollars");
	promo.OnPurchase(promo.GetOffer()->purchase);
	EXPECT_FALSE(promo.TryActivate()) << "he has just bought it";
}

TEST_F(Offers_Test, AConversionPromoWithoutPacksIsNotThere)
{
	Add<Proxy_Starter_Pack>().data.status = Starter_Pack::Status::Finished;
	profile().data.totalChaptersPlayed = 1;
	auto& promo = Add<Proxy_Conversion_Promo>();
	// Besides missing settings there are a sku that the store doesn't know, "content" in place of
	// "contents", and the largest int as an amount, to which nothing can be added without an
	// overflow.
	for (const char* value :
		{"", "{}", R"({"packs": [{"sku": "unknown", "contents": [{"amount": 5}]}]})",
			R"({"packs": [{"sku": "com.orvane.quillmere.2_99_dollars", "content": [{"amount": 5}], "durationHrs": 3}]})",
			R"({"packs": [{"sku": "com.orvane.quillmere.2_99_dollars", "contents": [{"amount": 2147483647}]}]})"})
	{
		remote_config::GetSandbox().remoteValues["conversion_packs_promo_config"] = value;
		promo.TryActivate();
		EXPECT_FALSE(promo.GetOffer()) << value;
		TakeProblems();
	}
}

TEST_F(Engine_Test, APackOfManyThingsFitsOnTheScreen)
{
	Make("Window_Pack { prizes: Array(7).fill(['diamond', '10000']) }");
	Advance(0.1);
	for (const Node& prize : Part("rewards").Children())
		EXPECT_LT(std::abs(prize.ToWorld({}).x - 540), 500);
}
