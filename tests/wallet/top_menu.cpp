/*
 * Drives a running game to check the bar with the currency counters and the back button. The
 * fixture's constructor brings the game to the lobby, so each test begins there. The tests then
 * act through models, notifications and taps, let time pass with Advance, and read the panel, the
 * window stack or ITopMenu::Current. Steps within a test build on each other: the amounts, open
 * windows and running movements that one leaves are where the next begins.
 */
#include "wallet/top_menu.h"

#include "books/book_lists.h"
#include "chapter_test.h"
#include "core/notification_wait.h"
#include "lobby/pages/navigation_bar.h"
#include "lobby/pages/shelf_group.h"
#include "lobby/preview/book_preview.h"
#include "player/playthrough_profile.h"
#include "story/scene/story_menus.h"
#include "wallet/event_tickets.h"
#include "wallet/reward_items.h"
#include "wallet/tickets_tooltip.h"

using testing::ElementsAre;

namespace
{
// A bare window that the test itself puts on the stack and takes off again. Close drops its
// callback, so nobody may wait for one.
struct Shop : Mediator_UI_Window, Selling_Window
{
	explicit Shop(Facade& facade) : Mediator_UI_Window("Mediator_UI_Shop_Window", facade) {}
	void Close(std::function<void()>) override { LeaveStack(); }
};

struct Top_Menu : Chapter_Test
{
	Top_Menu() { StartGameAndGoToLobby(); }

	Mediator_Top_Menu_Panel& menu() { return Get<Mediator_Top_Menu_Panel>(facade); }
	bool HasWindow() const { return Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow(); }
	std::vector<std::string> Numbers()
	{
		std::vector<std::string> numbers;
		// The order here is the order of the four strings in the expectations. They come from the
		// text on screen, not from the models.
		for (const Currency currency : {Currency::Diamonds, Currency::Keys, Currency::Token, Currency::xuanze_piao})
			numbers.push_back(menu().GetCounter(currency)->amount.GetText());
		return numbers;
	}
};
}

TEST_F(Top_Menu, ShowsWhatThePlayerOwns)
{
	EXPECT_TRUE(menu().IsActive());
	EXPECT_THAT(Numbers(), ElementsAre("100", "2", "0", "0"));
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	wallet.AddDiamonds(1234567, "test", AddCurrencyObjectId::Debug);
	wallet.ConsumeOneKey(ConsumeCurrencyObjectId::Debug);
	wallet.AddToken(5, "test", AddCurrencyObjectId::Debug);
	Get<Proxy_Event_Ticket>(facade).AddTickets(EventTicketType::xuanze_piao, 3, "test", AddCurrencyObjectId::Debug);
	// 100 + 1234567 diamonds, 2 - 1 keys, 0 + 5 tokens and 0 + 3 tickets. No time has passed, so
	// the texts must follow the models at once.
	EXPECT_THAT(Numbers(), ElementsAre("1234667", "1", "5", "3"));

	const auto tooltip = SceneRoot().GetDown<Panel_Tickets_Tooltip>(true);
	facade.SendNotification(
		Mediator_Tickets_Tooltip_Panel::ShowTicketsTooltip, menu().GetCounter(Currency::xuanze_piao)->GetNode());
	EXPECT_TRUE(tooltip->GetNode().IsActiveInTree());
	for (const Text& count : tooltip->GetNode().GetAllDown<Text>())
		EXPECT_EQ(count.GetText(), "3");
	Advance(1);
	engine->Tap({540, 960});
	Advance(1);
	EXPECT_FALSE(tooltip->GetNode().IsActive());

	// When the menu gets another goal while it moves, the first callback is dropped.
	std::vector<std::string> arrived;
	menu().SetPanelActive(false, true, [&] { arrived.push_back("out"); });
	Advance(0.1);
	menu().SetPanelActive(true, true, [&] { arrived.push_back("in"); });
	Advance(1);
	EXPECT_THAT(arrived, ElementsAre("in"));
	EXPECT_TRUE(menu().IsActive());
}

