/*
 * Finds help for a player who lacks something, and a pack for the instant offer. Both registries
 * are filled by constructors and walked in a fixed order, the helps by their place in turns and
 * the packs by the order of PackType, until the first one that succeeds.
 */
#include "shop/shortage.h"

#include "core/made_at_start.h"

#include <algorithm>
#include <map>

static const Made_At_Start<Command_Not_Enough_Resource> notEnough;

namespace
{
// What isn't named here comes last.
constexpr std::string_view turns[] = {
	"hour_pass",
	"starter_packs",
	"instant_ads",
	"big_pack",
	"instant_offer",
	"currency_tip",
};

// By their turns.
std::multimap<const std::string_view*, Shortage_Help::Open>& Helps()
{
	static std::multimap<const std::string_view*, Shortage_Help::Open> helps;
	return helps;
}

std::map<PackType, Shop_Cards::Find>& Packs()
{
	static std::map<PackType, Shop_Cards::Find> packs;
	return packs;
}

bool HelpsWith(PackType type, ResourceType lack)
{
	// For a lack of flowers both branches are false, so Find returns nothing.
	switch (type)
	{
	case PackType::Subscribe:
	case PackType::ProgressOffer:
	case PackType::PiggyBank:
	case PackType::GoldenPass:
		return lack == ResourceType::Diamonds;
	default:
		return lack == ResourceType::Diamonds || lack == ResourceType::Keys;
	}
}
}

Shortage_Help::Shortage_Help(std::string_view name, Open open)
{
	// An unknown name yields the end of turns, which sorts after every listed one. Equal keys keep
	// the order in which they were added.
	Helps().emplace(std::ranges::find(turns, name), open);
}

void Command_Not_Enough_Resource::Execute(const VO_Not_Enough_Resource& lack)
{
	for (const auto& [turn, open] : Helps())
		if (open(facade, lack))
			return;
}

Instant_Pack::Instant_Pack(PackType type, Shop_Cards::Find find)
{
	// A second function for the same type is ignored, since emplace keeps the first.
	Packs().emplace(type, find);
}

std::optional<Shop_Card> Instant_Pack::Find(ResourceType lack, Facade& facade)
{
	for (const auto& [type, find] : Packs())
		if (HelpsWith(type, lack))
			for (Shop_Card& card : find(facade))
				if (Shop_Cards::IsShown(card))
					return std::move(card);
	return std::nullopt;
}
