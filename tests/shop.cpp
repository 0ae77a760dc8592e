/*
 * Presses buttons in the running game and checks which packs are put up for sale when the player
 * has run out of diamonds or keys. Shop starts in the lobby, OfferedAfter presses a button and
 * reads the pack names off the offer window, and the tests compare them for previews and for three
 * places in a chapter. The wallet must be emptied before the press, since the offer answers a
 * lack. A last test follows the navigation bar while the shop opens and closes.
 */
#include "shop/shop_window.h"

#include "chapter_test.h"
#include "lobby/preview/book_preview.h"
#include "offers/starter_packs.h"
#include "shop/instant_offer.h"
#include "story/choices/choices.h"

using testing::ElementsAre;

namespace
{
struct Shop : Chapter_Test
{
	Shop()
	{
		StartGameAndGoToLobby();
		// Who is new is offered something else.
		Get<Proxy_Starter_Pack>(facade).data.status = Starter_Pack::Status::Finished;
		Advance(1);
	}

	Proxy_Player_Monetary_Data& wallet() { return Get<Proxy_Player_Monetary_Data>(facade); }
	void Tap(const Node& node)
	{
		engine->Tap(node.ToWorld({}));
		Advance(1);
	}
	// What the player is offered because he lacks something. Then he closes the window.
	std::vector<std::string> OfferedAfter(const Node& button)
	{
		Tap(button);
		std::vector<std::string> packs;
		const auto window = SceneRoot().GetDown<Panel_Instant_Purchase_Offer>();
		if (!window)
			return packs;
		// The names are the last part of the product ids, so an id ending in ".15_keys" gives
		// "15_keys". An id without a dot stays whole, because npos + 1 wraps to 0.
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
	EXPECT_THAT(OfferedAfter(Part("buyButton")), ElementsAre("250_zuanshi")) << "exclusive book";
	facade.SendNotification(BackArea::BackAreaPressed);
}

TEST_F(Shop, WhatLacksInAChapterIsForSale)
{
	// Empties the wallet just before the press and hands out 1000 diamonds afterwards, so that
	// readUntil can pay for what blocks the story.
	const auto whenPoor = [this](std::string_view button) {
		Advance(2);
		wallet().Remove(Currency::Diamonds);
		wallet().Remove(Currency::Keys);
		const auto packs = OfferedAfter(Part(button));
		wallet().AddDiamonds(1000, "test", AddCurrencyObjectId::Debug);
		return packs;
	};
	const auto readUntil = [this](const std::function<bool()>& condition) {
		ReadUntil([&] {
			// The condition comes before the purchase: the first call waits for the buy button
			// itself, which would otherwise be pressed before the test could look at it.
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
	readUntil([this] { return Key() == VO_Choices_Cmd_Data::CmdName && Part("price"); });
	EXPECT_THAT(whenPoor("price"), ElementsAre("60_zuanshi")) << "answer";
	readUntil([this] { return bool(Part("chapterWindow")); });
	EXPECT_THAT(whenPoor("playButtonParent"), ElementsAre("15_keys")) << "next chapter";
}

TEST_F(Shop, OpensAtASection)
{
	auto& bar = Get<Mediator_Navigation_Bar>(facade);
	OpenShop(facade, "shop", ShopItemType::Flowers);
	Advance(2);
	EXPECT_EQ(bar.CurrentTab(), NavigationTab::Shop);
	EXPECT_TRUE(facade.HasProxy(Proxy_Shop_Opened_Meta::Name));
	engine->SavePicture("/tmp/shoppics/2.png");
	Get<Mediator_UI_Shop_Window>(facade).Close({});
	Advance(1);
	EXPECT_EQ(bar.CurrentTab(), NavigationTab::Books);
	EXPECT_FALSE(facade.HasProxy(Proxy_Shop_Opened_Meta::Name));
}
