/*
 * Tests a wheel that turns once a day for free and further times for money. Its sectors come from
 * a remote setting; Run is one start of the game, and the wheel appears from the second start on.
 * The free spin unlocks the paid one, OnSpinBought stores a paid spin for later, and a drawn prize
 * has to reach the wallet even if the game ends halfway. The last three tests write the save
 * themselves and play in the wheel's window.
 */
#include "events/wheel_window.h"

#include "core/app/app_lifecycle.h"
#include "game_test.h"
#include "lobby/promotions/promotion.h"
#include "offers/piggy_bank_windows.h"
#include "offers_test.h"
#include "platform/services/store.h"
#include "wallet/book_passes.h"

using testing::Contains;

namespace
{
// Only sector 3 has a chance to win, and only its prize is of type 7, token. So Sectors(10) brings
// 13 token and Sectors(50) brings 53. With a count of 3 that sector is missing and none can win.
std::string Sectors(int first, int count = 8)
{
	std::string sectors;
	for (int i = 0; i < count; ++i)
		sectors += Format(R"({0}{"prize": {"type": {1}, "amount": {2}}, "successfulSpinChances": [{3}]})",
			i == 0 ? "" : ",", i == 3 ? 7 : 0, first + i, i == 3 ? 1 : 0);
	return sectors;
}

std::string Config(const std::string& free, const std::string& paid)
{
	return ReplaceAll(ReplaceAll(R"({"freeWheels": [{"levelsUpTo": 2, "sectors": [FREE]}],
		"paidWheels": [{"spinProductId": "com.orvane.quillmere.0_99_dollars", "sectors": [PAID]}]})",
						  "FREE", free),
		"PAID", paid);
}

struct Wheel_Of_Fortune : Offers_Test
{
	Wheel_Of_Fortune() { Announce(Config(Sectors(10), Sectors(50))); }
	void Announce(const std::string& config)
	{
		remote_config::GetSandbox().remoteValues["wheel_of_fortune_config"] = config;
	}
	Proxy_Wheel_Of_Fortune& Run()
	{
		// The time is read before Start and set again after it, so that the waits between two runs
		// are not lost.
		const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		Start();
		Get<Proxy_Time_Server>(facade).Start(now);
		auto& wheel = Add<Proxy_Wheel_Of_Fortune>();
		wheel.TryActivate();
		return wheel;
	}
	Executor_Purchase Bought(const Proxy_Wheel_Of_Fortune& wheel, int id)
	{
		Executor_Purchase purchase = wheel.GetOffer()->purchase;
		// Purchases of the same offer differ only in this id. Two with an equal id are one
		// purchase that is reported twice.
		purchase.internalId = id;
		return purchase;
	}
};
}

TEST_F(Wheel_Of_Fortune, IsThereFromTheSecondRunOnAndTurnsOnceADay)
{
	EXPECT_FALSE(Run().IsActive());
	auto& wheel = Run();
	EXPECT_FALSE(wheel.IsPaidWheelUnlocked());
	const auto spin = wheel.SpinTheFreeWheelOfFortune();
	ASSERT_TRUE(spin);
	EXPECT_EQ(spin->sector, 3);
	EXPECT_EQ(wallet().token(), 13) << "whatever the prize is, he gets it";
	EXPECT_TRUE(wheel.IsPaidWheelUnlocked());
	EXPECT_FALSE(wheel.SpinTheFreeWheelOfFortune());
	EXPECT_THAT(TakeProblems(), Contains(testing::HasSubstr("Error calculating free spin result")));
	Wait(Hours(24));
	EXPECT_TRUE(wheel.IsFreeSpinAvailable());
	// A free spin is never a year away, so such a date isn't believed.
	wheel.data.nextFreeSpin += Days(365);
	EXPECT_TRUE(wheel.IsFreeSpinAvailable()) << "after a clock that was a year ahead";

	const int diamonds = wallet().totalDiamonds();
	// A prize that was drawn but not yet given, as when the game ends in between. TryActivate
	// hands it out.
	wheel.data.won = {"later", {VO_Purchase_Item::Type(99), 5}};
	wheel.TryActivate();
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 5) << "a prize that only a later version knows comes as diamonds";
}

