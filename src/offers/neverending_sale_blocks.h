#pragma once

#include "shop/pack_content.h"

// The packs of the never-ending sale, and how more of them are made.

struct VO_Neverending_Sale_Pack : Pack_Content
{
	// Empty for a free pack.
	std::string sku;
	// The pack's number in the sale.
	int imageId = 0;

	bool isFree() const { return sku.empty(); }
	// Of all kinds together.
	int CountPackItems() const { return diamonds + keys + choiceTickets + haircutTickets + outfitTickets; }

	static void Fields(auto&& field, auto& pack)
	{
		Pack_Content::Fields(field, pack);
		field("sku", pack.sku);
		field("imageId", pack.imageId);
	}
};

// A block is a pack that costs something, then some that don't.
struct VO_Neverending_Sale_Block_Generation_Parameters
{
	std::string paidPackSku;
	// By how many dollars the whole block may be worth more than its price.
	float maxBlockValueIncrease = 0;
	int freePacksAmount = 0;
	int minDiamonds = 0;

	static void Fields(auto&& field, auto& parameters)
	{
		field("paidPackSku", parameters.paidPackSku);
		field("maxBlockValueIncrease", parameters.maxBlockValueIncrease);
		field("freePacksAmount", parameters.freePacksAmount);
		field("minDiamonds", parameters.minDiamonds);
	}
};

struct VO_Neverending_Sale_Config
{
	float durationHours = 0;
	int minDiamondsSpentForActivation = 0;
	// How much of a block's worth is in its paid pack, from 0 to 1.
	float minValueOfPaidPack = 0;
	float maxValueOfPaidPack = 0;
	// What one of each is worth, in dollars.
	float diamondValue = 0;
	float keyValue = 0;
	float choiceTicketValue = 0;
	float outfitTicketValue = 0;
	float haircutTicketValue = 0;
	std::vector<VO_Neverending_Sale_Pack> firstPacksPreset;
	// The blocks are made from these in turn.
	std::vector<VO_Neverending_Sale_Block_Generation_Parameters> blockGenerationParameters;

	static void Fields(auto&& field, auto& config)
	{
		field("durationHours", config.durationHours);
		field("minDiamondsSpentForActivation", config.minDiamondsSpentForActivation);
		field("minValueOfPaidPack", config.minValueOfPaidPack);
		field("maxValueOfPaidPack", config.maxValueOfPaidPack);
		field("diamondValue", config.diamondValue);
		field("keyValue", config.keyValue);
		field("choiceTicketValue", config.choiceTicketValue);
		field("outfitTicketValue", config.outfitTicketValue);
		field("haircutTicketValue", config.haircutTicketValue);
		field("firstPacksPreset", config.firstPacksPreset);
		field("blockGenerationParameters", config.blockGenerationParameters);
	}
};

// Chooses the content of a block at random, so that it is worth what the settings say.
class Generator_Neverending_Sale_Blocks
{
public:
	// Throws when the catalogue has no price for the paid pack. When no block with the right worth is found, returns
	// the one that came closest.
	static std::vector<VO_Neverending_Sale_Pack> GenerateBlock(
		const VO_Neverending_Sale_Block_Generation_Parameters& parameters, const VO_Neverending_Sale_Config& config);

private:
	using Pack = VO_Neverending_Sale_Pack;
	// What is in the paid pack, and in all free ones together.
	struct Content
	{
		Pack paid;
		Pack free;
	};

	Generator_Neverending_Sale_Blocks(const VO_Neverending_Sale_Block_Generation_Parameters& parameters,
		const VO_Neverending_Sale_Config& config, float price)
		: parameters(parameters), config(config), price(price)
	{}

	float ValueOf(const Pack& pack) const;
	// The free packs without the one that holds the diamonds.
	int CountMixedPacks() const { return parameters.freePacksAmount - 1; }
	int GetLeastDiamonds() const;
	Content Begin() const;
	Content Search() const;
	void Improve(Content& content, float total, float share) const;
	void ChangeFree(Pack& free, bool adds) const;
	std::vector<Pack> Build(const Content& content) const;

	const VO_Neverending_Sale_Block_Generation_Parameters& parameters;
	const VO_Neverending_Sale_Config& config;
	const float price;
};
