/*
 * Opens the shop and the offers for a missing currency from the lobby, from a book's preview and
 * from within a chapter, and checks what is sold, where the shop stands and when the story goes
 * on. The tests tap nodes found by name, let time pass and then read the wallet, the windows and
 * the navigation bar. Two file-wide variables add cards and an entry of the tests' own to the
 * shop, which picks up their changes even while it is open.
 */
#include "lobby/pages/shop_window.h"

#include "announced.h"
#include "assets/localization.h"
#include "chapter_test.h"
#include "core/notification_wait.h"
#include "lobby/preview/book_preview.h"
#include "offers/starter_packs.h"
#include "passes/hour_and_day_pass.h"
#include "platform/scene/touch.h"
#include "platform/services/store.h"
#include "player/playthrough_profile.h"
#include "shop/instant_offer.h"
#include "shop/offer_action.h"
#include "shop/premium_subscription.h"
#include "story/choices/choices.h"
#include "wallet/top_menu.h"

using testing::ElementsAre;

namespace
{
// Handed to the shop by the two hooks below. Both variables outlive a test, so one that fills them
// empties them again before it ends.
std::vector<Shop_Card> offered;
std::optional<Shop_Entry> entered;
const Shop_Cards cards([](Facade&) { return offered; });
const Shop_Entries entries([](Facade&) { return entered; });

struct Shop : Chapter_Test
{
	Shop()
	{
		StartGameAndGoToLobby();
		// A new player would be offered the starter pack.
		Get<Proxy_Starter_Pack>(facade).data.status = Starter_Pack::Status::Finished;
		Advance(1);
	}

	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
	// The command that the story is carrying out, or the last one.
	std::string_view Command() const
	{
		const auto& data = Get<Proxy_Ink_Story_State>(facade).state().currentStateData;
		return data ? data->cmdName() : "";
	}
	void Tap(const Node& node)
	{
		engine->Tap(node.ToWorld({}));
		Advance(1);
	}
	// The packs that the player is offered when he lacks a currency. Then closes the window.
	std::vector<std::string> OfferedAfter(const Node& button)
	{
		Tap(button);
		std::vector<std::string> packs;
		// Without an offer window there is nothing to close, and the empty list tells the caller
		// so.
		const auto window = SceneRoot().GetDown<Panel_Instant_Purchase_Offer>();
		if (!window)
			return packs;
		// Packs that are switched off don't count. The others are named by what follows the last
		// dot, so an id ending in ".15_keys" gives "15_keys"; an id without a dot would be kept
		// whole, since npos + 1 is 0.
		for (const auto& pack : window->packs)
			if (pack->GetNode().IsActive())
				packs.push_back(pack->bundleId.substr(pack->bundleId.rfind('.') + 1));
		Tap(window->closeButton);
		return packs;
	}
};
}

TEST_F(Shop, WhatLacksIsForSale)
{
	wallet().Remove(Currency::Diamonds);
	wallet().Remove(Currency::Keys);
	const Lobby_Book waltz = Book("waltz1");
	// With the book at its second chapter and no keys in the wallet, the play button leads to the
	// key pack.
	waltz->chapterProgress.chapterNumber = 2;
	Get<Proxy_Loaded_Lobby_Books>(facade).UpdateCurrentChapterDataOfBook(*waltz);
	const auto openPreview = [this](std::string_view id) {
		facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed, Book(id));
		Advance(1);
	};
	openPreview("waltz1");
	EXPECT_THAT(OfferedAfter(Part("playButtonParent")), ElementsAre("15_keys")) << "preview";
	Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	openPreview("ps9");
	Get<Proxy_Player_Playthrough_Progress>(facade).data.totalChaptersPlayed = 1;
	// A set, because only the windows matter and not how often the membership is reported in each.
	// An action may come without a purchase, so the pointer is tested before its product is read.
	std::set<OfferWindow> membershipSeenIn;
	const Observer_Notification seen(
		facade, {VO_Dravo_Recommendations_Offer_Action::OfferAction}, [&](const Notification& action) {
			const auto& offer = action.Body<VO_Dravo_Recommendations_Offer_Action>().purchaseExecutor;
			if (offer && offer->product == subscription_product)
				membershipSeenIn.insert(offer->dravoRecommendationsOfferWindow);
		});
	EXPECT_THAT(OfferedAfter(Part("buyButton")), ElementsAre("250_zuanshi")) << "exclusive book";
	EXPECT_THAT(membershipSeenIn, ElementsAre(OfferWindow::InstantOffer));
	facade.SendNotification(BackArea::BackAreaPressed);
}

