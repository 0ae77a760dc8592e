/*
 * Checks a bank that fills with diamonds as the player reads, pays rewards at checkpoints and is
 * then sold. The Piggy_Bank tests work on the proxy: New announces a bank, AddRewardFor or
 * AddDiamonds fills it, ClaimAvailableCheckpointReward pays the checkpoints, and when it is full
 * GetOffer yields a purchase, which Buy carries out and TryClaimPiggyBankReward pays out. The
 * Piggy_Bank_Seen tests follow that path through the lobby's icon and windows. An id brings a bank
 * once, so tests that need another bank use a new id.
 */
#include "shop/piggy_bank.h"

#include "announced.h"
#include "game_test.h"
#include "killed_purchases.h"
#include "lobby/promotions/promotion_column.h"
#include "offers/lucky_offer.h"
#include "offers/piggy_bank_windows.h"
#include "reports/offers.h"
#include "shop/product_grants.h"

using testing::ElementsAre;
using testing::HasSubstr;
using enum Proxy_Piggy_Bank::RewardType;

namespace
{
// The bank holds 100. Reaching 20 earns 3 diamonds and reaching 50 earns 5, so the checkpoints pay
// 8 besides the 100. A paid choice, a new book and a finished chapter bring 15 + 10 + 55 = 80.
constexpr char settings[] = R"({"totalSize": 100, "checkpoints": [20, 50], "checkpointRewards": [3, 5],
	"defaultPurchaseSku": "com.orvane.quillmere.4_99_dollars", "rewardPaidChoice": 15, "rewardNewBookOpened": 10,
	"rewardChapterFinished": 55})";
// This bank is sold along with ordinary packs: 120_zuanshi, its default, and 250_zuanshi.
constexpr char sold_with_packs[] = R"({"totalSize": 100, "checkpoints": [20], "checkpointRewards": [3],
	"defaultPurchaseSku": "com.orvane.quillmere.120_zuanshi", "purchasingSkus": ["com.orvane.quillmere.250_zuanshi"],
	"shouldHaveBonus": true})";

struct Piggy_Bank : Killed_Purchases
{
	Piggy_Bank()
		: Killed_Purchases({"Proxy_Purchase_Multiplier", "Proxy_Purchase_Executors", "Proxy_Lucky_Offer",
			  "Proxy_Neverending_Sale", "Proxy_Sale_3_x", "Proxy_Halloween", "Proxy_Novel_Festival",
			  "Proxy_Seasonal_Offer", "Proxy_Piggy_Bank"})
	{
		Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
		New(settings, "one");
	}

	Proxy_Piggy_Bank& bank() { return Get<Proxy_Piggy_Bank>(facade); }
	int Diamonds() { return Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(); }
	// Announcing alone isn't enough: RefreshPiggyBankStatus takes the bank from the broadcasts,
	// passing over an id that the player has had.
	void New(const char* config, const char* id)
	{
		Announce(facade, Names_Broadcast::PiggyBank, config, {.id = id});
		bank().RefreshPiggyBankStatus();
	}
	void AnnounceAfterTheOthers(const char* config, const char* id)
	{
		// The list isn't accessible from here, but a derived class may name it as a pointer to
		// member, which then works on a plain Proxy_Broadcasts object.
		struct Opened : Proxy_Broadcasts
		{
			static auto& ListOf(Proxy_Broadcasts& model) { return model.*&Opened::broadcasts; }
		};
		auto& broadcasts = Opened::ListOf(Get<Proxy_Broadcasts>(facade));
		// Copied before Announce changes the list, and put back in front, so that the refresh
		// meets the earlier broadcasts first.
		const auto others = broadcasts;
		Announce(facade, Names_Broadcast::PiggyBank, config, {.id = id});
		broadcasts.insert(broadcasts.begin(), others.begin(), others.end());
	}
	// Replaces the current piggy bank by a new, full one.
	void NewAndFull(const char* config, const char* id)
	{
		// A running bank would keep its place, and New would not replace it.
		bank().data.piggyBankIsActive = false;
		New(config, id);
		// The checkpoint rewards are collected as well, until the id turns negative, so a later
		// purchase brings exactly the bank's 100.
		bank().AddDiamonds(100);
		while (bank().GetAvailableCheckpointId() >= 0)
			bank().ClaimAvailableCheckpointReward();
	}
	void SetLuckyOffer(bool isActive) { Get<Proxy_Lucky_Offer>(facade).data.isActive = isActive; }
};
}

