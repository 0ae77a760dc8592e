/*
 * Tests the bar at the bottom of the lobby in two ways. The first tests place the bar alone on a
 * small canvas, where simple mediators write down each order to open or close, and simple models
 * supply the numbers for the badges. The last two run the whole game and check which window ends
 * up on top when others are open. The bar finds its windows and models by name, so these have to
 * be registered under the names that it asks for.
 */
#include "lobby/pages/navigation_bar.h"

#include "assets/localization.h"
#include "books/server_state.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "game_test.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/pages/shop_window.h"
#include "lobby/preview/open_book.h"
#include "offers/first_purchase.h"
#include "settings/settings_page.h"
#include "shop/currency_tip.h"
#include "shop/product_kinds.h"
#include "tasks/achievement_windows.h"
#include "ui/messages/bubble_notice.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window_loader.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
// Takes the name of a real tab's mediator and only notes what the bar asks of it. All of them
// write to one list, so the order across the tabs can be checked.
struct Tab_Window : Mediator, Navigation_Tab_Window
{
	Tab_Window(std::string name, std::vector<std::string>& calls, Facade& facade)
		: Mediator(std::move(name), facade), calls(calls)
	{}
	void OpenTab() override { calls.push_back("open " + mediatorName); }
	void CloseTab() override { calls.push_back("close " + mediatorName); }
	std::vector<std::string>& calls;
};

struct Number : Proxy, Navigation_Number
{
	using Proxy::Proxy;
	// An empty value differs from 0: for the novice tasks it means that the tab leads to the daily
	// tasks instead.
	std::optional<int> NumberForBar() const override { return number; }
	std::optional<int> number;
};

struct Navigation_Bar : Engine_Test
{
	Facade& facade = Facade::GetInstance();
	std::vector<std::string> calls;
	Mediator_Navigation_Bar* bar = nullptr;
	Node view;

	// The canvas, the stack of windows and the tabs' mediators have to be there before the bar is
	// placed. The bar is placed hidden, and a test has to show it.
	Navigation_Bar()
	{
		const Node root = Make(R"(Node {
			place: "fill"
			classes: ["UIRoot"]
			Node { objectName: "uiRoot"; place: "fill" }
			Node { objectName: "recallMode" }
		})");
		facade.RegisterMediator(std::make_shared<Mediator_Common_Canvas>(*root.Get<UIRoot>(), facade));
		facade.RegisterProxy(std::make_shared<Proxy_Current_Closable_Window_Stack>(facade));
		for (const char* name : {"Mediator_Lobby_Window", "Window_UI_Settings", "Mediator_UI_DailyTask_Window",
				 "Mediator_UI_NoviceTask_Window", "Mediator_Book_Shelf_Window", "Mediator_UI_Shop_Window"})
			facade.RegisterMediator(std::make_shared<Tab_Window>(name, calls, facade));
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		Get<Proxy_Resources_Localization>(facade).RefreshLocalization("en");
		PlaceWindow(facade, LoadTemplate("Window_Bubble_Notice"), root.Find("uiRoot"), true);
		PlaceWindow(facade, LoadTemplate("UIBar_Navigation"), root.Find("uiRoot"), false);
		// The facade owns the mediator, so this pointer holds until the destructor clears it.
		bar = &Get<Mediator_Navigation_Bar>(facade);
		view = bar->GetWindow().GetNode();
	}
	~Navigation_Bar() override { facade.Clear(); }

	// Empties the list as it returns it, so each check sees only what has happened since the last
	// one.
	std::vector<std::string> Calls() { return std::exchange(calls, {}); }
	void Tap(std::string_view tab)
	{
		// Lets earlier changes take effect before the tab's position is read.
		Advance(0.1);
		engine->Tap(view.Find("background/tabs/" + std::string(tab)).ToWorld({0, 0}));
	}
	// Registers a new model under the same name, which takes the place of the former one. The bar
	// doesn't notice by itself; a tick, a notification or a tap makes it look again.
	void SetNumber(const std::string& name, std::optional<int> number)
	{
		const auto model = std::make_shared<Number>(name, facade);
		model->number = number;
		facade.RegisterProxy(model);
	}
};
}