// The chapter's running command ends, but the story continues only when the player closes the shop.
TEST_F(Shop, HoldsAChapter)
{
	Play("waltz1");
	ReadUntil([this] { return Key() == VO_Fade_To_Bg_Cmd_Data::CmdName; });
	OpenShop(facade, "shop", ShopItemType::Diamonds);
	// The same five seconds pass again after the shop is closed, and there the command does
	// change; so it is the shop that holds the story here.
	Advance(5);
	EXPECT_EQ(Command(), VO_Fade_To_Bg_Cmd_Data::CmdName);
	EXPECT_TRUE(Get<Mediator_Top_Menu_Panel>(facade).IsActive());
	// Closes the shop and reads on.
	ReadUntil([this] { return !Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow(); });
	Advance(5);
	EXPECT_NE(Command(), VO_Fade_To_Bg_Cmd_Data::CmdName);
	EXPECT_FALSE(Get<Mediator_Top_Menu_Panel>(facade).IsActive());
}

TEST_F(Shop, WhatLacksInAChapterIsForSale)
{
	const auto whenPoor = [this](std::string_view button) {
		Advance(2);
		wallet().Remove(Currency::Diamonds);
		wallet().Remove(Currency::Keys);
		const auto packs = OfferedAfter(Part(button));
		// Refills the wallet after the offer has been read, so that readUntil can pay for what it
		// meets on the way to the next place.
		wallet().AddDiamonds(1000, "test", AddCurrencyObjectId::Debug);
		return packs;
	};
	const auto readUntil = [this](const std::function<bool()>& condition) {
		ReadUntil([&] {
			// Tested before anything is bought, so that a search for the buy button itself stops
			// with the button still untouched. Other outfits on the way are bought, as the story
			// wouldn't get past them otherwise.
			if (condition())
				return true;
			if (const Node buy = Part("buyButton"))
				Tap(buy);
			return false;
		});
	};
	Play("waltz1");
	readUntil([this] { return bool(Part("buyButton")); });
	EXPECT_THAT(whenPoor("buyButton"), ElementsAre("60_zuanshi")) << "closet";
	// Both are needed: a choice whose answers are all free shows no price and is read past.
	readUntil([this] { return Key() == VO_Choices_Cmd_Data::CmdName && Part("price"); });
	EXPECT_THAT(whenPoor("price"), ElementsAre("60_zuanshi")) << "answer";
	readUntil([this] { return bool(Part("chapterWindow")); });
	EXPECT_THAT(whenPoor("playButtonParent"), ElementsAre("15_keys")) << "next chapter";
}

