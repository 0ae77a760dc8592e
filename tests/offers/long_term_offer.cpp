/*
 * Checks an offer that is bought once and then pays diamonds on each of its days. Remote settings
 * list the packages, what the player has paid picks one, and a delivered purchase starts its days.
 * From then on CollectDailyReward pays at most once a day, whatever happens to the clock, the time
 * zone or the app. The tests move the time with Wait and read the result from the wallet.
 */
#include "offers/long_term_offer.h"

#include "game_test.h"
#include "offers_test.h"
#include "platform/app/frame.h"
#include "shop/shop_places.h"

namespace
{
struct Long_Term_Offer : Offers_Test
{
	Long_Term_Offer()
	{
		// Exactly the minChaptersPlayed of both packages below, so the player just qualifies.
		profile().data.totalChaptersPlayed = 10;
		profile().Save();
		// A player who has paid nothing gets the package with maxPayment 4.99. After a payment of
		// 9.99 that one no longer fits, and he gets the other.
		Put(R"({"configs": [
			{"minChaptersPlayed": 10, "maxPayment": 99.99, "days": 3, "reward": 100, "dailyReward": 20, "maxBonus": 200,
				"sku": "com.orvane.quillmere.9_99_dollars"},
			{"minChaptersPlayed": 10, "maxPayment": 4.99, "days": 3, "reward": 20, "dailyReward": 5, "maxBonus": 400,
				"sku": "com.orvane.quillmere.2_99_dollars"}]})");
	}
	void Put(const char* packages)
	{
		remote_config::GetSandbox().remoteValues["long_term_offer"] = packages;
		// Both proxies are made anew, in this order, so that the offer is chosen from the new
		// settings.
		facade.RegisterProxy(std::make_shared<Proxy_AB_Tests>(facade));
		Add<Proxy_Long_Term_Offer>().TryActivateNewOffer();
	}
	Proxy_Long_Term_Offer& offer() { return Get<Proxy_Long_Term_Offer>(facade); }
	Executor_Purchase Press(int id)
	{
		// A copy of the offer as it is when the player presses the button. It keeps its contents
		// even if another package is on sale at delivery.
		Executor_Purchase purchase = offer().GetOffer()->purchase;
		purchase.internalId = id;
		return purchase;
	}
	// Collects the daily diamonds twice, and gives the sum.
	int Collect()
	{
		const int before = wallet().totalDiamonds();
		offer().CollectDailyReward();
		// The second call must add nothing, so a sum of 5 also shows that the day paid only once.
		offer().CollectDailyReward();
		return wallet().totalDiamonds() - before;
	}
};
}

TEST_F(Long_Term_Offer, PaysOnceOnEachOfItsDays)
{
	const Executor_Purchase purchase = Press(1);
	EXPECT_EQ(purchase.diamonds, 20) << "he has never paid";
	offer().SetOfferBought(purchase);
	EXPECT_FALSE(offer().GetOffer());
	// The day of the purchase itself pays nothing; the first of the three days is tomorrow.
	EXPECT_EQ(Collect(), 0);
	Wait(Days(1));
	EXPECT_EQ(Collect(), 5);
	// A repeated delivery must not start the days again, or today would pay a second time.
	offer().SetOfferBought(purchase);
	EXPECT_EQ(Collect(), 0) << "the store may tell it again";
	// A record from a version of the game that didn't store the day.
	offer().data.lastClaimedDay = -1;
	// This leads from the first day to the third and last. Only that one pays, 5 and not 10.
	Wait(Days(2));
	Add<Proxy_Long_Term_Offer>();
	EXPECT_EQ(Collect(), 5) << "the day before is lost";
	EXPECT_TRUE(offer().GetOffer()) << "it is over";
	Wait(Days(1));
	EXPECT_EQ(Collect(), 0);
	Put(R"({"configs": [{"maxPayment": 99.99, "days": 30, "reward": 20, "dailyReward": 5,
		"sku": "com.orvane.quillmere.2_99_dollars"}]})");
	EXPECT_TRUE(offer().GetOffer()) << "a longer one is sold, and doesn't go on with the days of the last";
	EXPECT_EQ(Collect(), 0);
}

TEST_F(Long_Term_Offer, PaysOnceForEachDayWhereverHeIs)
{
	const std::pair<const char*, const char*> journeys[] = {{"Pacific/Kiritimati", "Pacific/Honolulu"},
		{"Pacific/Honolulu", "Pacific/Kiritimati"}, {"Europe/Berlin", "America/Los_Angeles"}};
	int purchase = 0;
	for (const auto& [from, to] : journeys)
		for (const int hour : {1, 7, 13})
		{
			SCOPED_TRACE(Format("From {0} to {1}, bought at {2}", from, to, hour));
			SetDeviceZone(from);
			// Goes to the given hour of the next local day. At 20:00 and for hour 7 that is 24 + 7
			// - 20 = 11 hours.
			Wait(Days(1) + Hours(hour) - Get<Proxy_Time_Server>(facade).GetUtcDateNow().ToLocal().TimeOfDay());
			offer().SetOfferBought(Press(++purchase));
			// He collects at another hour than he bought, 7, 13 or 19 o'clock, but the day is
			// still that of the purchase.
			Wait(Hours(6));
			for (int day = 1; day <= 3; ++day)
			{
				// Between Kiritimati and Honolulu the local time jumps by 24 hours, so the date
				// repeats or skips a day. The third day must pay once all the same.
				if (day == 3)
					SetDeviceZone(to);
				Wait(Days(1));
				EXPECT_EQ(Collect(), 5) << "on day " << day;
			}
			EXPECT_TRUE(offer().GetOffer()) << "it is over";
		}
	SetDeviceZone("");
}

