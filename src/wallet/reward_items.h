#pragma once

#include "reports/recommendations.h"
#include "ui/widgets/reward_widgets.h"
#include "wallet/purchase_item.h"

#include <functional>

struct VO_Player_Monetary_Data;

// Lists of things that the player gets, of any kind: how they are drawn, given and shown.

// The currency of an item in the wallet and the reports. A day key counts as a key.
Currency CurrencyOf(VO_Purchase_Item::Type type);
// The reverse: an item for an amount of a currency.
VO_Purchase_Item ItemOf(Currency currency, int amount);
// As in "Hour Pass".
std::string NameOf(VO_Purchase_Item::Type type);
// The name of its drawing in resources/pictures/rewards.
std::string DrawingOf(VO_Purchase_Item::Type type);
// Fills a tile:
//	ShowRows<Reward_Tile>(list, tile, purchase.GetItems(), ShowItem);
void ShowItem(const Reward_Tile& tile, const VO_Purchase_Item& item);

// SoundRewards leaves out unknown rewards and impossible amounts, for lists that come from outside.
constexpr int most_of_a_kind = 1'000'000;
std::vector<VO_Purchase_Item> SoundRewards(std::vector<VO_Purchase_Item> rewards);

struct Gift
{
	// Identifies the gift, as in "weekly_calendar/2031-03-05/2", so that it isn't given twice.
	std::string id = {};
	// The tag of what grants it.
	std::string source = {};
	AddCurrencyObjectId reason = {};
	// Whether its diamonds count as bought.
	bool isBought = false;
	// For gifts that a server may send again at any time: letters, messages, support codes. Their ids are kept forever.
	// Of all other gifts, the latest 100 ids are kept.
	bool isForGood = false;
};

// Gives all items of the list, once for each gift id. If the game is killed before the caller has saved that the gift
// was given, the caller calls this again, and the player gets only what he still lacks. Returns false when he has it
// all already. writtenWithIt changes the wallet's record in the same write.
bool GiveItems(const Gift& gift, const std::vector<VO_Purchase_Item>& items, Facade& facade,
	const std::function<void(VO_Player_Monetary_Data&)>& writtenWithIt = {});

// Things that the player has got, and the window that lists them.
struct Given_Items
{
	static constexpr Topic<Given_Items> Show{"Given_Items.Show"};
	// The player closes the window, and the things fly to their counters.
	static constexpr Topic<> Collected{"Given_Items.Collected"};

	std::vector<VO_Purchase_Item> items;
	const char* view = nullptr;
	std::function<void()> onClose;
};

// Lists items that were already given, in one window. onClose runs once: when the player has closed the window, or at
// once when there is nothing to show. The view must be a Window_Receipt.
void ShowGivenItems(const std::vector<VO_Purchase_Item>& items, Facade& facade, std::function<void()> onClose = {},
	const char* view = "Default_UI_Purchase_Completed_Window");
// The same for gifts that the lobby gives by itself: the window waits until no other one is open.
void ShowGivenItemsInTurn(const std::vector<VO_Purchase_Item>& items, Facade& facade);
