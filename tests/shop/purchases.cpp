/*
 * Plays purchases from the press of a button through the phone's payment page to the wallet, the
 * receipt and the list of purchases that the store keeps. In the lobby tests, Press starts a
 * payment, Answer taps a button on the phone page and CloseResult dismisses what the game then
 * shows, in that order. The tests at the end kill the game after a chosen number of saves, start
 * it again and compare what the player owns. The sandbox store, faults of the server and a
 * file-wide flag steer how a purchase goes.
 */
#include "shop/purchase_flow.h"

#include "core/after_lobby.h"
#include "core/app/app_lifecycle.h"
#include "core/notification_wait.h"
#include "game_test.h"
#include "killed_purchases.h"
#include "offers/first_purchase.h"
#include "passes/hour_and_day_pass.h"
#include "platform/app/frame.h"
#include "platform/app/phone_page.h"
#include "platform/net/assets.h"
#include "platform/services/remote_config.h"
#include "shop/after_purchase.h"
#include "shop/member_windows.h"
#include "shop/offer_action.h"
#include "shop/product_grants.h"
#include "shop/purchase_multiplier.h"
#include "shop/shop_places.h"
#include "shop/store_prices.h"
#include "ui/messages/message_panel.h"
#include "wallet_test.h"
#include "window_test.h"

using testing::ElementsAre;
using testing::HasSubstr;

namespace
{
constexpr char pack[] = "com.orvane.quillmere.120_zuanshi";

// Outlives the single test, so whoever sets it has to put it back to false; otherwise the hook
// below would throw in the purchases of later tests too.
bool isFeatureBroken = false;
const After_Purchase broken([](Facade&, const Executor_Purchase&) {
	if (isFeatureBroken)
		throw std::runtime_error("a broken feature");
});

struct Purchases : Game_Test
{
	Purchases() { StartGameAndGoToLobby(); }

	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
	// Only starts the purchase. Unless the sandbox is set to deliver by itself, Answer has to
	// follow. The sku must be one for which there is an executor.
	void Press(const char* sku = pack)
	{
		auto purchase = Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(sku, true);
		purchase->source = "shop";
		purchase->dravoRecommendationsOfferId = OfferId::Ignored;
		facade.SendNotification(Executor_Purchase::InitializePayment, *purchase);
	}
	void Answer(std::string_view button)
	{
		// The cancel button serves as the sign that the payment page is open, whichever button is
		// to be tapped. The second after the tap gives the result time to reach the wallet, which
		// callers read straight away.
		RunUntil([this] { return bool(Seen("cancel", PhoneRoot())); });
		Advance(0.5);
		engine->Tap(Seen(button, PhoneRoot()).ToWorld({}));
		Advance(1);
	}
	void CloseResult()
	{
		// Taps whatever buttons the panel holds, so callers needn't know which result is on show.
		// The six seconds let the receipt and its flying rewards finish, as callers then expect
		// the layout to be gone.
		for (const Node& node : Seen("panel").AllDown(false))
			if (Button(node))
				engine->Tap(node.ToWorld({}));
		Advance(6);
	}
};
}

TEST_F(Purchases, TheFirstPackIsDoubled)
{
	const int diamonds = wallet().totalDiamonds();
	Press();
	Press();
	RunUntil([this] { return bool(Seen("product", PhoneRoot())); });
	EXPECT_EQ(Text(Seen("product", PhoneRoot())).GetText(), "Diamonds ×240, Flowers ×40");
	Answer("buy");
	// Had the second press started a payment of its own, another page with this button would be
	// open now.
	EXPECT_FALSE(Seen("buy", PhoneRoot())) << "two presses are one purchase";
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 240);
	EXPECT_EQ(wallet().flowers(), 40);
	// The wallet is credited at once, but while the receipt is open the counter still shows the
	// old amount.
	EXPECT_EQ(Text(Seen("amount", Seen("diamondsCounter"))).GetText(), std::to_string(diamonds));
	CloseResult();
	EXPECT_FALSE(Seen("verticalLayout"));

	EndGame();
	StartGameAndGoToLobby();
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 240);
	// The doubling is remembered across the restart: this time the pack gives its plain 120, and
	// 240 + 120 = 360.
	Press();
	Answer("buy");
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 360);
	EXPECT_EQ(wallet().GetPurchaseHistory().size(), 2u);
	// The store lets go of a purchase some time after the wallet has it, hence the wait.
	RunUntil([] { return store::GetKeptPurchases().empty(); });
}