TEST_F(Shop, APassIsInForceInTheStoryInWhichItIsBought)
{
	Announce(facade, Names_Broadcast::BookPass, R"({"hourPass": {"sku": "com.orvane.quillmere.1_99_dollars",
		"minPaymentGroup": 0}})");
	// Makes the proxy take up the pass that has just been announced.
	Get<Proxy_Book_Pass>(facade).RefreshConfig();
	Get<Proxy_Player_Playthrough_Progress>(facade).data.totalChaptersPlayed = 1;
	// Makes the book longer than it is, and complete.
	const auto* listed = Get<Proxy_Books_List>(facade).GetManifestForBookOrNull("waltz1");
	const_cast<Manifest_Localized_Book*>(listed)->availableChapters = 9;
	Book("waltz1")->bookManifest.isFullyReleased = true;
	store::GetSandbox().answer = store::Outcome::delivered;
	const auto& passes = Get<Proxy_Book_Passes_Storage>(facade);

	Play("waltz1");
	ReadUntil([this] { return bool(Part("buyButton")); });
	// The first outfit is paid for with diamonds. The wallet is emptied only before the second,
	// whose button then leads to the offer with the pass.
	Tap(Part("buyButton"));
	ReadUntil([this] { return bool(Part("buyButton")); });
	wallet().Remove(Currency::Diamonds);
	Tap(Part("buyButton"));
	Tap(Part("passButton"));
	EXPECT_TRUE(passes.PassIsActiveForCurrentBook());
	ReadUntil([this] { return bool(Part("chapterWindow")); });

	// The hour is over.
	Advance(60 * 60);
	Tap(Part("playButtonParent"));
	Tap(Part("passButton"));
	EXPECT_EQ(passes.GetActivePassOrNullForBook("waltz1")->type, VO_Book_Pass_Storage::Type::Gold);
	Tap(Part("success").GetDown<Button>());
	// Closing the success window must lead into the second chapter without another press of the
	// play button.
	RunUntil([this] { return Get<Proxy_Current_Chapter_Manifest>(facade).chapter->chapterNumber == 2; });
}

TEST_F(Shop, OpensAtASection)
{
	auto& bar = Get<Mediator_Navigation_Bar>(facade);
	OpenShop(facade, "shop", ShopItemType::Flowers);
	Advance(0.25);
	EXPECT_TRUE(SceneRoot().GetDown<Window_UI_Lobby>()) << "the shop is still on its way over it";
	Advance(2);
	EXPECT_FALSE(SceneRoot().GetDown<Window_UI_Lobby>());
	EXPECT_EQ(bar.CurrentTab(), NavigationTab::Shop);
	const auto& shop = *SceneRoot().GetDown<Window_UI_Shop>();
	// Judges a pack by the origin of its node alone, so a card may reach beyond this area and
	// still count as in sight.
	const auto isInSight = [](const Node& node) { return Rect{{0, 250}, {1080, 1400}}.Contains(node.ToWorld({})); };
	EXPECT_TRUE(isInSight(shop.FindPack("com.orvane.quillmere.1500_flowers")->GetNode()));
	EXPECT_FALSE(ObjectsAt({200, 1735}).at(0).GetUp<Pack_Card>()) << "the keys lie in the dark";
	Get<Mediator_UI_Shop_Window>(facade).FocusProduct("com.orvane.quillmere.55_diamonds");
	Advance(1);
	EXPECT_TRUE(isInSight(shop.FindPack("com.orvane.quillmere.55_diamonds")->GetNode()));
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(1);
	EXPECT_EQ(bar.CurrentTab(), NavigationTab::Books);
	EXPECT_TRUE(SceneRoot().GetDown<Window_UI_Lobby>());
	// Closing only switches the shop off. The reference taken above stays good, and the opening
	// below shows the same window again.
	EXPECT_FALSE(shop.GetNode().IsActive());

	Offer offer;
	offer.purchase.dravoRecommendationsOfferId = OfferId::Ignored;
	offer.purchase.diamonds = 100;
	offer.purchase.originalSku = "com.orvane.quillmere.4_99_dollars";
	// The lower priority comes first, so the first card takes panel 0 and the second panel 1.
	// Opening at the VIP section has to aim at panel 1 from the start, which is why so little time
	// passes before the check.
	offered = {{.id = "first", .place = Shop_Place::Carousel, .priority = -2, .offer = offer},
		{.id = "second", .place = Shop_Place::Carousel, .priority = -1, .section = ShopItemType::VIP, .offer = offer}};
	OpenShop(facade, "shop", ShopItemType::VIP);
	Advance(0.1);
	EXPECT_EQ(shop.GetNode().GetDown<Carousel>()->targetPanelId(), 1) << "the shop slides in with this card";
	offered.clear();
}