TEST_F(Top_Menu, EveryScreenHasAWayBack)
{
	const auto show = [this](const char* group) {
		// Returns an action instead of acting, so the table can hold it until its turn.
		return [this, group] { facade.SendNotification("Command_Show_Lobby_Books_Group", std::string(group)); };
	};
	const std::pair<const char*, std::function<void()>> screens[] = {
		{"preview", [this] { facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed, Book("waltz1")); }},
		{"exclusive preview",
			[this] { LoadWindow<Mediator_UI_Exclusive_Book_Preview_Window>(facade).ShowWithBook(Book("ps9")); }},
		{"group", show(Proxy_Lobby_Book_List::LobbyExclusiveCollectionGroup)},
		{"shelf", [this] { Get<Mediator_Navigation_Bar>(facade).OnTabChanged(NavigationTab::BookShelf); }},
		{"shelf group", [this] { LoadWindow<Mediator_UI_Book_Shelf_Group_Window>(facade).Show(0); }},
	};
	// The back button is at the same place on each screen.
	const auto goBack = [this] {
		Advance(1);
		// Screen heights count from the bottom, so this is the top left corner.
		engine->Tap(Vec2{74, 1852});
		Advance(1);
	};
	for (const auto& [name, open] : screens)
	{
		open();
		EXPECT_TRUE(HasWindow()) << name;
		goBack();
		// Each screen must leave the stack empty, because the check after the next one opens
		// relies on it.
		EXPECT_FALSE(HasWindow()) << name;
	}

	// A screen that is visible again after another one closes is below the menu again.
	show(Proxy_Lobby_Book_List::LobbyExclusiveCollectionGroup)();
	Advance(1);
	LoadWindow<Mediator_UI_Exclusive_Book_Preview_Window>(facade).ShowWithBook(Book("ps9"));
	goBack();
	EXPECT_TRUE(HasWindow());
	EXPECT_GT(SceneRoot().GetDown<Panel_Top_Menu>()->GetNode().Index(),
		SceneRoot().GetDown<Window_UI_Lobby_Books_Group>()->GetNode().Index());
	goBack();
	EXPECT_FALSE(HasWindow());
}

TEST_F(Top_Menu, LeavesAChapter)
{
	const auto goBack = [this] { facade.SendNotification(Panel_Top_Menu::Button_Top_Menu_BackPressed); };
	// With no window open in the lobby, the press must change nothing.
	goBack();
	EXPECT_EQ(&ITopMenu::Current(facade), &menu());
	Play("waltz1");
	EXPECT_FALSE(menu().IsActive());
	EXPECT_NE(&ITopMenu::Current(facade), &menu());

	// The shop shows the lobby's top menu, and restores everything when it closes.
	Get<Mediator_Story_Top_Menu_Panel>(facade).SetCurrencyRemainderActive(true);
	// The stack gets a reference, so this pointer has to keep the window alive.
	const auto shop = std::make_shared<Shop>(facade);
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*shop);
	EXPECT_EQ(&ITopMenu::Current(facade), &menu());
	shop->LeaveStack();
	EXPECT_NE(&ITopMenu::Current(facade), &menu()) << "the lobby's bar slides out";
	Advance(1);
	EXPECT_FALSE(menu().IsActive());
	EXPECT_EQ(ITopMenu::Current(facade).GetCounter(Currency::Diamonds)->GetNode().Alpha(), 1);

	// A receipt has counters of its own in the menu's place.
	const Node ofChapter = SceneRoot().GetDown<Panel_Story_Top_Menu>()->GetNode();
	ShowGivenItems({ItemOf(Currency::Diamonds, 5)}, facade);
	ShowGivenItems({ItemOf(Currency::Diamonds, 5)}, facade, {}, "Offer_UI_Purchase_Completed_Window_Lucky");
	// Two receipts are waiting. After the first press one is left, so the chapter's menu stays at
	// alpha 0; after the second it returns to 1.
	for (const int seen : {0, 1})
	{
		EXPECT_EQ(ofChapter.Alpha(), 0);
		Advance(1);
		facade.SendNotification(BackArea::BackAreaPressed);
		Advance(6);
		EXPECT_EQ(ofChapter.Alpha(), seen);
	}

	menu().SetPanelActive(true, false);
	EXPECT_EQ(&ITopMenu::Current(facade), &menu()) << "as at the end of a chapter";
	goBack();
	RunUntil([this] { return IsInLobby(); });
	EXPECT_TRUE(menu().IsActive());
	EXPECT_EQ(menu().GetCounter(Currency::Keys)->GetNode().Alpha(), 1);
}