TEST_F(Long_Term_Offer, PaysAlsoAfterAClockThatWasAYearAhead)
{
	auto& clock = Get<Proxy_Time_Server>(facade);
	const Date now = clock.GetUtcDateNow();
	clock.Start(now + Days(365));
	offer().SetOfferBought(Press(1));
	clock.Start(now);
	// The purchase is dated a year ahead of the corrected clock. Unless this call deals with that,
	// none of the three days would come within the next year.
	offer().TryActivateNewOffer();
	EXPECT_EQ(Collect(), 0);
	for (int day = 1; day <= 3; ++day)
	{
		Wait(Days(1));
		EXPECT_EQ(Collect(), 5) << "on day " << day;
	}
	EXPECT_TRUE(offer().GetOffer());
}

TEST_F(Long_Term_Offer, IsWhatThePlayerHasPaidFor)
{
	const Executor_Purchase small = Press(1);
	// This payment is above the maxPayment of the small package, so the offer changes while the
	// first purchase is still on its way.
	Pay("com.orvane.quillmere.9_99_dollars");
	EXPECT_TRUE(After_Purchase::RunFor({}, facade));
	const Executor_Purchase large = Press(2);
	EXPECT_EQ(large.diamonds, 100);
	// Both are delivered late.
	offer().SetOfferBought(small);
	const int before = wallet().totalDiamonds();
	for (int told = 0; told < 2; ++told)
		offer().SetOfferBought(large);
	// The small package is already running, so the daily 20 of the large one are paid at once for
	// all three days. The second delivery adds nothing.
	EXPECT_EQ(wallet().totalDiamonds(), before + 3 * 20);
	Wait(Days(1));
	// The days still belong to the small package, with its 5 diamonds.
	EXPECT_EQ(Collect(), 5);
}

TEST_F(Long_Term_Offer, PaysOnceHoweverOftenTheGameIsKilled)
{
	int saves = 0;
	for (bool isKilled = true; isKilled; ++saves)
	{
		// Each round starts with a fresh offer and a new purchase id, and allows one more save
		// than the last before the kill.
		offer().data = {};
		offer().TryActivateNewOffer();
		offer().SetOfferBought(Press(saves + 1));
		Wait(Days(1));
		const int before = wallet().totalDiamonds();
		isKilled = IsKilledAfter(saves, [&] { offer().CollectDailyReward(); });
		Start();
		facade.RegisterProxy(std::make_shared<Proxy_AB_Tests>(facade));
		Add<Proxy_Long_Term_Offer>();
		Wait(Days(1));
		Collect();
		EXPECT_EQ(wallet().totalDiamonds(), before + 5) << "after " << saves << " saves";
	}
	// At least two rounds were cut short, so the kill also came between the saves of one
	// collection.
	EXPECT_GT(saves, 2);
}

TEST_F(Long_Term_Offer, IsNotThereWithoutASoundPackage)
{
	// The last package has a negative reward, and its days times its daily reward are far beyond
	// the range of an int.
	for (const char* packages : {"", "{}", R"({"configs": [{"days": 3}]})",
			 R"({"configs": [{"maxPayment": 5, "days": 2000000000, "reward": -1, "dailyReward": 2000000000,
				 "sku": "com.orvane.quillmere.2_99_dollars"}]})"})
	{
		Put(packages);
		EXPECT_FALSE(offer().GetOffer()) << packages;
		EXPECT_EQ(Collect(), 0);
	}
	TakeProblems();
	Put(R"({"configs": [{"maxPayment": 5, "days": 3, "reward": 1, "dailyReward": 1,
		"sku": "com.orvane.quillmere.2_99_dollars"}]})");
	// Shows first that this package is sold, so that its absence below can only come from the
	// payment.
	EXPECT_TRUE(offer().GetOffer());
	Pay("com.orvane.quillmere.99_99_dollars");
	offer().TryActivateNewOffer();
	EXPECT_FALSE(offer().GetOffer()) << "he has paid more than any package is meant for";
}

TEST_F(Game_Test, TheDiamondsOfTheDayWaitInTheLobbyUnlessHeTakesThemInTheShop)
{
	StartGameAndGoToLobby();
	auto& offer = Get<Proxy_Long_Term_Offer>(facade);
	const Date yesterday = Get<Proxy_Time_Server>(facade).GetUtcDateNow() - Days(1);
	// As if bought yesterday: day 0 is the last one claimed, so the reward of day 1 is due.
	offer.data = {.hasConfig = true,
		.config = {.days = 3, .reward = 20, .dailyReward = 5, .sku = "com.orvane.quillmere.2_99_dollars"},
		.startDate = yesterday,
		.lastClaimedDailyReward = yesterday,
		.lastClaimedDay = 0,
		.purchase = 1};
	OpenShop(facade, "test");
	ShowLobby();
	// Taken in the shop after the lobby was told to show itself, so the reward window has no
	// reason left to appear.
	offer.CollectDailyReward();
	Advance(6);
	Get<Proxy_Current_Closable_Window_Stack>(facade).CloseWindows([](const auto&) { return true; });
	Advance(2);
	EXPECT_FALSE(Seen("Window_UI_Long_Term_Offer_Reward"));

	// The day on which summer time ends is this long.
	Get<Proxy_Time_Server>(facade).debugTimeOffset += Hours(25);
	ShowLobby();
	ASSERT_TRUE(Seen("Window_UI_Long_Term_Offer_Reward"));
	const int before = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	engine->Tap(Seen("button", Seen("Window_UI_Long_Term_Offer_Reward")).ToWorld({}));
	// Checked without running another frame: the tap itself has to pay.
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), before + 5);
}