TEST_F(Shop, CardsComeAndGoWithWhatTheySell)
{
	OpenShop(facade, "shop");
	Advance(2);
	const auto& shop = *SceneRoot().GetDown<Window_UI_Shop>();
	const auto count = [&](Shop_Place place) {
		return shop.shelves.at(place)->GetNode().GetAllDown<Offer_Card>(true).size();
	};
	// The shop may have cards of its own, so the tests compare with these counts instead of with
	// fixed numbers.
	const auto inCarousel = count(Shop_Place::Carousel);
	const auto above = count(Shop_Place::AbovePacks);
	Offer offer;
	offer.purchase.dravoRecommendationsOfferId = OfferId::Ignored;
	offer.purchase.diamonds = 100;
	offer.purchase.originalSku = "com.orvane.quillmere.4_99_dollars";
	// One card goes to the carousel, and the two that name no place go above the packs. The last
	// has no offer and isn't shown, which makes two more there and not three. Priority -1 puts
	// "first" before 2, so its title is the one found.
	offered = {{.id = "page", .place = Shop_Place::Carousel, .offer = offer},
		{.id = "second", .priority = 2, .offer = offer, .title = "#claim"},
		{.id = "first", .priority = -1, .section = ShopItemType::DailyReward, .offer = offer, .title = "#pig_title"},
		{.id = "nothing"}};
	// Time for the open shop to ask for its cards again and rebuild the shelves.
	Advance(1.5);
	EXPECT_EQ(count(Shop_Place::Carousel), inCarousel + 1);
	const Node cards = shop.shelves.at(Shop_Place::AbovePacks)->GetNode();
	ASSERT_EQ(count(Shop_Place::AbovePacks), above + 2);
	EXPECT_EQ(Text(Seen("title", cards)).GetText(), ToLocalized("#pig_title"));
	// Takes away "page", the only one of the test's cards in the carousel.
	offered.erase(offered.begin());
	Advance(1.5);
	EXPECT_EQ(count(Shop_Place::Carousel), inCarousel);
	store::GetSandbox().answer = store::Outcome::delivered;
	const int diamonds = wallet().totalDiamonds();
	// Opens at the section that "first" names, which brings that card into reach of the tap.
	LoadWindow<Mediator_UI_Shop_Window>(facade).Show("shop", ShopItemType::DailyReward);
	Advance(1);
	Tap(Seen("buyButton", cards));
	RunUntil([&] { return wallet().totalDiamonds() == diamonds + 100; });
	offered.clear();
	Advance(1.5);
	EXPECT_EQ(count(Shop_Place::AbovePacks), above);
}

TEST_F(Shop, AnEntryIsNewUntilThePlayerHasSeenIt)
{
	int opened = 0;
	// The callback refers to the local counter, so the entry has to be withdrawn before the test
	// returns.
	entered = Shop_Entry{.id = "test", .title = "#pig_title", .open = [&] { ++opened; }};
	const auto visit = [this] {
		OpenShop(facade, "shop");
		Advance(2);
		Tap(Seen("eventToggle"));
		// The test's entry comes after the game's own ones.
		const Node entry = SceneRoot().GetAllDown<Shop_Entry_Button>().back()->GetNode();
		// Read before the tap, since opening the entry is what takes the mark away.
		const bool isNew = bool(Seen("fresh", entry));
		Tap(entry);
		Get<Mediator_UI_Shop_Window>(facade).Close({});
		Advance(1);
		return isNew;
	};
	EXPECT_TRUE(visit());
	EXPECT_FALSE(visit());
	// Puts the mark back by hand, so the third visit finds the entry new again. Each of the three
	// visits opens it once.
	Shop_Entries::SetNew("test", true);
	EXPECT_TRUE(visit());
	EXPECT_EQ(opened, 3);
	entered.reset();
}
