/*
 * Gathers what features declare for the shop. Each constructor only notes a function pointer; At
 * and All call those functions afresh on every request, so the result follows the features'
 * present state and no card or entry is kept between calls.
 */
#include "shop/shop_places.h"

#include "platform/app/errors.h"
#include "platform/data/storage.h"

#include <algorithm>

namespace
{
std::vector<Shop_Cards::Find>& Sellers()
{
	// Created at first use, so a feature's constructor can add to it in whatever order the files
	// are initialised.
	static std::vector<Shop_Cards::Find> sellers;
	return sellers;
}

std::vector<Shop_Entries::Find>& Doors()
{
	static std::vector<Shop_Entries::Find> doors;
	return doors;
}

std::string NewKey(std::string_view id)
{
	return std::string(id) + "New";
}
}

void OpenShop(Facade& facade, std::string_view source, ShopItemType section)
{
	facade.SendNotification(Shop_Visit::Begins, Shop_Visit{std::string(source), section});
}

Shop_Cards::Shop_Cards(Find find)
{
	Sellers().push_back(find);
}

std::vector<Shop_Card> Shop_Cards::At(Shop_Place place, Facade& facade)
{
	std::vector<Shop_Card> cards;
	for (const Find find : Sellers())
		Guarded([&] {
			// Cards of equal priority keep the order of Sellers: 0, 5, 0 comes out as 0, 0, 5.
			for (Shop_Card& card : find(facade))
				if (card.place == place && IsShown(card))
					cards.insert(
						std::ranges::upper_bound(cards, card.priority, {}, &Shop_Card::priority), std::move(card));
		});
	return cards;
}

Shop_Entries::Shop_Entries(Find find)
{
	Doors().push_back(find);
}

std::vector<Shop_Entry> Shop_Entries::All(Facade& facade)
{
	std::vector<Shop_Entry> entries;
	for (const Find find : Doors())
		Guarded([&] {
			if (auto entry = find(facade))
				entries.push_back(std::move(*entry));
		});
	// The id breaks ties, so the order doesn't depend on which file was initialised first.
	std::ranges::sort(entries, {}, [](const Shop_Entry& entry) { return std::tie(entry.priority, entry.id); });
	return entries;
}

bool Shop_Entries::IsNew(std::string_view id)
{
	// 0 means new, 1 means seen.
	return preferences::GetInt(NewKey(id)) == 0;
}

void Shop_Entries::SetNew(std::string_view id, bool isNew)
{
	preferences::SetInt(NewKey(id), isNew ? 0 : 1);
}