TEST_F(Purchases, ChosenPlayersGetMoreTheFirstTimeTheyBuyEachPack)
{
	const auto gain = [this](const char* sku) {
		const int before = wallet().totalDiamonds();
		// With this answer no payment page has to be tapped. The wait below ends when the total
		// changes, so the helper suits only packs that hold diamonds.
		store::GetSandbox().answer = store::Outcome::delivered;
		Press(sku);
		RunUntil([&] { return wallet().totalDiamonds() != before; });
		return wallet().totalDiamonds() - before;
	};
	EndGame();
	// The remote value and the emptied record are put in place between two games, so that the next
	// one starts with both.
	remote_config::GetSandbox().remoteValues["new_players_shop_multiplier"] = "2";
	WriteText(DataPath({"plthr"}), "{}");
	StartGameAndGoToLobby();
	// The pack's 120 is doubled as the first purchase and doubled again by the remote value: 480.
	// Bought again it gives the plain 120. The other pack is new to him but no longer his first
	// purchase, so only the remote value counts: 60 × 2 = 120.
	EXPECT_EQ(gain(pack), 2 * 240) << "the first purchase is doubled, too";
	EXPECT_EQ(gain(pack), 120);
	EXPECT_EQ(gain("com.orvane.quillmere.60_zuanshi"), 2 * 60);
}

TEST_F(Purchases, WhoGoesBackDoesNotWaitUntilTheThingsHaveFlown)
{
	OpenShop(facade, "shop");
	Advance(1);
	Press();
	Answer("buy");
	// Two presses of Escape, a second apart, must be enough to leave both the receipt and the
	// shop, without the six seconds that CloseResult waits.
	for (int press = 0; press < 2; ++press)
	{
		engine->Type("\x1b");
		Advance(1);
	}
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
}

TEST_F(Purchases, AReceiptThatIsJustAppearingGoesWithTheLobby)
{
	store::GetSandbox().answer = store::Outcome::delivered;
	Press();
	RunUntil([this] { return bool(Seen("verticalLayout")); });
	// Sent the moment the layout is first seen, while the receipt is still coming up. The six
	// seconds after the new lobby opens would reveal one that turned up late.
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsInLobby(); });
	Advance(6);
	EXPECT_FALSE(Seen("verticalLayout"));
}

TEST_F(Purchases, AfterAKillTheStoreHearsThatThePlayerHasWhatItKeeps)
{
	store::GetSandbox().answer = store::Outcome::delivered;
	Press();
	// Stops in the gap where the wallet has recorded the purchase and marked it as told, but the
	// store still keeps it. The assertion after EndGame makes sure that the gap was hit; the next
	// game must then clear the store's list without a new purchase.
	RunUntil([this] { return !wallet().data.purchases.empty() && wallet().data.purchases.back().isTold; });
	EndGame();
	ASSERT_EQ(store::GetKeptPurchases().size(), 1u);
	StartGameAndGoToLobby();
	RunUntil([] { return store::GetKeptPurchases().empty(); });
}

TEST_F(Purchases, NothingChangesWhenNothingIsPaid)
{
	const int diamonds = wallet().totalDiamonds();
	Press();
	Answer("cancel");
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
	// Cancelling leaves no window behind, while declining shows a failure that has to be closed.
	// Neither may leave the purchase marked as in progress, as that would stand in the way of the
	// next one.
	Press();
	Answer("decline");
	EXPECT_TRUE(Seen("fail")) << "he is told";
	CloseResult();
	EXPECT_FALSE(Seen("verticalLayout"));
	EXPECT_EQ(wallet().totalDiamonds(), diamonds);
	EXPECT_FALSE(Get<Proxy_Purchase_Helper>(facade).IsPurchaseInProgress());
}

TEST_F(Purchases, AFeatureThatAlwaysFailsAtOneShowsItOnceAllTheSame)
{
	isFeatureBroken = true;
	const int diamonds = wallet().totalDiamonds();
	Press();
	Answer("buy");
	CloseResult();
	// Coming back to the lobby must not bring the receipt up again, although the feature has
	// failed twice by the end. The 240 diamonds are credited once.
	ShowLobby();
	EXPECT_FALSE(Seen("verticalLayout"));
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 240);
	EXPECT_EQ(TakeProblems().size(), 2) << "it has heard of it twice";
	isFeatureBroken = false;
}

