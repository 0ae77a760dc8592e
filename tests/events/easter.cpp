/*
 * Plays an egg hunt in the lobby from its announcement to its end. Begin announces a hunt that
 * runs from yesterday to the day after tomorrow and shows the lobby; CatchEgg waits for an egg and
 * taps it. The eggs collected are measured against checkpoints, whose rewards go to the wallet by
 * the window's button or, at the end, without it. The sandbox decides whether an advert for a
 * golden egg is watched through.
 */
#include "events/easter_window.h"

#include "game_test.h"
#include "platform/app/clock.h"
#include "platform/services/ads.h"
#include "shop/rewarded_ads.h"
#include "wallet/wallet.h"

namespace
{
// Checkpoints and rewards go together by position: 1 egg brings 2 keys, 3 eggs bring 30 diamonds
// and 4 tokens. The entry of type 77 must not keep its neighbours from being paid.
constexpr char hunt[] = R"({"checkpoints": [1, 3], "checkpointRewards": [
	{"rewards": [{"type": 1, "amount": 2}]}, {"rewards": [{"type": 0, "amount": 30}, {"type": 77, "amount": 9}, {"type": 7, "amount": 4}]}],
	"adProbability": {0}, "visibleSeconds": 5, "minFrequency": 10, "maxFrequency": 11, "qteAdDiamondsAmount": 7})";

struct Easter : Game_Test
{
	Easter() { StartGameAndGoToLobby(); }
	void Begin(std::string_view adProbability = "0", const std::string& id = "easter")
	{
		const auto inDays = [](int days) {
			// Milliseconds since the epoch as text, which is how an announcement gives its dates.
			return std::to_string((DeviceUtcNow() + Days(days) - Date::Epoch()) / std::chrono::milliseconds(1));
		};
		AnnounceToPlayer({{.type = Names_Broadcast::Easter,
			.id = id,
			.payload = ReplaceAll(hunt, "{0}", adProbability),
			.startDate = inDays(-1),
			.finishDate = inDays(2),
			.version = ""}});
		ShowLobby();
	}
	void CloseWindow()
	{
		Advance(1);
		Get<Mediator_UI_Easter_Offer_Window>(facade).Close({});
		Advance(1);
	}
	void CatchEgg()
	{
		RunUntil([this] { return bool(Seen("Button_UI_Easter_Quick_Time_Event")); });
		Advance(0.5);
		engine->Tap(Seen("Button_UI_Easter_Quick_Time_Event").ToWorld({}));
		Advance(1);
	}
	Proxy_Easter_Offer& easter() { return Get<Proxy_Easter_Offer>(facade); }
	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
};
}

TEST_F(Easter, EggsTurnUpInTheLobbyAndBringRewards)
{
	Begin();
	ASSERT_TRUE(Seen("Window_UI_Easter_Offer"));
	// Longer than maxFrequency, so an egg would be due by now if no window were open.
	Advance(15);
	EXPECT_FALSE(easter().HasEgg()) << "a window lies over the lobby";
	CloseWindow();
	CatchEgg();
	EXPECT_FALSE(easter().HasEgg());
	EXPECT_EQ(easter().data.easterEggsCollected, 1);
	ShowLobby();
	EXPECT_FALSE(Seen("Window_UI_Easter_Offer")) << "it opens once";

	OpenWindow<Mediator_UI_Easter_Offer_Window>(facade);
	Advance(1);
	EXPECT_EQ(Text(Seen("eggsText")).GetText(), "1/3");
	const int keys = wallet().keys();
	// Without the list of received rewards, as after a partly damaged cloud save.
	easter().data.easterRewards_CheckpointReceived.clear();
	engine->Tap(Seen("collectButton").ToWorld({}));
	Advance(1);
	EXPECT_EQ(wallet().keys(), keys + 2);
	EXPECT_FALSE(Seen("Window_UI_Easter_Offer"));

	easter().DebugAddEggs(10);
	// 1 + 10 eggs are cut to 3, the last checkpoint.
	EXPECT_EQ(easter().data.easterEggsCollected, 3) << "there are no more";
	const int diamonds = wallet().totalDiamonds();
	Advance(3 * 24 * 60 * 60);
	EXPECT_FALSE(easter().IsActive());
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 30) << "what he has earned comes without a window";
	EXPECT_EQ(wallet().token(), 4);
	// The same id as before, so the finished hunt isn't started a second time.
	Begin();
	EXPECT_FALSE(easter().IsActive()) << "this one was there already";
}

TEST_F(Easter, GoldenEggsPayForAnAdvert)
{
	Begin("1");
	CloseWindow();
	RunUntil([this] { return Get<Mediator_Video_Ads>(facade).IsAvailable(); });
	const int diamonds = wallet().totalDiamonds();
	ads::GetSandbox().isWatched = true;
	CatchEgg();
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 7);
	EXPECT_EQ(easter().data.easterEggsCollected, 1);
	ads::GetSandbox().isWatched = false;
	CatchEgg();
	EXPECT_EQ(easter().data.easterEggsCollected, 1) << "who leaves the advert gets nothing";
}

TEST_F(Easter, DoesNotBeginWithoutCheckpointsOrAfterItsEnd)
{
	// The first has no checkpoint to reach; the second ended one millisecond after the epoch.
	for (const auto& [payload, finishDate] : {std::pair(std::string(R"({"checkpoints": []})"), "99999999999999"),
			 std::pair(ReplaceAll(hunt, "{0}", "0"), "1")})
	{
		AnnounceToPlayer({{.type = Names_Broadcast::Easter,
			.id = "absurd",
			.payload = payload,
			.startDate = "0",
			.finishDate = finishDate,
			.version = ""}});
		EXPECT_FALSE(easter().TryActivate());
		EXPECT_FALSE(easter().IsActive());
	}
	TakeProblems();
}