// A tap on the current tab opens its window again and closes nothing. A change closes the old
// window first, opens the new one, and then closes all the others, whether they were open or not.
TEST_F(Navigation_Bar, TabsOpenTheirWindowAndCloseTheOthers)
{
	EXPECT_FALSE(view.IsActive());
	bar->Show();
	EXPECT_EQ(bar->CurrentTab(), NavigationTab::Books);
	Calls();

	Tap("booksTab");
	EXPECT_THAT(Calls(), ElementsAre("open Mediator_Lobby_Window")) << "it may have closed since";
	Tap("settingsTab");
	EXPECT_THAT(Calls(), ElementsAre("close Mediator_Lobby_Window", "open Window_UI_Settings",
							 "close Mediator_UI_DailyTask_Window", "close Mediator_UI_NoviceTask_Window",
							 "close Mediator_Book_Shelf_Window", "close Mediator_UI_Shop_Window"));
	Tap("bookShelfTab");
	EXPECT_EQ(bar->CurrentTab(), NavigationTab::BookShelf);
}

TEST_F(Navigation_Bar, TabsWaitWhileTheShopMoves)
{
	bar->Show();
	Tap("shopTab");
	// From here on the shop counts as still moving.
	bar->SetIsFinishOpenShop(false);
	Calls();
	Tap("settingsTab");
	EXPECT_EQ(bar->CurrentTab(), NavigationTab::Shop);
	// Code may change the tab at any time. The change waits until the shop has opened.
	bar->OnTabChanged(NavigationTab::Books);
	EXPECT_THAT(Calls(), IsEmpty());
	bar->SetIsFinishOpenShop(true);
	// The change made by code was kept and carried out now. The tap on the settings was dropped,
	// or it would have shown up here.
	EXPECT_EQ(bar->CurrentTab(), NavigationTab::Books);
	EXPECT_EQ(Calls().back(), "close Mediator_UI_Shop_Window");
}

TEST_F(Navigation_Bar, TheTasksShareOneTab)
{
	// Either model can light the shared badge: 2 and 0 together are enough.
	SetNumber("Proxy_NoviceTask", 2);
	SetNumber("Proxy_DailyTask", 0);
	bar->Show();
	const auto& badge = bar->GetWindow().rewardNotification->GetNode();
	EXPECT_TRUE(badge.IsActive());
	Tap("rewardsTab");
	EXPECT_EQ(bar->CurrentTab(), NavigationTab::Novicetask);
	EXPECT_TRUE(view.Find("background/tabs/rewardsTab/rewardsLight").IsActive());

	// Without a number the novice tasks are over, so the same tab now leads to the daily ones.
	// Their number is 0, and the badge goes out.
	SetNumber("Proxy_NoviceTask", std::nullopt);
	Tap("rewardsTab");
	EXPECT_EQ(bar->CurrentTab(), NavigationTab::Rewards);
	EXPECT_TRUE(view.Find("background/tabs/rewardsTab/rewardsLight").IsActive());
	EXPECT_FALSE(badge.IsActive());
	SetNumber("Proxy_DailyTask", 1);
	facade.SendNotification("OnDailyTaskCompleted");
	EXPECT_TRUE(badge.IsActive());
}

TEST_F(Navigation_Bar, BadgesAndTheDiscountFollowTheirModels)
{
	bar->Show();
	const auto& window = bar->GetWindow();
	const auto tick = [this] { facade.SendNotification(Command_Ticker::OneSecondHasPassed); };
	// None of the models exist yet. The bar must cope with that and keep its badges hidden.
	tick();
	EXPECT_FALSE(window.mailNotification->GetNode().IsActive());
	EXPECT_FALSE(window.leaderboardNotification->GetNode().IsActive());
	EXPECT_FALSE(window.firstPurchaseAndSalesTag.IsActive());

	SetNumber("Proxy_Mail", 75);
	facade.RegisterProxy(std::make_shared<Proxy_Time_Server>(facade));
	// A fixed date keeps the outcome independent of the day on which the test runs.
	Get<Proxy_Time_Server>(facade).Start(Date::Of(2027, 2, 14));
	facade.RegisterProxy(std::make_shared<Proxy_Books_Server_State>(facade));
	const auto firstPurchase = std::make_shared<Proxy_First_Purchase_Activity>(facade);
	facade.RegisterProxy(firstPurchase);
	tick();
	facade.SendNotification(Proxy_Books_Server_State::LeaderboardSeen);
	EXPECT_TRUE(window.mailNotification->GetNode().IsActive());
	// The model says 75, but the badge stops at 50.
	EXPECT_EQ(window.mailNotification->GetNode().GetDown<Text>().GetText(), "50");
	EXPECT_TRUE(window.leaderboardNotification->GetNode().IsActive());
	// This one takes effect at once, without a tick.
	Get<Proxy_Books_Server_State>(facade).SeenLeaderboard();
	EXPECT_FALSE(window.leaderboardNotification->GetNode().IsActive());
	EXPECT_EQ(window.firstPurchaseAndSalesTagDiscount.GetText(), "+100%");

	// The first purchase counts separately for diamonds and keys, so the tag goes only after both.
	firstPurchase->OnFirstPurchase(diamonds_product);
	tick();
	EXPECT_TRUE(window.firstPurchaseAndSalesTag.IsActive()) << "it still holds for keys";
	firstPurchase->OnFirstPurchase(keys_product);
	SetNumber("Proxy_Mail", 0);
	tick();
	EXPECT_FALSE(window.firstPurchaseAndSalesTag.IsActive());
	EXPECT_FALSE(window.mailNotification->GetNode().IsActive());

	// A model without the number for its badge causes an error at once.
	facade.RegisterProxy(std::make_shared<Proxy>("Proxy_Mail", facade));
	EXPECT_THROW(tick(), std::logic_error);
}

