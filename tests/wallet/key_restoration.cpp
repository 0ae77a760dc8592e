/*
 * Checks how spent keys come back with time, across restarts, changed clocks and a game killed
 * while saving. Each step closes and reopens the game at a shifted server time and then counts the
 * keys. A player starts with two keys, the normal maximum, and gets one back every two hours.
 */
#include "wallet/key_restoration.h"

#include "shop/premium_subscription.h"
#include "wallet_test.h"

using namespace std::chrono_literals;

namespace
{
struct Key_Restoration : Wallet_Test
{
	Proxy_Keys_Restoration& keys() { return Get<Proxy_Keys_Restoration>(facade); }
	void Spend(int count)
	{
		while (count-- > 0)
			wallet().ConsumeOneKey(ConsumeCurrencyObjectId::Chapter);
	}
	// Closes the game, opens it again after this time, and gives the number of keys.
	int KeysAfter(Time_Span time)
	{
		// Must be read before StartGame, as the restarted game gets its time from the Start call
		// below.
		const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		StartGame();
		Get<Proxy_Time_Server>(facade).Start(now + time);
		facade.SendNotification(Command_Check_If_Keys_Restored::CheckIfKeysRestored);
		return wallet().keys();
	}
};
}

TEST_F(Key_Restoration, GivesOneForEachPeriod)
{
	EXPECT_FALSE(keys().data.isRestoring);
	Spend(2);
	EXPECT_EQ(keys().GetDisplayedRestorationTimeLeft(), 2h + 1s);
	EXPECT_EQ(KeysAfter(2h - 1s), 0);
	EXPECT_EQ(KeysAfter(1h), 1);
	// The clock stands at 2:59:59, so 59:59 already count towards the second key and 1:00:01 is
	// left. The display adds one second.
	EXPECT_EQ(keys().GetDisplayedRestorationTimeLeft(), 1h + 2s) << "what has passed counts for the next one";
	EXPECT_DOUBLE_EQ(keys().CalculateRestorationTimeLeftNormalized(30min), 0.25);
	EXPECT_EQ(KeysAfter(-3h), 1) << "the clock was set back";
	// With 3 h set back, the 1:00:01 that was left would have become 4:00:01, yet the key comes
	// after 2 h.
	EXPECT_EQ(KeysAfter(2h), 2) << "it may have been years ahead";
	EXPECT_FALSE(keys().data.isRestoring);

	Spend(1);
	EXPECT_TRUE(keys().data.isRestoring);
	wallet().AddKeys(5, "shop", AddCurrencyObjectId::Purchase);
	EXPECT_FALSE(keys().data.isRestoring);
	Spend(4);
	// Six keys less four leaves two, the maximum, so even 30 h add nothing.
	EXPECT_EQ(KeysAfter(30h), 2);
}

TEST_F(Key_Restoration, IsFasterForSubscribers)
{
	auto& subscription = Get<Proxy_Premium_Subscription>(facade);
	subscription.store.sku = "com.orvane.quillmere.subscribe.week";
	EXPECT_EQ(keys().GetTimeToRestoreKey(), 1h);
	EXPECT_EQ(keys().GetMaxAutoRenewalKeys(), 4);
	EXPECT_FALSE(keys().CheckIfKeyRestored());
	Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 5) + 5h);
	EXPECT_TRUE(keys().CheckIfKeyRestored());
	// The clock has moved far enough for both missing keys, and the count stops at the maximum of
	// 4.
	EXPECT_EQ(wallet().keys(), 4);
}

TEST_F(Key_Restoration, AClockThatWasAheadBringsNoKeyTooMany)
{
	Spend(2);
	EXPECT_EQ(KeysAfter(3h), 1);
	EXPECT_EQ(KeysAfter(-3h), 1);
	// Counted from the spending, the clock reads 3 h, 0 h, 3 h and 4 h. The second key is due at 4
	// h, so hours lived through twice do not count twice.
	EXPECT_EQ(KeysAfter(3h), 1) << "he has had this one";
	EXPECT_EQ(KeysAfter(1h), 2);
}

// Whenever the game is killed, the player gets his keys back.
TEST_F(Key_Restoration, SurvivesTheEndOfTheGame)
{
	int saves = 0;
	for (; IsKilledAfter(saves, [this] { Spend(2); }); ++saves)
	{
		EXPECT_EQ(KeysAfter(0s), wallet().keys());
		EXPECT_EQ(KeysAfter(5h), 2) << "after " << saves << " saves";
	}
	EXPECT_GT(saves, 2);

	Spend(2);
	const auto before = keys().data;
	EXPECT_EQ(KeysAfter(2h), 1);
	// Puts back the old restoration data while the wallet already holds the key, as if the game
	// had died between the two saves.
	keys().data = before;
	keys().Save();
	EXPECT_EQ(KeysAfter(0s), 1) << "killed before the new time was saved";
	EXPECT_EQ(KeysAfter(2h), 2);
}
