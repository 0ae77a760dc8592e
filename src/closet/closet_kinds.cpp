/*
 * Describes outfits, haircuts, decorations and bags as four tables, so that the closet's commands
 * can handle them with the same code. A table ties a kind to its fields in the player data, its
 * functions for bought content, its topic and texts, and lookup functions made from templates for
 * its asset type. The methods at the end work through these member pointers: PriceOf and Sort both
 * build on IsOwned.
 */
#include "closet/closet_kinds.h"

#include "shop/price_converter.h"

#include <map>
#include <ranges>

namespace
{
using Player = VO_Player_Overall_Data;
using Bought = Proxy_Premium_Content_Save_Data;

template <typename Asset>
Closet_Items WithNothing(const std::vector<Look<Asset>>& looks)
{
	Closet_Items items(looks.begin(), looks.end());
	// Kinds that may be left off get the empty look as the last choice, behind the real ones.
	if constexpr (may_be_empty<Asset>)
		items.push_back(Proxy_Loaded_Looks<Asset>::Empty());
	return items;
}

template <typename Asset>
Look<Player_Asset> FindLook(std::string_view id, const Facade& facade)
{
	return Get<Proxy_Loaded_Looks<Asset>>(facade).GetOrDefault(id);
}

template <typename Asset>
Closet_Items FindSet(std::string_view setName, const Facade& facade)
{
	const auto looks = Get<Proxy_Current_Chapter_Looks_Manifest<Asset>>(facade).GetForSet(setName);
	// An empty set stays empty here. With the empty look added, Fill in closet_commands.cpp would
	// find one item and open a closet that offers nothing else, instead of letting the story go
	// on.
	return looks.empty() ? Closet_Items() : WithNothing(looks);
}

template <typename Asset>
Closet_Items FindAll(const Facade& facade)
{
	// Outfits are taken from those that the player has seen, other kinds from the manifest of the
	// current chapter.
	if constexpr (std::same_as<Asset, Asset_Player_Outfit>)
		return WithNothing(GetSeenOutfits(facade));
	else
		return WithNothing(Get<Proxy_Current_Chapter_Looks_Manifest<Asset>>(facade).GetAll());
}
}

// In this table and the ones below, worn and previous have to be the two fields of the same sort
// of thing, because PutOn copies the id from one to the other. The asset type in find, findSet and
// findAll has to match the kind as well: Dress casts haircuts by their place.
const Closet_Kind closet_outfits{
	.content = ContentType::Outfit,
	.selected = {"OutfitSelected"},
	.worn = &Player::outfit,
	.previous = &Player::somePreviousOutfit,
	.isBought = &Bought::IsOutfitAlreadyBought,
	.addBought = &Bought::AddBoughtPremiumOutfits,
	.purpose = ConsumeCurrencyObjectId::Outfit,
	.spent = VO_Analytics_Diamonds_Spent::OnOutfit,
	.analyticsType = "outfit",
	.premiumVariable = "isPremiumOutfitOn",
	.question = "#dress_look_chooseyouroutfit",
	.basic = "#book_basic",
	.plain = "#book_basic",
	.find = FindLook<Asset_Player_Outfit>,
	.findSet = FindSet<Asset_Player_Outfit>,
	.findAll = FindAll<Asset_Player_Outfit>,
};

const Closet_Kind closet_haircuts{
	.content = ContentType::Hairstyle,
	.selected = {"HairSelected"},
	.worn = &Player::haircut,
	.previous = &Player::somePreviousHaircut,
	.isBought = &Bought::IsHaircutAlreadyBought,
	.addBought = &Bought::AddBoughtPremiumHaircut,
	.purpose = ConsumeCurrencyObjectId::Haircut,
	.spent = VO_Analytics_Diamonds_Spent::OnHaircut,
	.analyticsType = "haircut",
	.premiumVariable = "isPremiumHairOn",
	.question = "#dress_look_chooseyourhair",
	.basic = "#dress_look_chooseyourhair",
	.plain = "#dress_look_chooseyourhair",
	.find = FindLook<Asset_Player_Haircut>,
	.findSet = FindSet<Asset_Player_Haircut>,
	.findAll = FindAll<Asset_Player_Haircut>,
};

// Without a premiumVariable, TellStory sets no variable for this kind.
const Closet_Kind closet_decorates{
	.content = ContentType::Decor,
	.selected = {"DecorateSelected"},
	.worn = &Player::decorate,
	.previous = &Player::somePreviousDecorate,
	.isBought = &Bought::IsDecorateAlreadyBought,
	.addBought = &Bought::AddBoughtPremiumDecorate,
	.purpose = ConsumeCurrencyObjectId::Decor,
	.spent = VO_Analytics_Diamonds_Spent::OnDecorate,
	.analyticsType = "decorate",
	.premiumVariable = {},
	.question = "#dress_look_chooseyournecklace",
	.basic = "#dress_necklace_basic",
	.plain = "#dress_necklace_empty",
	.find = FindLook<Asset_Player_Decorate>,
	.findSet = FindSet<Asset_Player_Decorate>,
	.findAll = FindAll<Asset_Player_Decorate>,
};

const Closet_Kind closet_bags{
	.content = ContentType::Bag,
	.selected = {"BagSelected"},
	.worn = &Player::bag,
	.previous = &Player::somePreviousBag,
	.isBought = &Bought::IsBagAlreadyBought,
	.addBought = &Bought::AddBoughtPremiumBag,
	.purpose = ConsumeCurrencyObjectId::Bag,
	.spent = VO_Analytics_Diamonds_Spent::OnBag,
	.analyticsType = "bag",
	.premiumVariable = {},
	.question = "#dress_look_chooseyourbag",
	.basic = "#dress_bag_basic",
	.plain = "#dress_bag_empty",
	.find = FindLook<Asset_Player_Bag>,
	.findSet = FindSet<Asset_Player_Bag>,
	.findAll = FindAll<Asset_Player_Bag>,
};

const std::string& Closet_Kind::WornId(const Facade& facade) const
{
	// The result refers to the player data itself. A caller that needs the old id after SetLook
	// has to copy it first.
	return Get<Proxy_Player_Overall_Data>(facade).playerData().*worn;
}

bool Closet_Kind::IsOwned(const Player_Asset& item, const Facade& facade) const
{
	// Things of free_premium_tier count as owned without having been bought, so a choice of them
	// doesn't reach Pay and PriceOf gives 0.
	return item.priceTier == Proxy_Price_Converter::free_premium_tier || (Get<Bought>(facade).*isBought)(item.id());
}

int Closet_Kind::PriceOf(const Player_Asset& item, const Facade& facade) const
{
	return IsOwned(item, facade) ? 0 : Get<Proxy_Price_Converter>(facade).Convert(item.priceTier);
}

Closet_Items Closet_Kind::Sort(const Closet_Items& items, const Facade& facade) const
{
	// Convert is used rather than PriceOf, which gives 0 for owned things and would lose their
	// order among themselves.
	const auto& prices = Get<Proxy_Price_Converter>(facade);
	// Things with the same price keep their order.
	std::multimap<std::pair<bool, int>, Look<Player_Asset>> sorted;
	// false sorts before true, so things still to be bought come first, and the minus sign puts
	// the highest price in front. Unowned things at 10 and 30 and an owned one at 50 get the keys
	// (false, -10), (false, -30) and (true, -50), which gives the order 30, 10, 50.
	for (const auto& item : items)
		sorted.emplace(std::pair(IsOwned(*item, facade), -prices.Convert(item->priceTier)), item);
	const auto values = std::views::values(sorted);
	return {values.begin(), values.end()};
}
