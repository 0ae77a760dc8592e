/*
 * Follows the calendar from its configuration to the presents in the wallet. Presents builds a
 * month in which a day's number is its amount of keys, so a wrong day shows in the sum. The wallet
 * test breaks off a claim at one save after another and starts again; the window tests begin on 5
 * March 2031 at nine, so days 1 to 4 are missed and can be had for an advert. Midnight and the
 * change of month are reached by moving the clock.
 */
#include "announced.h"
#include "events/calendar_windows.h"
#include "game_test.h"
#include "lobby/pages/shop_window.h"
#include "platform/data/text.h"
#include "platform/services/ads.h"
#include "wallet/book_passes.h"
#include "wallet_test.h"

namespace
{
// The presents of a month: each day gives as many keys as its number.
std::string Presents()
{
	std::string days;
	// Format fills the numbered braces and leaves the others: day 3 becomes , {"day": 3, "items":
	// [{"type": 1, "amount": 3}]}.
	for (int day = 1; day <= 31; ++day)
		days += Format(R"({0}{"day": {1}, "items": [{"type": 1, "amount": {1}}]})", day == 1 ? "" : ", ", day);
	// Day -1 stands for the last day of the month. April has a list of its own, and though empty
	// it replaces the default one.
	return R"({"defaultMonth": {"rewards": [)" + days + R"(], "specialRewards": [
		{"day": -1, "items": [{"type": 0, "amount": 50}]},
		{"day": 6, "items": [{"type": 0, "amount": 5}, {"type": 6, "amount": 1}]}]},
		"months": [{"month": 4, "rewards": []}]})";
}

std::vector<int> AmountsOf(const std::vector<VO_Purchase_Item>& items)
{
	std::vector<int> amounts;
	for (const VO_Purchase_Item& item : items)
		amounts.push_back(item.amount);
	return amounts;
}
}

TEST(Config_Calendar, FindsPresentsAndSeasonOfADay)
{
	const auto config = *json::ReadRecord<Config_Calendar>(Presents());
	EXPECT_EQ(AmountsOf(config.GetReward(Date::Of(2032, 2, 28))), std::vector{28});
	EXPECT_EQ(AmountsOf(config.GetReward(Date::Of(2032, 2, 29))), std::vector{50}) << "the last one of a leap year";
	EXPECT_TRUE(config.IsSpecial(Date::Of(2032, 2, 29)));
	EXPECT_TRUE(config.GetReward(Date::Of(2032, 4, 5)).empty());

	const auto seasons = *json::ReadRecord<Config_Calendar>(R"({"templates": [
		{"name": "Winter", "startMonth": 12, "startDay": 1, "length": 100},
		{"name": "Summer", "startMonth": 6, "startDay": 1}, {"name": "Spring", "startMonth": 3, "startDay": 1},
		{"name": "Harvest", "startMonth": 10, "startDay": 15, "length": 20}]})");
	// Winter's 100 days from 1 December end on 10 March, so it still holds on 5 March though
	// Spring has begun. Harvest's 20 days end on 3 November, and Summer, which has no length,
	// returns.
	for (const auto& [month, day, name] : std::vector<std::tuple<int, int, const char*>>{{2, 10, "Winter"},
			 {3, 5, "Winter"}, {3, 15, "Spring"}, {10, 20, "Harvest"}, {11, 10, "Summer"}, {12, 1, "Winter"}})
		EXPECT_EQ(seasons.GetTemplateName(Date::Of(2031, month, day)), name) << month << '/' << day;
	EXPECT_EQ(Config_Calendar().GetTemplateName(Date::Of(2031, 1, 1)), "Spring");
}

TEST_F(Wallet_Test, ThePresentOfADayComesOnceHoweverOftenTheGameIsKilled)
{
	// Builds the proxies anew from what was saved, as a start after a kill does.
	const auto start = [this] {
		StartGame();
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
		Announce(facade, Names_Broadcast::Calendar, Presents());
		facade.RegisterProxy(std::make_shared<Proxy_Calendar>(facade));
		Get<Proxy_Calendar>(facade).Initialize();
	};
	start();
	const int keys = wallet().keys();
	const auto claim = [this] { Get<Proxy_Calendar>(facade).ClaimReward(5); };
	int saves = 0;
	// Each round kills the claim one save later, until it runs to its end. After a kill the keys
	// are there in full or not at all.
	for (; IsKilledAfter(saves, claim); ++saves)
	{
		start();
		EXPECT_TRUE(wallet().keys() == keys || wallet().keys() == keys + 5) << saves;
	}
	// Makes sure that the claim was really broken off, at two different saves at least.
	EXPECT_GT(saves, 1);
	start();
	claim();
	claim();
	EXPECT_EQ(wallet().keys(), keys + 5);

	// A new month begins with nothing taken.
	Advance(27 * 24 * 60 * 60);
	auto& calendar = Get<Proxy_Calendar>(facade);
	calendar.ResetMonthIfNeeded();
	EXPECT_FALSE(calendar.HasPresents()) << "there are none in April";
	EXPECT_EQ(calendar.GetRewardState(5), CalendarRewardState::Pending);
}