TEST_F(Piggy_Bank, FillsAndGivesSomeBack)
{
	std::vector<int> milestones;
	struct Listener : Mediator
	{
		Listener(std::vector<int>& milestones, Facade& facade) : Mediator("Listener", facade)
		{
			Hear(VO_Analytics_Piggy_Bank_Milestone::AnalyticsPiggyBankMilestone,
				[&](const VO_Analytics_Piggy_Bank_Milestone& milestone) {
					milestones.push_back(milestone.milestoneNumber);
				});
		}
	};
	facade.RegisterMediator(std::make_shared<Listener>(milestones, facade));
	const int diamonds = Diamonds();
	const auto& filled = bank().data.currentPiggyBankDiamonds;
	bank().AddRewardFor(PaidChoice);
	bank().AddRewardFor(NewBookOpened, "waltz1");
	// The same book counts once: 15 + 10 = 25.
	bank().AddRewardFor(NewBookOpened, "waltz1");
	EXPECT_EQ(filled, 25);
	bank().AddRewardFor(ChapterFinished);
	EXPECT_EQ(filled, 80);
	bank().ClaimAvailableCheckpointReward();
	EXPECT_EQ(Diamonds(), diamonds + 3);
	// The second claim pays 5 and the third finds nothing left: 3 + 5 = 8.
	bank().ClaimAvailableCheckpointReward();
	bank().ClaimAvailableCheckpointReward();
	EXPECT_EQ(Diamonds(), diamonds + 8);
	// 80 + 55 is cut to the size of 100, and the next reward adds nothing.
	bank().AddRewardFor(ChapterFinished);
	bank().AddRewardFor(ChapterFinished);
	EXPECT_EQ(filled, 100);
	EXPECT_THAT(milestones, ElementsAre(1, 3));
	EXPECT_TRUE(bank().GetOffer());
}

TEST_F(Piggy_Bank, ComesOnlyWithSoundSettingsAndOnceForEach)
{
	NewAndFull(settings, "one");
	EXPECT_FALSE(bank().IsActive()) << "he had this one";
	// In turn: a size of 0, a checkpoint beyond the size, checkpoints out of order, fewer rewards
	// than checkpoints, a negative reward, a huge size and an unknown product.
	for (const char* config : {R"("totalSize": 0, "checkpoints": [0], "checkpointRewards": [1])",
			 R"("totalSize": 60, "checkpoints": [20, 70], "checkpointRewards": [1, 2])",
			 R"("totalSize": 60, "checkpoints": [40, 20], "checkpointRewards": [1, 2])",
			 R"("totalSize": 60, "checkpoints": [20, 40], "checkpointRewards": [1])",
			 R"("totalSize": 60, "checkpoints": [20], "checkpointRewards": [-5])",
			 R"("totalSize": 2000000000, "checkpoints": [20], "checkpointRewards": [5])",
			 R"("totalSize": 60, "checkpoints": [20], "checkpointRewards": [5], "defaultPurchaseSku": "pig")"})
	{
		// The last case names defaultPurchaseSku a second time, and the later value, "pig", has to
		// be the one that counts.
		New(Format(R"({"defaultPurchaseSku": "com.orvane.quillmere.4_99_dollars", {0}})", config).c_str(), "two");
		EXPECT_FALSE(bank().IsActive()) << config;
		EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Invalid piggy bank config loaded two")));
	}
	// A refused id isn't used up: "two" failed seven times and may still come.
	New(settings, "two");
	EXPECT_TRUE(bank().IsActive());
}

