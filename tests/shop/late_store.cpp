// A store that says nothing for a minute, and then answers.
#include "chapter_test.h"
#include "offers/conversion_promo.h"
#include "offers/starter_packs.h"
#include "platform/app/clock.h"
#include "platform/services/remote_config.h"
#include "platform/services/store.h"
#include "shop/currency_tip.h"
#include "shop/premium_subscription.h"
#include "shop/store_prices.h"
#include "wallet/wallet.h"

namespace
{
// Writes the saves of a returning player and silences the store before the game starts, so that
// the game finds them on its way to the lobby. By the end of the constructor one failed load of
// products is recorded, which each test has to take.
struct Late_Store : Chapter_Test
{
	Late_Store()
	{
		// The membership ends 20 days from the device's time, so it is still running whenever the
		// tests are run.
		WriteText(DataPath({"store"}),
			Format(R"({"membership": "com.orvane.quillmere.subscribe.month", "membershipEnd": {0}})",
				(DeviceUtcNow() + Days(20)).Ticks()));
		store::GetSandbox().isSilent = true;
		WriteText(DataPath({"plthr"}), R"({"isFirstLaunch":false, "dailyFreeKeyId":"free-key-1",
			"viewedPromoWindows":["book-pass-1"], "totalChaptersPlayed": 3, "firstOpenDate": "01/01/2020 00:00:00"})");
		WriteText(DataPath({"strpck"}), R"({"status": 2})");
		WriteText(DataPath({"krd"}), R"({"isRestoring": true})");
		remote_config::GetSandbox().remoteValues["conversion_packs_promo_config"] =
			R"({"packs": [{"sku": "com.orvane.quillmere.2_99_dollars", "contents": [{"amount": 100}],
				"durationHrs": 1}]})";
		StartGameAndGoToLobby();
	}
	void Answer()
	{
		// Exactly one failure may be recorded, also after a minute of silence. From then on only
		// time passes: the game has to notice the answer by itself within three seconds.
		EXPECT_THAT(TakeProblems(), testing::ElementsAre(testing::HasSubstr("Failed to load products")));
		store::GetSandbox().isSilent = false;
		Advance(3);
	}
	bool IsMember() const { return Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription(); }
	bool HasPrices() const
	{
		return Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice("com.orvane.quillmere.2_99_dollars");
	}
};
}

TEST_F(Late_Store, BringsPricesMembershipAndOffersToTheLobby)
{
	OpenShop(facade, "test");
	Advance(60);
	EXPECT_TRUE(Seen("noStore"));
	const auto& promo = Get<Proxy_Conversion_Promo>(facade);
	EXPECT_NE(promo.data.state, Proxy_Conversion_Promo::Status::Started) << "nobody could buy it";
	Answer();
	EXPECT_TRUE(HasPrices());
	EXPECT_TRUE(IsMember());
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).keys(), 4) << "they came back while the game was closed";
	ASSERT_TRUE(promo.GetOffer());
	EXPECT_TRUE(Seen("packSections")) << "the shop is still open";
	// The offer lasts an hour and must count from the store's answer. Counted from the arrival in
	// the lobby, 60 + 3 seconds would be gone already, leaving less than 59 minutes.
	EXPECT_GT(promo.GetOffer()->end, Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Minutes(59));
}

TEST_F(Late_Store, UntilThenWhoLacksSomethingReadsAboutIt)
{
	// Takes the failed load of the constructor, since Answer isn't called here.
	EXPECT_EQ(TakeProblems().size(), 1u);
	for (const auto& [type, name] : {std::pair(ResourceType::Diamonds, "Diamonds"),
			 std::pair(ResourceType::Keys, "Keys"), std::pair(ResourceType::Flowers, "Flowers")})
	{
		facade.SendNotification(
			VO_Not_Enough_Resource::NotEnoughResource, VO_Not_Enough_Resource{type, 30, false, "test"});
		Advance(1);
		ASSERT_TRUE(Seen("currencyName")) << name;
		EXPECT_EQ(Text(Seen("currencyName")).GetText(), name);
		Get<Mediator_UI_Currency_Tip_Window>(facade).Close({});
		Advance(1);
	}
}

TEST_F(Late_Store, BringsThemToAChapterToo)
{
	GoToChapter(facade, "waltz1", 1);
	RunUntil([this] { return IsInChapter(); });
	Advance(60);
	EXPECT_FALSE(IsMember());
	Answer();
	EXPECT_TRUE(HasPrices());
	EXPECT_TRUE(IsMember());
}

TEST_F(Late_Store, BringsAMemberHisDiamondsWhereHeCanCollectThem)
{
	GoToChapter(facade, "waltz1", 1);
	// The store speaks again on the way into the chapter, so the diamonds turn up there and not in
	// the lobby.
	store::GetSandbox().isSilent = false;
	RunUntil([this] { return IsInChapter(); });
	Advance(3);
	ASSERT_TRUE(Seen("diamondsCounter"));
	// Presses every button below the panel, whichever of them collects the diamonds.
	for (const Node& node : Seen("panel").AllDown(false))
		if (Button(node))
			engine->Tap(node.ToWorld({}));
	Advance(6);
	EXPECT_FALSE(Seen("diamondsCounter"));
	EXPECT_EQ(TakeProblems().size(), 1u);
}

TEST_F(Late_Store, GivesAMemberNothingBeforeTheSaveOfHisOtherPhoneIsThere)
{
	EndGame();
	backEnd.SetFaults(R"({"/game/": {"status": 503}})");
	// Not StartGameAndGoToLobby, because a message stands before the lobby while the save can't be
	// fetched.
	StartGame();
	RunUntil([this] { return IsTold(); });
	const auto countDiamonds = [this] { return Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(); };
	const int before = countDiamonds();
	store::GetSandbox().isSilent = false;
	// The membership is known from here on, but its diamonds must wait until the server answers
	// and the message is confirmed.
	RunUntil([this] { return IsMember(); });
	EXPECT_EQ(countDiamonds(), before) << "he would seem to have gone on with both phones";
	backEnd.SetFaults("{}");
	Get<Mediator_Custom_Message_Window>(facade).CloseAsPositive();
	RunUntil([this] { return IsInLobby(); });
	Advance(3);
	EXPECT_GT(countDiamonds(), before);
	// The failures provoked here are dropped without being counted.
	TakeProblems();
}