TEST_F(Purchases, WithoutAGameServerHeIsToldAndCanTryAgain)
{
	// Gives the game something to save before the server call that takes the save is frozen.
	wallet().AddDiamonds(1, "test", AddCurrencyObjectId::Debug);
	backEnd.SetFaults(R"({"/game/rpc/set_user_data": {"freezeAfter": 0}})");
	Press();
	// By now the purchase has given up on the server: the message is up and can be closed, and the
	// phone shows no payment page.
	Advance(16);
	const auto texts = SceneRoot().AllDown(false);
	EXPECT_TRUE(std::ranges::any_of(texts, [this](const Node& node) {
		const Text text(node);
		return text && text.GetText() == ToLocalized("#purchase_rejected", facade);
	}));
	EXPECT_FALSE(Seen("cancel", PhoneRoot()));
	EXPECT_TRUE(Get<Mediator_Common_Message_Panel>(facade).CanCloseNow());
	backEnd.SetFaults("{}");
	// Waits until the game gives up the save that hangs.
	Advance(29);
	TakeProblems();
	Press();
	Answer("cancel");
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
}

TEST_F(Purchases, OneThatFailsOnItsWayLocksNothing)
{
	const int diamonds = wallet().totalDiamonds();
	{
		// Lives only inside this block and hides the hook of the same name above. It breaks the
		// first purchase while its start is being announced; the press after the block meets no
		// such fault.
		const Observer_Notification broken(facade, {Mediator_Purchase_Process_Notifications::PurchaseStarted.name},
			[](const Notification&) { throw std::runtime_error("lost"); });
		Press();
		// The purchase is seen marked as in progress before the block ends. The next press
		// succeeds all the same, so a failed purchase has to give that mark up.
		RunUntil([this] { return Get<Proxy_Purchase_Helper>(facade).IsPurchaseInProgress(); });
	}
	EXPECT_FALSE(TakeProblems().empty());
	Press();
	Answer("buy");
	EXPECT_EQ(wallet().totalDiamonds(), diamonds + 240);
}

TEST_F(Purchases, ANewMemberSeesUntilWhenAndWhatHeGetsEachDay)
{
	const int diamonds = wallet().totalDiamonds();
	// The lobby opened although the server had just failed to send his save.
	Get<Proxy_Synchronize_Game_Progress>(facade).MarkProgressAsNotSynchronized();
	OpenShop(facade, "test");
	Advance(1);
	auto purchase = Get<Proxy_Premium_Subscription>(facade).CreateExecutor_Purchase(OfferWindow::Shop, 0);
	purchase.dravoRecommendationsOfferId = OfferId::Ignored;
	facade.SendNotification(Executor_Purchase::InitializePayment, purchase);
	RunUntil([this] { return bool(Seen("product", PhoneRoot())); });
	EXPECT_EQ(Text(Seen("product", PhoneRoot())).GetText(), "Membership");
	Answer("buy");
	const std::string end = Get<Proxy_Premium_Subscription>(facade).GetDaysLeftLocalized();
	EXPECT_FALSE(end.empty());
	EXPECT_THAT(Text(Seen("daysLeft")).GetText(), HasSubstr(end));
	// Leaving the welcome brings the day's 30 diamonds right here, over the open shop.
	engine->Tap(Seen("member_sit").ToWorld({}));
	Advance(1);
	ASSERT_TRUE(Seen("diamondsCounter")) << "before he leaves the shop";
	CloseResult();
	EXPECT_FALSE(Seen("diamondsCounter"));
	EXPECT_EQ(Text(Seen("amount", Seen("diamondsParent"))).GetText(), std::to_string(diamonds + 30));
	ASSERT_TRUE(IsBelowWindow(facade)) << "he is still in the shop";
	// Leaving the shop is another moment at which the day's diamonds could appear, as the next
	// test shows. Here they have been seen already, so the counter must stay away.
	Get<Proxy_Current_Closable_Window_Stack>(facade).CloseWindows([](const auto&) { return true; });
	Advance(2);
	EXPECT_FALSE(Seen("diamondsCounter")) << "once";
}

TEST_F(Purchases, AMemberWhoReadsAtOnceSeesTheDiamondsOfTheDayInTheNextLobby)
{
	// Makes him a member without a purchase, so no receipt or welcome comes before the daily
	// diamonds.
	Get<Proxy_Premium_Subscription>(facade).store.sku = "com.orvane.quillmere.subscribe.week";
	OpenShop(facade, "test");
	ShowLobby();
	facade.SendNotification(App::ReloadLobby, false);
	RunUntil([this] { return IsInLobby(); });
	Advance(1);
	EXPECT_TRUE(Seen("diamondsCounter"));
}

