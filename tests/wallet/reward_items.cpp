/*
 * Checks that a set of rewards is given exactly once, under its id, even if the game dies halfway.
 * Tests give items through GiveItems, restart the game and compare what the player owns. The id is
 * what tells a repeated gift from a new one.
 */
#include "wallet/reward_items.h"

#include "core/notification_wait.h"
#include "wallet/book_passes.h"
#include "wallet_test.h"

using Type = VO_Purchase_Item::Type;

namespace
{
struct Reward_Items : Wallet_Test
{
	Reward_Items() { Start(); }
	void Start()
	{
		StartGame();
		// Registered again after each StartGame, since the counts of passes below are read from
		// it.
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
	}
};
}

TEST_F(Reward_Items, AreGivenOnceThoughTheGameIsKilled)
{
	const auto owned = [this] {
		// The order of these amounts is the order of the expected gains below.
		return std::vector{wallet().totalDiamonds(), wallet().purchasedDiamonds(), wallet().flowers(),
			tickets().GetTicketsAmount(), int(wallet().data.freeDayKeys.size()),
			Get<Proxy_Book_Passes_Storage>(facade).GetInStockPassesAmount(VO_Book_Pass_Storage::Type::Hour),
			Get<Proxy_Book_Passes_Storage>(facade).GetInStockPassesAmount(VO_Book_Pass_Storage::Type::Day)};
	};
	int saves = 0;
	// Each round lets the game die one save later, until giving finishes undisturbed.
	for (bool isKilled = true; isKilled; ++saves)
	{
		const std::vector<int> before = owned();
		const auto give = [&] {
			return GiveItems(
				{.id = "gift " + std::to_string(saves), .reason = AddCurrencyObjectId::Purchase, .isBought = true},
				{{Type::Diamonds, 5}, {Type::Flowers, 2}, {Type::xuanze_piaos, 2}, {Type::lifa_piaos, 1},
					{Type::FreeDayKey, 1}, {Type::HourPass, 1}, {Type::DayPass, 2}},
				facade);
		};
		isKilled = IsKilledAfter(saves, give);
		Start();
		// Completes what the killed attempt left open, or does nothing if all was given. The same
		// id is used, as saves does not change within a round.
		give();
		EXPECT_FALSE(give());
		std::vector<int> gained = owned();
		std::ranges::transform(gained, before, gained.begin(), std::minus());
		// Bought diamonds count in the total and as purchased, hence 5 twice; both kinds of
		// tickets share one amount, 2 + 1 = 3.
		EXPECT_THAT(gained, testing::ElementsAre(5, 5, 2, 3, 1, 1, 2)) << "after " << saves << " saves";
	}
	EXPECT_GT(saves, 3);
}

TEST_F(Reward_Items, AreReportedOneAfterTheOther)
{
	std::vector<int> heard;
	const Observer_Notification reports(facade, {Proxy_Currency_Tracking::OnTicketsAdded.name},
		[&](const Notification&) { heard.push_back(tickets().GetTicketsAmount()); });
	const int before = tickets().GetTicketsAmount();
	GiveItems({.id = "gift", .reason = AddCurrencyObjectId::Purchase}, {{Type::xuanze_piaos, 2}, {Type::lifa_piaos, 3}},
		facade);
	// The first report must come before the second kind is added, or both would show the final
	// amount.
	EXPECT_THAT(heard, testing::ElementsAre(before + 2, before + 5));
}

TEST_F(Reward_Items, OfAServerAreKnownForGood)
{
	const auto give = [this](const std::string& id, bool isForGood) {
		return GiveItems(
			{.id = id, .reason = AddCurrencyObjectId::MailReward, .isForGood = isForGood}, {{Type::Keys, 1}}, facade);
	};
	give("letter", true);
	for (int i = 0; i < 150; ++i)
		give(std::to_string(i), false);
	Start();
	EXPECT_FALSE(give("letter", true));
	EXPECT_FALSE(give("149", false));
	// Of 151 ids fewer than 110 are kept, so the list cannot grow without end. Older passing ids
	// are dropped, while "letter", marked as for good, survives.
	EXPECT_LT(wallet().data.giftsOnce.size(), 110u);
}