TEST_F(Piggy_Bank, OneThatNobodyCanBuyIsReplacedWhenItsBroadcastIsCorrected)
{
	bank().AddDiamonds(30);
	bank().ClaimAvailableCheckpointReward();
	// The wrong product goes into the running bank as well as into the broadcast, because the bank
	// carries its own settings.
	bank().data.piggyBankConfig->defaultPurchaseSku = "com.orvane.quillmere.4_99_dolars";
	New(ReplaceAll(settings, "4_99_dollars", "4_99_dolars").c_str(), "one");
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("Invalid piggy bank config loaded one")));
	const int diamonds = Diamonds();
	// The faulty broadcast stays ahead in the list, so the refresh has to get past it to the
	// corrected one.
	AnnounceAfterTheOthers(settings, "corrected");
	bank().RefreshPiggyBankStatus();
	TakeProblems();
	EXPECT_EQ(bank().data.piggyBankId, "corrected");
	EXPECT_EQ(bank().data.currentPiggyBankDiamonds, 30) << "what is in it stays there";
	// 30 + 70 = 100 makes the bank full, and an offer needs a full one.
	bank().AddDiamonds(70);
	EXPECT_TRUE(bank().GetOffer());
	bank().ClaimAvailableCheckpointReward();
	EXPECT_EQ(Diamonds(), diamonds + 5) << "the first checkpoint was paid before";
}

TEST_F(Piggy_Bank, RestsWhileOthersRunAndOwesNothing)
{
	bank().AddRewardFor(ChapterFinished);
	SetLuckyOffer(true);
	EXPECT_FALSE(bank().IsActive());
	// Nothing is added while the lucky offer runs, so it stays at 55. The checkpoint reached
	// before is still paid.
	bank().AddRewardFor(ChapterFinished);
	EXPECT_EQ(bank().data.currentPiggyBankDiamonds, 55);
	const int diamonds = Diamonds();
	bank().ClaimAvailableCheckpointReward();
	EXPECT_EQ(Diamonds(), diamonds + 3) << "its window was open";

	SetLuckyOffer(false);
	NewAndFull(settings, "two");
	// Copied while there is an offer, because GetOffer yields nothing once the lucky offer runs. A
	// payment made then must still count.
	const Executor_Purchase purchase = bank().GetOffer()->purchase;
	SetLuckyOffer(true);
	EXPECT_FALSE(bank().GetOffer());
	Buy(purchase);
	EXPECT_TRUE(bank().IsPiggyBankPurchased());
	const int before = Diamonds();
	bank().TryClaimPiggyBankReward();
	EXPECT_EQ(Diamonds(), before + 100);
}

TEST_F(Piggy_Bank, IsWhatThePlayerHasPaidForHoweverLateItComes)
{
	NewAndFull(settings, "two");
	const Executor_Purchase purchase = bank().GetOffer()->purchase;
	NewAndFull(settings, "three");
	const int diamonds = Diamonds();
	// Pays for "two" while "three" is the current bank: the 100 arrive without a claim, and
	// "three" stays unsold.
	Buy(purchase);
	EXPECT_EQ(Diamonds(), diamonds + 100);
	EXPECT_FALSE(bank().IsPiggyBankPurchased());

	// Each payment gives the bank's diamonds, and the checkpoint rewards that the player hasn't collected.
	bank().data.piggyBankIsActive = false;
	New(settings, "four");
	bank().AddDiamonds(100);
	Executor_Purchase again = bank().GetOffer()->purchase;
	// Two payments for the same bank, told apart by internalId, both count: the claim brings 3 + 5
	// + 2 * 100 = 208.
	for (const int id : {1, 2})
	{
		again.internalId = id;
		Buy(again);
	}
	bank().TryClaimPiggyBankReward();
	EXPECT_EQ(Diamonds(), diamonds + 100 + 3 + 5 + 2 * 100);

	// This also works when the record has lost its checkpoint rewards.
	New(settings, "five");
	bank().AddDiamonds(100);
	again = bank().GetOffer()->purchase;
	again.internalId = 3;
	Buy(again);
	// Both checkpoints are reached but have no reward to look up any more; the claim must still
	// pay the 100.
	bank().data.piggyBankConfig->checkpointRewards.clear();
	bank().TryClaimPiggyBankReward();
	EXPECT_EQ(Diamonds(), diamonds + 100 + 3 + 5 + 3 * 100);
}