TEST_F(Purchases, WhoHasJustBoughtTheMembershipOrLookedAtItIsNotOfferedIt)
{
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalChapterPlayed();
	std::string& membership = Get<Proxy_Premium_Subscription>(facade).store.sku;
	// The first round stands for a player who buys, the second for one who only opens the offer.
	// The variable refers to the store data of the proxy itself, so clearing it makes him enter
	// the shop as a non-member, and assigning to it takes effect at once.
	for (const char* bought : {"com.orvane.quillmere.subscribe.week", ""})
	{
		membership.clear();
		OpenShop(facade, "test");
		ShowLobby();
		membership = bought;
		if (membership.empty())
			LoadWindow<Mediator_UI_Subscription_Offer_Popup>(facade).Show();
		// With all windows closed, an offer of the membership would have two seconds to come up by
		// itself.
		Get<Proxy_Current_Closable_Window_Stack>(facade).CloseWindows([](const auto&) { return true; });
		Advance(2);
		EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow()) << bought;
	}
}

TEST_F(Killed_Purchases, AreThereOnceOrWereNotMade)
{
	int saves = 0, madeNone = 0;
	// Each round lets the game live for one save more than the last: 0, then 1, then 2. The loop
	// ends with the first round in which the purchase runs through without a kill, so the breaks
	// fall between all of its saves in turn.
	for (bool isKilled = true; isKilled; ++saves)
	{
		Executor_Purchase purchase;
		purchase.product = flowers_product;
		purchase.originalSku = "com.orvane.quillmere.60_zuanshi";
		purchase.diamonds = 60;
		purchase.keys = 3;
		purchase.outfitTickets = 2;
		purchase.hourPasses = 1;
		purchase.dayPasses = 1;
		// A new id each round, so that the purchase can't be taken for one from an earlier round.
		purchase.internalId = saves + 1;
		const std::vector<int> before = Owned();
		isKilled = IsKilledAfter(saves, [&] { Buy(purchase); });
		Start();
		std::vector<int> gained = Owned();
		// Subtracts in place, leaving what this round added. Either everything or nothing may have
		// arrived; 60 diamonds without the 3 keys, for instance, would fail.
		std::ranges::transform(gained, before, gained.begin(), std::minus());
		if (gained == std::vector{0, 0, 0, 0, 0, 0})
			++madeNone;
		else
			EXPECT_THAT(gained, ElementsAre(60, 3, 2, 1, 1, 1)) << "after " << saves << " saves";
		EXPECT_FALSE(Get<Proxy_Purchase_Helper>(facade).IsPurchaseInProgress());
		// Without a cloud save, the store keeps the purchase. It still isn't delivered a second time.
		const std::vector<int> after = Owned();
		Start();
		EXPECT_EQ(Owned(), after);
	}
	// Keeps the loop from passing without having tested much. The count includes the last round,
	// which isn't killed, and at most three rounds may end without the purchase.
	EXPECT_GT(saves, 8);
	EXPECT_LT(madeNone, 4);
}

TEST_F(Killed_Purchases, APassOfABookIsThereOnce)
{
	Executor_Purchase purchase;
	purchase.product = hour_pass_product;
	purchase.originalSku = "com.orvane.quillmere.0_99_dollars";
	int saves = 0;
	for (bool isKilled = true; isKilled; ++saves)
	{
		// A new book each round, so that a pass from an earlier round can't satisfy the check
		// below.
		purchase.payload = "book" + std::to_string(saves);
		purchase.internalId = saves + 1;
		const std::size_t payments = Get<Proxy_Player_Monetary_Data>(facade).GetPurchaseHistory().size();
		isKilled = IsKilledAfter(saves, [&] { Buy(purchase); });
		Start();
		const auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
		const bool isPaid = Get<Proxy_Player_Monetary_Data>(facade).GetPurchaseHistory().size() > payments;
		// The pass and the entry in the payment history must come together or not at all, and no
		// unused hour pass may be left over.
		EXPECT_EQ(passes.PassIsActiveFor(purchase.payload), isPaid) << "after " << saves << " saves";
		EXPECT_EQ(passes.GetNotActiveHourPassesAmount(), 0);
	}
	EXPECT_GT(saves, 5);
}

