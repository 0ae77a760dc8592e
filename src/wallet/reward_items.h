#pragma once

#include "reports/recommendations.h"
#include "ui/widgets/reward_widgets.h"
#include "wallet/purchase_item.h"

#include <functional>

struct VO_Player_Monetary_Data;

// What the player gets, in a list of whatever it is: how it is drawn, given and shown.

// As the wallet and the reports know it. A key that is good for a day counts as a key.
Currency CurrencyOf(VO_Purchase_Item::Type type);
// The other way round: so much of a currency.
VO_Purchase_Item ItemOf(Currency currency, int amount);
// As in "Hour Pass".
std::string NameOf(VO_Purchase_Item::Type type);
// The name of its drawing in resources/pictures/rewards.
std::string DrawingOf(VO_Purchase_Item::Type type);
// Fills a tile:
//	ShowRows<Reward_Tile>(list, tile, purchase.GetItems(), ShowItem);
void ShowItem(const Reward_Tile& tile, const VO_Purchase_Item& item);

// Of rewards that come from outside, those that the game knows and that can be meant.
constexpr int most_of_a_kind = 1'000'000;
std::vector<VO_Purchase_Item> SoundRewards(std::vector<VO_Purchase_Item> rewards);

struct Gift
{
	// As in "weekly_calendar/2031-03-05/2": the same each time when the same thing is given.
	std::string id = {};
	// The tag of what grants it.
	std::string source = {};
	AddCurrencyObjectId reason = {};
	// Whether its diamonds count as bought.
	bool isBought = false;
	// A server may send it again at any time: letters, messages, support codes. Of the others, the latest 100 are
	// known.
	bool isForGood = false;
};

// Gives what is in the list, whatever it is, once for each id. The game may be killed before the caller has written
// down that the player has it: then the caller asks again, and the player gets what he still lacks. False when he has
// it all. What is written with it goes into the wallet in the same moment.
bool GiveItems(const Gift& gift, const std::vector<VO_Purchase_Item>& items, Facade& facade,
	const std::function<void(VO_Player_Monetary_Data&)>& writtenWithIt = {});

// Things that the player has got, and the window that lists them.
struct Given_Items
{
	static constexpr Topic<Given_Items> Show{"Given_Items.Show"};

	std::vector<VO_Purchase_Item> items;
	const char* view = nullptr;
	std::function<void()> onClose;
};

// In one window, after they are given. The callback runs once, when the player has closed it; also when there is
// nothing to show. Another view is a Window_Receipt of its own.
void ShowGivenItems(const std::vector<VO_Purchase_Item>& items, Facade& facade, std::function<void()> onClose = {},
	const char* view = "Default_UI_Purchase_Completed_Window");
// The same for what the lobby gives by itself: it waits until no other window is open.
void ShowGivenItemsInTurn(const std::vector<VO_Purchase_Item>& items, Facade& facade);
