#pragma once

#include "shop/purchase_records.h"
#include "ui/widgets/reward_widgets.h"

// What the player gets, in a list of whatever it is: how it is drawn, given and shown.

// As the wallet and the reports know it. A key that is good for a day counts as a key.
Currency CurrencyOf(VO_Purchase_Item::Type type);
// The name of its drawing in resources/pictures/rewards.
std::string DrawingOf(VO_Purchase_Item::Type type);
// Fills a tile:
//	ShowRows<Reward_Tile>(list, tile, purchase.GetItems(), ShowItem);
void ShowItem(const Reward_Tile& tile, const VO_Purchase_Item& item);

// Once for each gift: the game may be killed before the gift is marked as given, which is then asked for again. The
// source is the tag of what grants it.
void GiveItems(std::string_view giftId, const std::vector<VO_Purchase_Item>& items, std::string_view source,
	AddCurrencyObjectId reason, Facade& facade);
// In one window, after they are given.
void ShowGivenItems(const std::vector<VO_Purchase_Item>& items, const Facade& facade);
