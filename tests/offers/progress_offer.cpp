/*
 * Checks an offer that is paid for once and then gives diamonds back for chapters read. A
 * broadcast begins it for a player who has read enough, a purchase makes it his and starts the
 * count of chapters, and each checkpoint reached can be collected until the last one ends it. Most
 * tests drive the proxy by hand and put a new one in its place to play a restart, and the last
 * goes through the window.
 */
#include "offers/progress_offer.h"

#include "game_test.h"
#include "offers_test.h"
#include "platform/services/store.h"

namespace
{
constexpr char settings[] = R"({"totalChaptersToActivate": 3, "hoursOfActivity": 10, "diamondsForBuying": 60,
	"sku": "com.orvane.quillmere.4_99_dollars", "checkpoints": [{"chaptersRequired": 1, "diamondsReward": 20},
	{"chaptersRequired": 3, "diamondsReward": 40}]})";

struct Progress_Offer : Offers_Test
{
	Progress_Offer()
	{
		// Exactly the totalChaptersToActivate of the settings, so an offer can begin unless a test
		// lowers the number.
		profile().data.totalChaptersPlayed = 3;
		profile().Save();
		Add<Proxy_Progress_Offer>();
	}
	Proxy_Progress_Offer& offer() { return Get<Proxy_Progress_Offer>(facade); }
	void Begin(const char* id, const char* config = settings)
	{
		Announce(facade, Names_Broadcast::ProgressOffer, config, {.id = id});
		offer().RefreshActivation();
	}
	// Makes the purchase of one press of the button, and needs a running offer to copy it from.
	// The same id used twice stands for one purchase that is reported again, two ids for two
	// purchases.
	Executor_Purchase Press(int id)
	{
		Executor_Purchase purchase = offer().GetOffer()->purchase;
		purchase.internalId = id;
		return purchase;
	}
	// Returns what the wallet has gained, which is 0 when there is nothing to collect.
	int Collect(int index)
	{
		const int before = wallet().totalDiamonds();
		offer().CollectCheckpoint(index);
		return wallet().totalDiamonds() - before;
	}
};
}

TEST_F(Progress_Offer, PaysForChaptersUntilTheLastCheckpoint)
{
	profile().data.totalChaptersPlayed = 2;
	Begin("one");
	EXPECT_FALSE(offer().IsActive());
	profile().data.totalChaptersPlayed = 3;
	// The id that came too early works now, so a broadcast isn't used up while the player still
	// lacks chapters.
	Begin("one");
	offer().TryToIncreaseChaptersCounter();
	const Executor_Purchase purchase = Press(1);
	offer().OnOfferBought(purchase);
	EXPECT_EQ(Collect(0), 0) << "what he read before doesn't count";

	offer().TryToIncreaseChaptersCounter();
	// A new proxy gets the purchase it has already handled. Taking it for a new one would set the
	// count of chapters back to zero.
	Add<Proxy_Progress_Offer>().OnOfferBought(purchase);
	EXPECT_EQ(CountToClaim(offer().GetCheckpoints()), 1)
		<< "the chapter still counts when the store reports the purchase again after the next start";
	EXPECT_EQ(Collect(0), 20);
	EXPECT_EQ(Collect(0), 0);
	// Far more than the 10 hoursOfActivity, which limit the time to buy and not the time to
	// collect.
	Wait(Days(30));
	Add<Proxy_Progress_Offer>().RefreshActivation();
	EXPECT_TRUE(offer().IsActive()) << "it is his";
	offer().TryToIncreaseChaptersCounter();
	offer().TryToIncreaseChaptersCounter();
	// 60 for buying and 20 from the first checkpoint. The 40 of the second are reached but not
	// collected yet.
	EXPECT_EQ(offer().GetCollectedDiamonds(), 80);
	EXPECT_EQ(Collect(1), 40);
	EXPECT_FALSE(offer().IsActive());
	Begin("one");
	EXPECT_FALSE(offer().IsActive()) << "each comes once";
}

TEST_F(Progress_Offer, IsWhatThePlayerHasPaidFor)
{
	Begin("one");
	// Both are taken while the offer runs, and are delivered only after it has expired and another
	// has taken its place.
	const Executor_Purchase first = Press(1), second = Press(2);
	Wait(Hours(11));
	offer().OnOneSecondHasPassed();
	EXPECT_FALSE(offer().IsActive());
	Begin("other", R"({"hoursOfActivity": 10, "diamondsForBuying": 1, "sku": "com.orvane.quillmere.4_99_dollars",
		"checkpoints": [{"chaptersRequired": 9, "diamondsReward": 1}]})");
	EXPECT_TRUE(offer().GetOffer());

	offer().OnOfferBought(first);
	// Two checkpoints show that the offer of the purchase is back, as the one announced in between
	// has a single one.
	EXPECT_EQ(offer().GetCheckpoints().size(), 2);
	const int before = wallet().totalDiamonds();
	// The first purchase is still running, so this one can't begin an offer of its own. It pays 60
	// at once, as much as both checkpoints together, and the repeated report adds nothing.
	offer().OnOfferBought(second);
	offer().OnOfferBought(second);
	EXPECT_EQ(wallet().totalDiamonds(), before + 60) << "two don't run side by side";
	for (int chapter = 0; chapter < 3; ++chapter)
		offer().TryToIncreaseChaptersCounter();
	EXPECT_EQ(Collect(0) + Collect(1), 60);
	offer().RefreshActivation();
	EXPECT_TRUE(offer().GetOffer()) << "the other one comes again";
}