namespace
{
struct Calendar_Of_Month : Game_Test
{
	Calendar_Of_Month()
	{
		StartGameAndGoToLobby();
		Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 5) + Hours(9));
		Announce(facade, Names_Broadcast::Calendar, Presents());
		calendar().Initialize();
		ads::GetSandbox().isWatched = true;
	}
	Proxy_Calendar& calendar() { return Get<Proxy_Calendar>(facade); }
	int Keys() { return Get<Proxy_Player_Monetary_Data>(facade).keys(); }
	void Press(std::string_view name)
	{
		engine->Tap(Seen(name).ToWorld({}));
		Advance(1);
	}
	void PressDay(int day)
	{
		// The list starts at index 0, so day 1 is days[0].
		engine->Tap(SceneRoot().GetDown<Window_Calendar>()->days[std::size_t(day - 1)]->GetNode().ToWorld({}));
		Advance(0.1);
	}
	void Rub()
	{
		Seen("scratch").Get<Surface_Scratch>()->ReplayScratchSequence({{0, 0, 0}, {0.5f, 0, 0.1f}}, 1);
		Advance(1);
	}
};
}

TEST_F(Calendar_Of_Month, LeadsFromItsFirstWindowToAMissedDay)
{
	ShowLobby();
	EXPECT_EQ(Text(Seen("title", Seen("Window_Calendar_Promo"))).GetText(), "March");
	Press("confirm");
	ASSERT_TRUE(Seen("Window_Calendar"));
	ShowLobby();
	EXPECT_FALSE(Seen("Window_Calendar_Promo")) << "the player knows";

	const int keys = Keys();
	Press("collectButton");
	EXPECT_EQ(Keys(), keys) << "it is still covered";
	PressDay(6);
	EXPECT_TRUE(Seen("pendingGroup"));
	PressDay(5);
	const Vec2 cover = Seen("scratch").ToWorld({});
	engine->Press(cover);
	engine->Move(cover + Vec2{60, 0});
	Advance(0.05);
	engine->Release(cover);
	EXPECT_EQ(Seen("rewards").Alpha(), 1);
	EXPECT_EQ(Seen("availableGroup").Alpha(), 1) << "the present doesn't shine through the cover";
	Rub();
	Press("collectButton");
	Advance(4);
	EXPECT_EQ(Keys(), keys + 5);

	// Afterwards the calendar shows the first missed day, which an advert brings back.
	EXPECT_EQ(Text(Seen("dayText")).GetText(), "Day 1");
	PressDay(5);
	EXPECT_TRUE(Seen("claimedGroup"));
	EXPECT_EQ(Text(Seen("amount", Seen("rewards"))).GetText(), "5");
	Press("missedDayOffer");
	Press("confirm");
	EXPECT_FALSE(Seen("Window_Calendar_Promo_Missed"));
	EXPECT_EQ(Text(Seen("dayText")).GetText(), "Day 1");
	EXPECT_TRUE(calendar().GetRedPoint());
	Press("adsButton");
	Rub();
	Press("collectButton");
	Advance(4);
	// Day 5 gave 5 keys and day 1, brought back by the advert, 1 more.
	EXPECT_EQ(Keys(), keys + 5 + 1);
	EXPECT_EQ(Text(Seen("dayText")).GetText(), "Day 2");
	EXPECT_FALSE(calendar().GetRedPoint()) << "only one advert a day";
	Press("adsButton");
	EXPECT_EQ(calendar().GetRewardState(2), CalendarRewardState::Missed);

	// The next day begins while the shop hides the calendar.
	Get<Mediator_Calendar_Window>(facade).SetSelectedDay(6);
	OpenShop(facade, "shop");
	// From a little after nine, 15 hours lead just past midnight into 6 March, a special day with
	// two presents.
	Advance(15 * 60 * 60);
	EXPECT_FALSE(Seen("Window_Calendar"));
	Get<Mediator_UI_Shop_Window>(facade).Close({});
	Advance(1);
	EXPECT_TRUE(Seen("availableGroup"));
	EXPECT_TRUE(Seen("missedDayOffer"));
	Rub();
	Press("collectButton");
	EXPECT_TRUE(Seen("Default_UI_Purchase_Completed_Window")) << "it lists several presents";
}

TEST_F(Calendar_Of_Month, AFilmCountsForTheDayOnWhichItBegan)
{
	const auto watchOverMidnight = [this](const Date& midnight, int day) {
		// The film starts just before midnight and ends, within the 10 seconds below, on the next
		// day.
		Get<Proxy_Time_Server>(facade).Start(midnight - Time_Span(1));
		calendar().ResetMonthIfNeeded();
		Forget(calendar().SetAvailable(day));
		Advance(10);
	};
	// Waits until the adverts are loaded.
	Advance(1);
	watchOverMidnight(Date::Of(2031, 3, 6), 1);
	EXPECT_EQ(calendar().GetRewardState(1), CalendarRewardState::Available);
	EXPECT_TRUE(calendar().adsAvailable()) << "today's is still to come";

	const int keys = Keys();
	watchOverMidnight(Date::Of(2031, 4, 1), 2);
	// March's day 2 can't be collected once April has come, so its 2 keys go straight to the
	// wallet, while day 2 of April is untouched.
	EXPECT_EQ(Keys(), keys + 2) << "in April it can't be fetched";
	EXPECT_EQ(calendar().GetRewardState(2), CalendarRewardState::Pending);
}