TEST_F(Wheel_Of_Fortune, EachSpinThatWasPaidForIsPlayed)
{
	Run();
	auto* wheel = &Run();
	const auto first = Bought(*wheel, 1);
	const auto second = Bought(*wheel, 2);
	// The wheel is gone before the purchases are reported. They are kept nevertheless, and the
	// next run plays them with the sectors they were bought for: 50 + 3 each time.
	Announce("");
	wheel = &Run();
	EXPECT_FALSE(wheel->IsActive());
	// The first purchase comes twice, so three reports make two spins.
	for (const auto& purchase : {first, second, first})
		wheel->OnSpinBought(purchase);
	wheel = &Run();
	for (int spin = 0; spin < 2; ++spin)
	{
		ASSERT_TRUE(wheel->IsPaidSpinAvailable());
		EXPECT_EQ(wheel->SpinThePaidWheelOfFortune()->prize.amount, 53);
	}
	EXPECT_EQ(wallet().token(), 2 * 53);
	EXPECT_FALSE(wheel->IsPaidSpinAvailable()) << "a step that comes twice brings nothing more";
}

TEST_F(Wheel_Of_Fortune, GivesWhatWasDrawnHoweverItIsKilled)
{
	Run();
	Run().Save();
	// Ends the game after 0 saves, then after 1 and so on, until a spin gets through. The run that
	// follows may show one of two states: not drawn and nothing gained, or drawn and 13 token
	// more.
	for (int saves = 0;; ++saves)
	{
		const int before = wallet().token();
		const bool isKilled = IsKilledAfter(saves, [this] { Run().SpinTheFreeWheelOfFortune(); });
		auto& wheel = Run();
		const bool wasDrawn = !wheel.IsFreeSpinAvailable();
		EXPECT_EQ(wallet().token() - before, wasDrawn ? 13 : 0) << saves;
		if (!isKilled)
			break;
		// The free spin may be used up by now; the next round needs a new one.
		Wait(Hours(25));
	}
}

TEST_F(Wheel_Of_Fortune, IsNotThereWhenItsSettingsAreAbsurd)
{
	// The first run never has a wheel. With it out of the way, only the settings can keep the
	// wheel away below.
	Run();
	// In order: an empty object, broken JSON, no free sectors, three paid sectors of which none
	// can win, a first prize with the amount 0, and a product that doesn't exist.
	for (const std::string& config :
		{std::string("{}"), std::string("["), Config("", Sectors(5)), Config(Sectors(5), Sectors(5, 3)),
			Config(Sectors(0), Sectors(5)), ReplaceAll(Config(Sectors(5), Sectors(5)), "0_99", "no")})
	{
		Announce(config);
		EXPECT_FALSE(Run().IsActive()) << config;
		TakeProblems();
	}
}

TEST_F(Game_Test, ASpinThatWasBoughtInAnEarlierRunIsInSight)
{
	// The free spin is 12 hours away, and two paid ones wait, one behind the other. Each carries
	// its own sectors.
	WriteText(DataPath({"whllffrtn"}), Format(R"({"firstSession": "before", "_nextFreeSpinTicks": {0},
			"prepaidSpin": {"prizeSector": 0, "wheelCache": {"sectors": [{1}]}},
			"furtherSpins": [{"prizeSector": 0, "wheelCache": {"sectors": [{1}]}}]})",
										   (DeviceUtcNow() + Hours(12)).Ticks(), Sectors(5)));
	StartGameAndGoToLobby();
	Advance(1);
	OpenWindow<Mediator_UI_Wheel_Of_Fortune_Window>(facade);
	Advance(1);
	const Node wheel = Seen("paidWheel");
	const float place = wheel.WorldPosition().x;
	const Vec2 finger = wheel.ToWorld({0, 300});
	engine->Press(finger);
	engine->Move(finger - Vec2{100, 0});
	Advance(0.1);
	EXPECT_NE(wheel.WorldPosition().x, place) << "a locked page shakes";
	engine->Release(finger - Vec2{100, 0});
	Advance(1);
	EXPECT_EQ(wheel.WorldPosition().x, place) << "and stays";
	const auto spin = [this] {
		OpenWindow<Mediator_UI_Wheel_Of_Fortune_Window>(facade);
		Advance(1);
		engine->Tap(Seen("spinButton", Seen("paidWheel")).ToWorld({}));
		Advance(1);
	};
	spin();
	Advance(5);
	EXPECT_TRUE(Seen("claimButton"));
	engine->Tap(Seen("claimButton").ToWorld({}));
	Advance(6);

	spin();
	// A spin counts as played once the wheel turns, not only when its prize is claimed.
	EXPECT_FALSE(Get<Proxy_Wheel_Of_Fortune>(facade).IsPaidSpinAvailable());
	facade.SendNotification(App::ReloadLobby, false);
	Advance(6);
	EXPECT_FALSE(SceneRoot().GetDown<Window_UI_Wheel_Of_Fortune>(true)->rewardGroup.IsActive())
		<< "the wheel went with the lobby, while it turned";
}