TEST_F(Game_Test, EachTabLeadsToItsPageWhateverIsOpen)
{
	StartGameAndGoToLobby();
	// Returns the name of the window on top, or an empty text when the stack has none, as in the
	// bare lobby.
	const auto tap = [this](std::string_view tab) {
		engine->Tap(Seen(tab).ToWorld({}));
		Advance(1);
		const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow();
		return top ? top->mediatorName : "";
	};
	for (const char* tab : {"settingsTab", "booksTab", "bookShelfTab"})
	{
		// The first tap shows which page belongs to the tab. The second comes from the settings
		// with another window above them, and has to lead to the same page.
		const std::string page = tap(tab);
		tap("settingsTab");
		OpenWindow<Mediator_UI_Achievements_Window>(facade);
		EXPECT_EQ(tap(tab), page);
		EXPECT_FALSE(scene.GetDown<Window_UI_Achievements>());
		facade.SendNotification(BackArea::BackAreaPressed);
		Advance(1);
		EXPECT_TRUE(scene.GetDown<Window_UI_Lobby>()) << "nothing is left below " << tab;
	}

	tap("settingsTab");
	// Tapped directly, because the helper would wait a whole second and miss the moment when the
	// shop is still sliding in.
	engine->Tap(Seen("shopTab").ToWorld({}));
	Advance(0.3);
	EXPECT_TRUE(scene.GetDown<Window_UI_Settings>()) << "the shop still slides over it";
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(0.5);
	EXPECT_FALSE(scene.GetDown<Window_UI_Settings>());
	EXPECT_TRUE(scene.GetDown<Window_UI_Shop>()) << "back presses count only when it has arrived";

	tap("settingsTab");
	OpenWindow<Mediator_UI_Achievements_Window>(facade);
	auto& tip = LoadWindow<Mediator_UI_Currency_Tip_Window>(facade);
	tip.Show(Currency::Diamonds);
	Advance(1);
	// Closes the window of achievements and the settings below it, so that the lobby is free.
	tip.GoTo(ObtainChannel::ReadBook);
	Advance(1);
	EXPECT_FALSE(scene.GetDown<Window_UI_Achievements>()) << "she was told to read";
	EXPECT_TRUE(scene.GetDown<Window_UI_Lobby>());
}

TEST_F(Game_Test, TheShopAndTheRankingAreFoundFromBelowOtherWindows)
{
	StartGameAndGoToLobby();
	const auto top = [this](double seconds) {
		Advance(seconds);
		const auto window = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow();
		return window ? window->mediatorName : "";
	};
	OpenShop(facade, "shop");
	Advance(1);
	OpenWindow<Mediator_UI_Achievements_Window>(facade);
	// The shop is already open below the achievements. It has to come to the front instead of
	// staying hidden.
	OpenShop(facade, "shop", ShopItemType::Keys);
	EXPECT_EQ(top(1), Mediator_UI_Shop_Window::Name) << "it lay below";

	facade.SendNotification(BackArea::BackAreaPressed);
	// Too short for the shop to finish closing, so the next call meets it halfway out.
	Advance(0.1);
	OpenShop(facade, "shop");
	EXPECT_EQ(top(1), Mediator_UI_Shop_Window::Name) << "it was still on its way out";
	facade.SendNotification(BackArea::BackAreaPressed);
	Advance(1);

	facade.SendNotification(Template_Book_List::ShowLobbyBooksGroup, Proxy_Lobby_Book_List::LobbyBestBooksGroup);
	Advance(1);
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview,
		Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1"));
	Advance(1);
	// A group of books and a preview are open above the lobby. Both must close, or the ranking
	// would open unseen beneath them.
	ShowBookRanking(facade);
	EXPECT_EQ(top(1), "");
	EXPECT_TRUE(scene.GetDown<Window_UI_Lobby>()->flowersRankPanel->IsSeen());
}