TEST_F(Piggy_Bank, ComesWithThePacksThatBearItsMark)
{
	const auto find = [this](const char* product) {
		return *Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(
			Format("com.orvane.quillmere.{0}", product), false);
	};
	NewAndFull(sold_with_packs, "two");
	EXPECT_EQ(bank().GetOffer()->purchase.diamonds, 240) << "his first ones count twice";
	// The first two products are named in sold_with_packs, the others aren't. Both ways of asking
	// must agree.
	for (const auto& [product, brings] : {std::pair("120_zuanshi", true), std::pair("250_zuanshi", true),
			 std::pair("550_zuanshi", false), std::pair("5_keys", false)})
	{
		EXPECT_EQ(bank().PiggyBankPurchaseAvailable(find(product).originalSku), brings) << product;
		EXPECT_EQ(Proxy_Piggy_Bank::GetDiamondsWith(find(product)), brings ? 100 : 0) << product;
	}
	Buy(find("250_zuanshi"));
	EXPECT_TRUE(bank().IsPiggyBankPurchased());
	EXPECT_EQ(Proxy_Piggy_Bank::GetDiamondsWith(find("250_zuanshi")), 0) << "it is sold once";
}

TEST_F(Piggy_Bank, PaysOnceHoweverOftenTheGameIsKilled)
{
	int saves = 0;
	// Each round allows one more save before the game is killed, beginning with none. The loop
	// ends with the round that gets through without a kill, after saves has been raised once more.
	for (bool isKilled = true; isKilled; ++saves)
	{
		// A bank comes once for an id, so each round takes a new one, with a new internalId for
		// its payment.
		const std::string id = "killed" + std::to_string(saves);
		NewAndFull(settings, id.c_str());
		Executor_Purchase purchase = bank().GetOffer()->purchase;
		purchase.internalId = saves + 1;
		const int diamonds = Diamonds();
		const std::size_t payments = Get<Proxy_Player_Monetary_Data>(facade).GetPurchaseHistory().size();
		isKilled = IsKilledAfter(saves, [&] {
			Buy(purchase);
			bank().TryClaimPiggyBankReward();
		});
		Start();
		bank().TryClaimPiggyBankReward();
		// The history tells whether the payment was recorded before the kill. If it was, exactly
		// 100 must have arrived, either before the kill or through the claim after the restart; if
		// not, nothing.
		const bool isPaid = Get<Proxy_Player_Monetary_Data>(facade).GetPurchaseHistory().size() > payments;
		EXPECT_EQ(Diamonds(), diamonds + (isPaid ? 100 : 0)) << "after " << saves << " saves";
	}
	// If the kills had no effect, the loop would end after its first round and the checks above
	// would prove little.
	EXPECT_GT(saves, 8);
}

namespace
{
struct Piggy_Bank_Seen : Game_Test
{
	Piggy_Bank_Seen()
	{
		StartGameAndGoToLobby();
		Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
		Announce(facade, Names_Broadcast::PiggyBank, settings, {.id = "seen"});
		Get<Proxy_Piggy_Bank>(facade).RefreshPiggyBankStatus();
		ShowLobby(Proxy_Lobby_Source::Source::Book);
		RunUntil([this] { return bool(Seen("Window_UI_Piggy_Bank_Promo")); });
		Advance(1);
	}
	Proxy_Piggy_Bank& bank() { return Get<Proxy_Piggy_Bank>(facade); }
	Node Icon() const
	{
		return Get<Mediator_Active_Promotions_Panel>(facade).FindIcon("Mediator_UI_Piggy_Bank_Button");
	}
	// Closes all windows, because further ones open after the first.
	void CloseWindows()
	{
		// The two seconds give a following window time to open before the stack is asked again.
		while (const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow())
		{
			top->Close({});
			Advance(2);
		}
	}
	void Press(const Node& button)
	{
		engine->Tap(button.ToWorld({}));
		Advance(1);
	}
};
}