TEST_F(Game_Test, ASpinThatWasBoughtIsPlayedAfterTheWheelHasGone)
{
	remote_config::GetSandbox().remoteValues["wheel_of_fortune_config"] = "";
	WriteText(DataPath({"whllffrtn"}), Format(R"({"firstSession": "before", "_nextFreeSpinTicks": {0},
			"prepaidSpin": {"prizeSector": 0, "wheelCache": {"sectors": [{1}]}}})",
										   (DeviceUtcNow() - Hours(12)).Ticks(), Sectors(5)));
	StartGameAndGoToLobby();
	Advance(1);
	OpenWindow<Mediator_UI_Wheel_Of_Fortune_Window>(facade);
	Advance(1);
	engine->Tap(Seen("spinButton", Seen("paidWheel")).ToWorld({}));
	Advance(6);
	EXPECT_TRUE(Seen("claimButton"));
	engine->Tap(Seen("claimButton").ToWorld({}));
	Advance(6);
	EXPECT_FALSE(Seen("paidWheel")) << "there is nothing left to win";
}

TEST_F(Game_Test, TheShopOpensAtTheWheelWhileASpinWaits)
{
	// This tells of an earlier session, so the wheel is there although the test starts the game
	// only once.
	WriteText(DataPath({"whllffrtn"}), R"({"firstSession": "before"})");
	WriteText(DataPath({"pbank"}), R"({"piggyBankIsActive": true, "piggyBankConfig": {"totalSize": 100}})");
	StartGameAndGoToLobby();
	const auto closeAll = [this] {
		Advance(2);
		Get<Proxy_Current_Closable_Window_Stack>(facade).CloseWindows([](const auto&) { return true; });
		Advance(2);
	};
	closeAll();
	EXPECT_FALSE(Seen("UIWheelOfFortuneWidget")) << "a new piggy bank waits to be pressed";
	OpenPiggyBank(facade);
	closeAll();
	RunUntil([this] { return bool(Seen("openButton", Seen("UIWheelOfFortuneWidget"))); });
	Advance(1.5);
	engine->Tap(Seen("openButton", Seen("UIWheelOfFortuneWidget")).ToWorld({}));
	Advance(1);
	const Node window = Seen("Window_UI_Wheel_Of_Fortune");
	ASSERT_TRUE(window);
	engine->Tap(Seen("spinButton", Seen("freeWheel", window)).ToWorld({}));
	// This is the escape key, pressed while the wheel turns. The window has to stay until the
	// prize can be claimed.
	engine->Type("\x1b");
	Advance(6);
	ASSERT_TRUE(Seen("claimButton", window)) << "nobody leaves before he has seen what he won";
	engine->Tap(Seen("claimButton", window).ToWorld({}));
	Advance(6);
	EXPECT_FALSE(Seen("rewardGroup", window));
	const Node paid = Seen("paidWheel", window);
	EXPECT_EQ(Text(Seen("spinButtonText", paid)).GetText(), "Spin for $1.99");
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("spinButton", paid).ToWorld({}));
	RunUntil([this] { return Get<Proxy_Wheel_Of_Fortune>(facade).IsPaidSpinAvailable(); });
	Advance(1);
	EXPECT_EQ(Text(Seen("spinButtonText", paid)).GetText(), "Spin");
	engine->Tap(Seen("spinButton", paid).ToWorld({}));
	Advance(6);
	EXPECT_FALSE(Get<Proxy_Wheel_Of_Fortune>(facade).IsPaidSpinAvailable());
	EXPECT_TRUE(Seen("claimButton", window));
}
