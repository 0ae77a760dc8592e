#include "offers/neverending_sale_blocks.h"

#include "core/lists/chance.h"
#include "wallet/product_catalogue.h"

namespace
{
using Pack = VO_Neverending_Sale_Pack;
using Kind = int Pack::*;

// Enough rounds to reach any worth that is possible. The search restarts now and then, in case it is stuck.
constexpr int search_rounds = 4000;
constexpr int rounds_before_restart = 1000;
constexpr int redistribution_steps = 10;
constexpr int max_kinds_in_pack = 3;
// Diamonds are added and taken away in steps of this size.
constexpr int diamond_step = 5;

// What packs may mix. Diamonds are in a pack of their own.
constexpr Kind kinds[] = {&Pack::keys, &Pack::choiceTickets, &Pack::outfitTickets, &Pack::haircutTickets};

Kind AnyKind()
{
	return kinds[device::Random(0, int(std::size(kinds)))];
}

int CountKinds(const Pack& pack)
{
	return int(std::ranges::count_if(kinds, [&](Kind kind) { return pack.*kind > 0; }));
}

// Without its diamonds.
int CountUnits(const Pack& pack)
{
	return pack.CountPackItems() - pack.diamonds;
}

// Takes one unit of the kind away, if the pack has one and `least` units of all kinds remain.
void Take(Pack& pack, Kind kind, int least)
{
	if (pack.*kind > 0 && CountUnits(pack) > least)
		--(pack.*kind);
}

void ChangePaid(Pack& paid, bool adds)
{
	const Kind kind = AnyKind();
	if (!adds)
		Take(paid, kind, 1);
	else if (paid.*kind > 0 || CountKinds(paid) < max_kinds_in_pack)
		++(paid.*kind);
}

void TransferRandomResource(Pack& from, Pack& to)
{
	std::vector<Kind> held;
	std::ranges::copy_if(kinds, std::back_inserter(held), [&](Kind kind) { return from.*kind > 0; });
	const Kind kind = RandomItem(held);
	--(from.*kind);
	++(to.*kind);
}

// Moves units between the packs until none is empty, and then some more, so that no two blocks look the same.
void Redistribute(std::vector<Pack*> packs)
{
	const auto findDonors = [&packs] {
		std::vector<Pack*> donors;
		std::ranges::copy_if(
			packs, std::back_inserter(donors), [](const Pack* pack) { return pack->CountPackItems() > 1; });
		return donors;
	};
	for (Pack* pack : packs)
		if (pack->CountPackItems() == 0)
			TransferRandomResource(*RandomItem(findDonors()), *pack);
	for (int step = 0; step < redistribution_steps; ++step)
	{
		Pack* donor = RandomItem(findDonors());
		Pack* receiver = RandomItem(packs);
		if (donor && receiver != donor && CountKinds(*receiver) < max_kinds_in_pack)
			TransferRandomResource(*donor, *receiver);
	}
}

float DistanceTo(float value, float min, float max)
{
	return std::max({min - value, value - max, 0.f});
}
}

std::vector<Pack> Generator_Neverending_Sale_Blocks::GenerateBlock(
	const VO_Neverending_Sale_Block_Generation_Parameters& parameters, const VO_Neverending_Sale_Config& config)
{
	const auto price = Controller_Dravo::TryGetPriceForSku(parameters.paidPackSku);
	if (!price)
		throw std::runtime_error("Couldn't find price for sku " + parameters.paidPackSku);
	const Generator_Neverending_Sale_Blocks generator(parameters, config, *price);
	return generator.Build(generator.Search());
}

float Generator_Neverending_Sale_Blocks::ValueOf(const Pack& pack) const
{
	return config.diamondValue * float(pack.diamonds) + config.keyValue * float(pack.keys) +
		   config.choiceTicketValue * float(pack.choiceTickets) + config.outfitTicketValue * float(pack.outfitTickets) +
		   config.haircutTicketValue * float(pack.haircutTickets);
}

int Generator_Neverending_Sale_Blocks::GetLeastDiamonds() const
{
	return parameters.minDiamonds > 0 ? parameters.minDiamonds : diamond_step;
}

// The smallest content that leaves no pack empty.
Generator_Neverending_Sale_Blocks::Content Generator_Neverending_Sale_Blocks::Begin() const
{
	Content content;
	++(content.paid.*AnyKind());
	content.free.diamonds = GetLeastDiamonds();
	for (int i = 0; i < CountMixedPacks(); ++i)
		++(content.free.*AnyKind());
	return content;
}

Generator_Neverending_Sale_Blocks::Content Generator_Neverending_Sale_Blocks::Search() const
{
	Content content;
	Content nearest;
	float nearestDistance = std::numeric_limits<float>::max();
	for (int round = 0; round < search_rounds && nearestDistance > 0; ++round)
	{
		if (round % rounds_before_restart == 0)
			content = Begin();
		const float paid = ValueOf(content.paid);
		const float total = paid + ValueOf(content.free);
		const float share = paid / total;
		const float distance = DistanceTo(total / price, 1, 1 + parameters.maxBlockValueIncrease / price) +
							   DistanceTo(share, config.minValueOfPaidPack, config.maxValueOfPaidPack);
		if (distance < nearestDistance)
		{
			nearest = content;
			nearestDistance = distance;
		}
		Improve(content, total, share);
	}
	return nearest;
}

// Adds or takes one unit, on the side where that brings both the worth and the share nearer to what they should be.
void Generator_Neverending_Sale_Blocks::Improve(Content& content, float total, float share) const
{
	const bool isPoor = total < price;
	const bool isRich = total > price + parameters.maxBlockValueIncrease;
	const bool isPaidPoor = share < config.minValueOfPaidPack;
	const bool isPaidRich = share > config.maxValueOfPaidPack;
	const bool isWorthWrong = isPoor || isRich;
	const bool isPaid = isWorthWrong && (isPaidPoor || isPaidRich) ? isPaidPoor == isPoor : RandomBool();
	const bool adds = isWorthWrong ? isPoor : isPaid == isPaidPoor;
	if (isPaid)
		ChangePaid(content.paid, adds);
	else
		ChangeFree(content.free, adds);
}

void Generator_Neverending_Sale_Blocks::ChangeFree(Pack& free, bool adds) const
{
	// One in five is for the diamonds.
	if (device::Random(0, int(std::size(kinds)) + 1) == 0)
		free.diamonds = std::max(free.diamonds + (adds ? diamond_step : -diamond_step), GetLeastDiamonds());
	else if (adds)
		++(free.*AnyKind());
	else
		Take(free, AnyKind(), CountMixedPacks());
}

std::vector<Pack> Generator_Neverending_Sale_Blocks::Build(const Content& content) const
{
	std::vector<Pack> block(std::size_t(parameters.freePacksAmount) + 1);
	block[0] = content.paid;
	block[0].sku = parameters.paidPackSku;
	const auto withDiamonds = std::size_t(device::Random(1, 3));
	block[withDiamonds].diamonds = content.free.diamonds;
	std::vector<Pack*> others;
	for (std::size_t i = 1; i < block.size(); ++i)
		if (i != withDiamonds)
			others.push_back(&block[i]);
	for (std::size_t i = 0; i < std::size(kinds); ++i)
		others[i % others.size()]->*kinds[i] = content.free.*kinds[i];
	Redistribute(others);
	return block;
}
