/*
 * Checks an ad with a reward that turns up while a chapter is being read, and goes when its time
 * is over, it is watched or the reader leaves. A single long test runs through these endings one
 * after another.
 */
#include "offers/quick_time_ads.h"

#include "chapter_test.h"
#include "core/app/app_lifecycle.h"
#include "platform/services/ads.h"
#include "platform/services/remote_config.h"
#include "story/reader/playback.h"
#include "wallet/wallet.h"

namespace
{
struct Quick_Time_Ads : Chapter_Test
{
	Quick_Time_Ads()
	{
		// The minimum lies above the maximum and the lifetime is zero, yet the test expects an ad
		// after about a minute that stays for a while.
		remote_config::GetSandbox().remoteValues["quick_time_ads_event"] =
			R"({"minFrequency":60,"maxFrequency":10,"lifeTime":0,"diamondsAmount":2})";
		StartGameAndGoToLobby();
		ads::GetSandbox().isWatched = true;
	}
	Proxy_Quick_Time_Ads_Event& event() { return Get<Proxy_Quick_Time_Ads_Event>(facade); }
	// Goes in steps of 1.02 seconds instead of one leap. The last step may overshoot: 50 seconds
	// take 50 steps, which is 51.
	void Read(double seconds)
	{
		for (; seconds > 0; seconds -= 1.02)
			Advance(1.02);
	}
};
}

TEST_F(Quick_Time_Ads, ComeWhileThePlayerReadsAndGoByThemselves)
{
	Play("waltz1");
	Read(50);
	EXPECT_FALSE(event().IsEventActive());
	Read(15);
	EXPECT_TRUE(event().IsEventActive());
	EXPECT_GT(event().GetNormalizedTimeLeft(), 0.3f);
	Read(20);
	EXPECT_FALSE(event().IsEventActive());

	Read(55);
	ASSERT_TRUE(event().IsEventActive());
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	Forget(event().WatchAds());
	Advance(1);
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 2);
	EXPECT_FALSE(event().IsEventActive()) << "he can't watch again at once";

	Read(65);
	ASSERT_TRUE(event().IsEventActive());
	facade.SendNotification(Command_Parse_Next_Cmd_And_Continue::UnloadStoryAndGoToLobby, false);
	EXPECT_FALSE(event().IsEventActive());
	RunUntil([this] { return IsInLobby(); });
	Read(70);
	EXPECT_FALSE(event().IsEventActive()) << "the lobby isn't reading";

	Play("waltz1");
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsInLobby(); });
	Read(70);
	EXPECT_FALSE(event().IsEventActive()) << "he has signed in from the shop";
}
