/*
 * Opens the window about a currency from the counters in the top menu and checks where it leads
 * and what it trades. TipAfter presses a counter and Tip reads the name and closes the window,
 * while the first test also follows the ways to other tabs. The second test trades tokens for
 * tickets and watches the order in which the two amounts change. Tap lets a second pass after the
 * press, so that windows have opened or closed before they are looked up.
 */
#include "shop/currency_tip.h"

#include "chapter_test.h"
#include "core/notification_wait.h"
#include "lobby/pages/navigation_bar.h"
#include "lobby/preview/book_preview.h"
#include "wallet/event_tickets.h"
#include "wallet/top_menu.h"

using testing::ElementsAre;

namespace
{
struct Currency_Tip : Chapter_Test
{
	Currency_Tip()
	{
		StartGameAndGoToLobby();
		Advance(1);
	}

	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
	void Tap(const Node& node)
	{
		engine->Tap(node.ToWorld({}));
		Advance(1);
	}
	void OpenPreview(std::string_view id)
	{
		facade.SendNotification(Template_Common_Book_Cover::LobbyBookPressed, Book(id));
		Advance(1);
	}
	Ref<Window_UI_Currency_Tip> Window() const { return SceneRoot().GetDown<Window_UI_Currency_Tip>(); }
	// The currency of the open window, which is then closed.
	std::string Tip()
	{
		const auto window = Window();
		if (!window)
			return "";
		// Read before the press, which closes the window.
		const std::string name = window->currencyName.GetText();
		Tap(window->closeButton);
		return name;
	}
	std::string TipAfter(const Node& button)
	{
		Tap(button);
		return Tip();
	}
};
}

TEST_F(Currency_Tip, LeadsToMore)
{
	const auto& menu = Get<Mediator_Top_Menu_Panel>(facade);
	const auto take = [this](ObtainChannel channel) {
		for (const auto& way : Window()->currencyObtainChannels)
			if (way->obtainChannel == int(channel))
				Tap(way->GetNode());
	};
	OpenPreview("waltz1");
	Tap(menu.GetCounter(Currency::Keys)->GetNode());
	take(ObtainChannel::NoviceTask);
	EXPECT_EQ(Get<Mediator_Navigation_Bar>(facade).CurrentTab(), NavigationTab::Novicetask);
	Tap(menu.GetCounter(Currency::Keys)->GetNode());
	take(ObtainChannel::Shop);
	EXPECT_EQ(Get<Mediator_Navigation_Bar>(facade).CurrentTab(), NavigationTab::Shop);
	// Leaves the shop for a tab that isn't Books either, so that the last check shows ReadBook
	// changing the tab.
	Get<Mediator_Navigation_Bar>(facade).OnTabChanged(NavigationTab::BookShelf);
	Advance(1);
	EXPECT_EQ(TipAfter(menu.GetCounter(Currency::xuanze_piao)->GetNode()), "Tickets");
	Tap(menu.GetCounter(Currency::Diamonds)->GetNode());
	take(ObtainChannel::ReadBook);
	EXPECT_FALSE(Window());
	// Nothing may stay open, neither the tip nor the preview from the start of the test.
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
	EXPECT_EQ(Get<Mediator_Navigation_Bar>(facade).CurrentTab(), NavigationTab::Books);
}

TEST_F(Currency_Tip, TradesTokenForTickets)
{
	auto& tickets = Get<Proxy_Event_Ticket>(facade);
	// Five tickets at 680 cost 3400, which leaves 679, one token short of a sixth.
	wallet().AddToken(5 * 680 + 679, "test", AddCurrencyObjectId::Debug);
	// The tickets are added before the payment, in case the game is killed then.
	int atPayment = 0;
	// Notes the tickets at the moment the tokens change: 5 if they were added first, 0 if the
	// payment came first.
	const Observer_Notification payment(facade, {Proxy_Player_Monetary_Data::TokenQuantityChanged.name},
		[&](const Notification&) { atPayment = tickets.GetTicketsAmount(); });
	Tap(Get<Mediator_Top_Menu_Panel>(facade).GetCounter(Currency::Token)->GetNode());
	const auto window = Window();
	EXPECT_TRUE(window->currencyIcon.IsActiveInTree());
	EXPECT_EQ(window->currencyIcon.GetPicture().Name(), "rewards/token");
	Tap(window->exchangeItems[1]->GetNode());
	EXPECT_EQ(window->normalExchangeBtn->price.GetText(), "3400");
	Tap(window->normalExchangeBtn->GetNode());
	EXPECT_EQ(atPayment, 5);
	EXPECT_EQ(wallet().token(), 679);
	EXPECT_EQ(window->rewardAmountText.GetText(), "5");

	Tap(window->rewardPanel.GetDown<Button>());
	// This item can't be paid with 679 tokens, so the press must change neither amount.
	Tap(window->exchangeItems[0]->GetNode());
	Tap(window->normalExchangeBtn->GetNode());
	EXPECT_EQ(wallet().token(), 679);
	EXPECT_EQ(tickets.GetTicketsAmount(), 5);
	// As if the subscription had ended while the window was open.
	Get<Mediator_UI_Currency_Tip_Window>(facade).ExchangeTickets(true);
	// The direct call passes by the button, so the refusal has to come from ExchangeTickets
	// itself.
	EXPECT_EQ(tickets.GetTicketsAmount(), 5);
	EXPECT_EQ(wallet().token(), 679);
}
