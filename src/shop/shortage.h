#pragma once

#include "shop/shop_places.h"
#include "wallet/wallet.h"

// What the game does for a player who lacks diamonds, keys or flowers. One feature after another has its turn, in the
// order of shortage.cpp, until one has opened something that helps:
//	const Shortage_Help help("big_pack", [](Facade& facade, const VO_Not_Enough_Resource& lack) {
//		if (lack.type != ResourceType::Diamonds)
//			return false;
//		...
//		return true;
//	});
class Shortage_Help
{
public:
	using Open = bool (*)(Facade& facade, const VO_Not_Enough_Resource& lack);
	Shortage_Help(std::string_view name, Open open);
};

class Command_Not_Enough_Resource : public Command<VO_Not_Enough_Resource>
{
public:
	explicit Command_Not_Enough_Resource(Facade& facade) : Command(VO_Not_Enough_Resource::NotEnoughResource, facade) {}
	void Execute(const VO_Not_Enough_Resource& lack) override;
};

// The instant offer shows one or two packs of what the player lacks, and below them the first of these that has
// something to sell.
enum class PackType
{
	StarterPack,
	ThemePack,
	Subscribe,
	ProgressOffer,
	PiggyBank,
	ShopPack,
	GoldenPass
};

// Adds a feature to the instant offer. It takes the function that also returns the feature's cards for the shop, and
// shows the first card:
//	const Instant_Pack atShortage(PackType::StarterPack, GetCards);
class Instant_Pack
{
public:
	Instant_Pack(PackType type, Shop_Cards::Find find);

	// For a player who lacks diamonds or keys.
	static std::optional<Shop_Card> Find(ResourceType lack, Facade& facade);
};
