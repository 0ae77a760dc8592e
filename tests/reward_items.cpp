/*
 * Gives a set of items, kills the game after 0, 1, 2 and more saves, then starts it again and
 * repeats the gift, until a gift gets through without being killed.
 */
#include "wallet/reward_items.h"

#include "passes/book_passes.h"
#include "wallet_test.h"

TEST_F(Wallet_Test, ItemsAreGivenOnceThoughTheGameIsKilled)
{
	using Type = VO_Purchase_Item::Type;
	const auto start = [this] {
		StartGame();
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
	};
	const auto owned = [this] {
		return std::vector{wallet().totalDiamonds(), wallet().purchasedDiamonds(), wallet().flowers(),
			tickets().GetTicketsAmount(), int(wallet().data.freeDayKeys.size()),
			int(Get<Proxy_Book_Passes_Storage>(facade).data.bookPasses.size())};
	};
	start();
	int saves = 0;
	for (bool isKilled = true; isKilled; ++saves)
	{
		const std::vector<int> before = owned();
		const auto give = [&] {
			// Each round has a name of its own, which the repeated call shares.
			GiveItems("gift " + std::to_string(saves),
				{{Type::Diamonds, 5}, {Type::Flowers, 2}, {Type::xuanze_piaos, 3}, {Type::FreeDayKey, 1},
					{Type::HourPass, 1}},
				"test", AddCurrencyObjectId::Purchase, facade);
		};
		isKilled = IsKilledAfter(saves, give);
		start();
		give();
		std::vector<int> gained = owned();
		std::ranges::transform(gained, before, gained.begin(), std::minus());
		// The five diamonds count twice, in the total and among the purchased ones.
		EXPECT_THAT(gained, testing::ElementsAre(5, 5, 2, 3, 1, 1)) << "after " << saves << " saves";
	}
	EXPECT_GT(saves, 5);
}