TEST_F(Killed_Purchases, WhatTheStoreGivesBackDamagedStaysThere)
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int diamonds = wallet.totalDiamonds();
	// The payload breaks off in the middle of its JSON. Nothing is credited, one problem is noted,
	// and the store goes on keeping the purchase.
	Get<Mediator_Dravo_Controller>(facade).PurchaseProduct("com.orvane.quillmere.4_99_dollars", "{\"diamonds\":");
	Advance(0.1);
	EXPECT_EQ(wallet.totalDiamonds(), diamonds);
	EXPECT_EQ(store::GetKeptPurchases().size(), 1u);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("can't be read")));
	// Replaces two of the game's files with text it can't read. The next game must still start and
	// sell: the purchase below adds its 5 diamonds to the old total.
	WriteText(DataPath({"store"}), "no JSON");
	WriteText(DataPath({"ph"}), "no record");
	Start();
	EXPECT_FALSE(TakeProblems().empty());
	Executor_Purchase purchase;
	purchase.product = flowers_product;
	purchase.diamonds = 5;
	Buy(purchase);
	// Looked up again, because the reference at the top belongs to the game before Start.
	EXPECT_EQ(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds + 5);
}

TEST_F(Killed_Purchases, AMembershipEndsInTheGame)
{
	Buy(Get<Proxy_Premium_Subscription>(facade).CreateExecutor_Purchase(OfferWindow::Shop, 0));
	EXPECT_FALSE(Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription()) << "another product was sold";
	auto& bridge = Get<Mediator_Dravo_Controller>(facade);
	// Buy delivered under another sku, which makes nobody a member. The same payload handed over
	// with the weekly sku does.
	bridge.PurchaseProduct("com.orvane.quillmere.subscribe.week", Get<Proxy_Purchase_Helper>(facade).GetPayload());
	Advance(0.1);
	EXPECT_TRUE(Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription());
	// Eight days outlast the weekly plan. The end is noticed when the next tick of the game is
	// announced.
	SetDeviceUtcNow(DeviceUtcNow() + Days(8));
	facade.SendNotification(Command_Ticker::OneSecondHasPassed);
	EXPECT_FALSE(Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription());
}

TEST_F(Killed_Purchases, AStoreThatAnswersLateSellsAllTheSame)
{
	Buy(Get<Proxy_Premium_Subscription>(facade).CreateExecutor_Purchase(OfferWindow::Shop, 0));
	auto& helper = Get<Proxy_Purchase_Helper>(facade);
	Get<Mediator_Dravo_Controller>(facade).PurchaseProduct("com.orvane.quillmere.subscribe.week", helper.GetPayload());
	Advance(0.1);
	Executor_Purchase purchase;
	purchase.product = flowers_product;
	purchase.originalSku = "com.orvane.quillmere.100_flowers";
	// Left open on purpose: the game is restarted while this purchase is still in the store.
	helper.StartPurchaseProcess("com.orvane.quillmere.4_99_dollars", purchase);

	// Set before Start, so that the new game meets a silent store from its first moment.
	isStoreSilent = true;
	Start();
	Advance(5);
	auto& bridge = Get<Mediator_Dravo_Controller>(facade);
	EXPECT_TRUE(bridge.KnowsMembership());
	// A tick while the store is still silent must not end the membership, which has to be in force
	// once the store answers.
	facade.SendNotification(Command_Ticker::OneSecondHasPassed);
	store::GetSandbox().isSilent = false;
	Advance(0.1);
	EXPECT_TRUE(bridge.HasProducts());
	EXPECT_TRUE(Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription());

	auto& restarted = Get<Proxy_Purchase_Helper>(facade);
	EXPECT_FALSE(restarted.IsPurchaseInProgress()) << "killed in the store, before he had bought anything";
	// Puts a purchase in progress again, so that the payment request below comes on top of an open
	// one and has to end with the mark cleared.
	restarted.StartPurchaseProcess("com.orvane.quillmere.4_99_dollars", purchase);
	facade.RegisterCommand(std::make_shared<Command_Initialize_Payment>(facade));
	facade.SendNotification(Executor_Purchase::InitializePayment, purchase);
	EXPECT_FALSE(restarted.IsPurchaseInProgress()) << "he can buy again";
	Advance(0.1);
	TakeProblems();
}