TEST_F(Piggy_Bank_Seen, ShowsWhereItLives)
{
	Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow()->Close({});
	Advance(0.3);
	EXPECT_FALSE(Seen("cutoutRoot")) << "another window follows";
	Advance(1);
	CloseWindows();
	Advance(3);
	ASSERT_TRUE(Seen("cutoutRoot"));
	auto& other = Get<Proxy_Lucky_Offer>(facade).data;
	// The lucky offer gets a minute from now, so it is running during the two seconds below.
	other.isActive = true;
	other.config.minutesOfActivity = 1;
	other.activationDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	Advance(2);
	EXPECT_FALSE(Seen("cutoutRoot")) << "nothing else could be pressed";
	EXPECT_FALSE(Icon());
	// The hint must come back by itself after the other offer, since the player hasn't followed it
	// yet.
	other.isActive = false;
	Advance(4);
	ASSERT_TRUE(Seen("cutoutRoot"));
	engine->Tap(Icon().ToWorld({-60, -60}));
	Advance(1);
	EXPECT_TRUE(Seen("Window_UI_Piggy_Bank_Info"));
	EXPECT_EQ(Seen("checkpoint").GetDown<Text>().GetText(), "20");
	EXPECT_FALSE(Seen("cutoutRoot"));
	EXPECT_TRUE(bank().data.completedPiggyBankTutorial);

	const auto countEntries = [this] {
		return std::ranges::count(Shop_Entries::All(facade), "piggyBankGift", &Shop_Entry::id);
	};
	EXPECT_EQ(countEntries(), 1);
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Chapter);
	EXPECT_EQ(countEntries(), 0) << "it can't be opened there";
}

TEST_F(Piggy_Bank_Seen, IsFedBoughtAndEmptied)
{
	bank().CompleteTutorial();
	CloseWindows();
	Advance(2);
	// Asks for the shop's layout and 0.1 seconds later for the lobby's, so the icon is called back
	// before it has gone.
	for (const char* window : {"Mediator_UI_Shop_Window", Mediator_Lobby_Window::Name})
	{
		facade.SendNotification(Mediator_Lobby_Window::SetActivePromotionIconsLayout, window);
		Advance(0.1);
	}
	Advance(1);
	EXPECT_TRUE(Icon()) << "it was still on its way out";
	bank().AddDiamonds(10);
	OpenWindow<Mediator_UI_Piggy_Bank_Info_Window>(facade);
	Advance(1);
	EXPECT_FALSE(Seen("diamond", Icon())) << "not behind a window that came with it";
	Get<Mediator_UI_Piggy_Bank_Info_Window>(facade).Close({});
	Advance(1);
	EXPECT_TRUE(Seen("diamond", Icon())) << "it flies in";
	Advance(8);
	bank().AddDiamonds(20);
	Advance(0.9);
	EXPECT_TRUE(Seen("diamond", Icon()));
	// Fills the bank to 10 + 20 + 70 = 100 while a diamond is still flying; after 15 seconds none
	// may be left at the icon.
	bank().AddDiamonds(70);
	Advance(15);
	EXPECT_FALSE(Seen("diamond", Icon()));

	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int diamonds = wallet.totalDiamonds();
	ShowLobby(Proxy_Lobby_Source::Source::Book);
	// The checkpoints are paid one window after the other, 3 + 5 = 8 diamonds, so the button is
	// awaited anew for the second.
	for (const char* button : {"getButton", "getButton"})
	{
		RunUntil([&] { return bool(Seen(button)); });
		Advance(1);
		Press(Seen(button));
	}
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 8);
	RunUntil([this] { return bool(Seen("Window_UI_Piggy_Bank_Buyout")); });
	Advance(1);
	store::GetSandbox().answer = store::Outcome::delivered;
	Press(Seen("buyButton"));
	RunUntil([this] { return bool(Seen("collectButton")); });
	// The game ends before he has taken them.
	EndGame();
	StartGameAndGoToLobby();
	RunUntil([this] { return bool(Seen("collectButton")); });
	Advance(1);
	// The back key must not close this window, whose button is pressed next.
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(1);
	Press(Seen("collectButton"));
	// 8 from the checkpoints and 100 from the bank. The reference wallet comes from the game that
	// has ended, so the wallet is looked up anew.
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 108);
	EXPECT_FALSE(Icon());
}