TEST_F(Progress_Offer, PaysOnceHoweverOftenTheGameIsKilled)
{
	int saves = 0;
	// Each round kills the game one save later than the round before, until it gets through alive.
	// Every round needs a new broadcast and purchase id, because an offer that is over doesn't
	// come back under its old one.
	for (bool isKilled = true; isKilled; ++saves)
	{
		Begin(std::to_string(saves).c_str());
		const Executor_Purchase purchase = Press(saves + 1);
		const auto play = [&] {
			offer().OnOfferBought(purchase);
			for (int chapter = 0; chapter < 3; ++chapter)
				offer().TryToIncreaseChaptersCounter();
			Collect(0);
			Collect(1);
		};
		const int before = wallet().totalDiamonds();
		isKilled = IsKilledAfter(saves, play);
		Start();
		Add<Proxy_Progress_Offer>();
		// The store reports the purchase again.
		play();
		// 20 and 40 from the checkpoints, no matter how they are split between the killed run and
		// the repeated one.
		EXPECT_EQ(wallet().totalDiamonds(), before + 60) << "after " << saves << " saves";
	}
	// Guards the loop itself: at least six rounds must have been killed for the test to mean
	// something.
	EXPECT_GT(saves, 6);
}

TEST_F(Progress_Offer, IsNotThereWithoutSoundSettings)
{
	const std::string sound = settings;
	// Each pair spoils one thing: among others a second checkpoint that needs no more chapters
	// than the first, a reward of two billion, and text that is no longer JSON.
	for (const auto& [part, broken] : std::initializer_list<std::pair<const char*, const char*>>{
			 {R"("hoursOfActivity": 10)", R"("hoursOfActivity": -10)"},
			 {R"("diamondsForBuying": 60)", R"("diamondsForBuying": 0)"},
			 {"4_99", "4_98"},
			 {R"("chaptersRequired": 3)", R"("chaptersRequired": 1)"},
			 {R"("diamondsReward": 40)", R"("diamondsReward": -40)"},
			 {R"("diamondsReward": 40)", R"("diamondsReward": 2000000000)"},
			 {"checkpoints", "none"},
			 {"{", "["},
		 })
	{
		const std::string config = ReplaceAll(sound, part, broken);
		Begin("broken", config.c_str());
		EXPECT_FALSE(offer().IsActive()) << config;
		EXPECT_FALSE(TakeProblems().empty()) << config;
	}
	Begin("broken");
	EXPECT_TRUE(offer().IsActive()) << "once it is mended";
	// Changes the stored record after it was accepted, so the check has to be made again when the
	// offer is asked for.
	offer().data.config.diamondsForBuying = 0;
	EXPECT_FALSE(offer().GetOffer()) << "nobody pays for what a damaged file has lost";
}

TEST_F(Game_Test, TheProgressOfferIsBoughtAndCollectedInItsWindow)
{
	StartGameAndGoToLobby();
	Announce(facade, Names_Broadcast::ProgressOffer, settings, {.id = "seen"});
	Get<Proxy_Player_Playthrough_Progress>(facade).data.totalChaptersPlayed = 3;
	auto& offer = Get<Proxy_Progress_Offer>(facade);
	offer.RefreshActivation();
	OpenWindow<Mediator_UI_Progress_Offer_Window>(facade);
	const auto window = [this] { return Seen("Window_UI_Progress_Offer"); };
	// An hour past the end, but the open window keeps the offer alive.
	Advance(11 * 60 * 60);
	EXPECT_TRUE(window()) << "it doesn't end under his eyes";
	store::GetSandbox().answer = store::Outcome::delivered;
	engine->Tap(Seen("buyButton", window()).ToWorld({}));
	RunUntil([&] { return offer.data.isBought; });
	RunUntil([this] { return bool(Seen("verticalLayout")); });
	Advance(2);
	facade.SendNotification(BackArea::BackAreaPressed);
	RunUntil([&] { return bool(window()); });
	Advance(1);
	EXPECT_FALSE(Seen("claimButton", window()));
	// Adds checkpoints for 4 to 9 chapters, which makes eight in all and explains the 9 in the
	// progress text below. They go straight into the data, so the window has to be shown again to
	// pick them up.
	for (int chapters = 4; chapters < 10; ++chapters)
		offer.data.config.checkpoints.push_back({chapters, 10});
	Get<Mediator_UI_Progress_Offer_Window>(facade).Show();
	Advance(1);
	Seen("scrollRect", window()).Get<Scroll_View>()->SetNormalizedPosition({0, 0});
	offer.TryToIncreaseChaptersCounter();
	Get<Mediator_UI_Progress_Offer_Window>(facade).Show();
	Advance(1);
	EXPECT_EQ(Text(Seen("progressText", window())).GetText(), "Chapters: 1/9");
	EXPECT_EQ(Seen("checkpointsLayout").Child(1).Alpha(), 1);
	EXPECT_EQ(Seen("checkpointsLayout").Child(2).Alpha(), 0.5f) << "it has yet to begin";
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	engine->Tap(Seen("claimButton", window()).ToWorld({}));
	Advance(6);
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 20);
	// One chapter reaches only the first checkpoint, so after it there is nothing left to claim.
	EXPECT_FALSE(Seen("claimButton", window()));
}
