/*
 * Drives the game to places where a player lacks money, and checks which currency the tip window
 * then names. The fixture starts in the lobby; Tip reads the open window and closes it, so one
 * test can visit several places in a row. Later tests leave the tip window through a channel and
 * trade tokens for tickets in it.
 */
#include "wallet/currency_tip.h"

#include "chapter_test.h"
#include "core/notification_wait.h"
#include "lobby/pages/navigation_bar.h"
#include "lobby/preview/book_preview.h"
#include "story/choices/choices.h"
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
	// What the open window is about. Then it is closed.
	std::string Tip()
	{
		const auto window = Window();
		// No window gives an empty name, so a missing tip fails the comparison instead of reading
		// through a null window.
		if (!window)
			return "";
		// Copied before the tap, which closes the window that holds the text.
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

TEST_F(Currency_Tip, WhatCostsTooMuchSaysHowToGetMore)
{
	wallet().Remove(Currency::Diamonds);
	wallet().Remove(Currency::Keys);
	const Lobby_Book waltz = Book("waltz1");
	waltz->chapterProgress.chapterNumber = 2;
	Get<Proxy_Loaded_Lobby_Books>(facade).UpdateCurrentChapterDataOfBook(*waltz);
	OpenPreview("waltz1");
	EXPECT_EQ(TipAfter(Part("playButtonParent")), "Keys") << "preview";
	Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	OpenPreview("ps9");
	EXPECT_EQ(TipAfter(Part("buyButton")), "Diamonds") << "exclusive book";
	facade.SendNotification(BackArea::BackAreaPressed);
}

TEST_F(Currency_Tip, WhatCostsTooMuchInAChapterSaysHowToGetMore)
{
	// Empties the wallet just before the tap and puts 1000 diamonds in afterwards, so that
	// readUntil can pay for what it meets next.
	const auto whenPoor = [this](std::string_view button) {
		Advance(2);
		wallet().Remove(Currency::Diamonds);
		wallet().Remove(Currency::Keys);
		const std::string tip = TipAfter(Part(button));
		wallet().AddDiamonds(1000, "test", AddCurrencyObjectId::Debug);
		return tip;
	};
	const auto readUntil = [this](const std::function<bool()>& condition) {
		// The condition comes first: when the awaited thing is the buy button itself, it must be
		// left untouched for whenPoor.
		ReadUntil([&] {
			if (condition())
				return true;
			if (const Node buy = Part("buyButton"))
				Tap(buy);
			return false;
		});
	};
	Play("waltz1");
	readUntil([this] { return bool(Part("buyButton")); });
	EXPECT_EQ(whenPoor("buyButton"), "Diamonds") << "closet";
	readUntil([this] { return Key() == VO_Choices_Cmd_Data::CmdName && Part("price"); });
	EXPECT_EQ(whenPoor("price"), "Diamonds") << "answer";
	readUntil([this] { return bool(Part("chapterWindow")); });
	EXPECT_EQ(whenPoor("playButtonParent"), "Keys") << "next chapter";
}

TEST_F(Currency_Tip, LeadsToTheBooks)
{
	const auto& menu = Get<Mediator_Top_Menu_Panel>(facade);
	OpenPreview("waltz1");
	// Tapped without TipAfter, because the window has to stay open while its channel is looked at.
	Tap(menu.GetCounter(Currency::Keys)->GetNode());
	EXPECT_EQ(Part("channel").Get<CurrencyObtainChannel>()->obtainChannel, int(ObtainChannel::NoviceTask))
		<< "no story brings keys";
	EXPECT_EQ(Tip(), "Keys");
	EXPECT_EQ(TipAfter(menu.GetCounter(Currency::xuanze_piao)->GetNode()), "Tickets");
	Tap(menu.GetCounter(Currency::Diamonds)->GetNode());
	Tap(Part("channel"));
	EXPECT_FALSE(Window());
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
	EXPECT_EQ(Get<Mediator_Navigation_Bar>(facade).CurrentTab(), NavigationTab::Books);
}

TEST_F(Currency_Tip, TradesTokenForTickets)
{
	auto& tickets = Get<Proxy_Event_Ticket>(facade);
	// 680 is the price of a ticket: 4079 tokens pay for five and leave 679, one short of a sixth.
	wallet().AddToken(5 * 680 + 679, "test", AddCurrencyObjectId::Debug);
	// A game that is killed at the payment has the tickets already.
	int atPayment = 0;
	// Notes the number of tickets at the moment the tokens change, so 5 proves that the tickets
	// were given before the tokens were taken.
	const Observer_Notification payment(facade, {Proxy_Player_Monetary_Data::TokenQuanityChanged.name},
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
	Tap(window->exchangeItems[0]->GetNode());
	Tap(window->normalExchangeBtn->GetNode());
	// 679 tokens don't reach the 680 for a single ticket, so neither amount moves.
	EXPECT_EQ(wallet().token(), 679);
	EXPECT_EQ(tickets.GetTicketsAmount(), 5);
}
