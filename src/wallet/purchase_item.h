#pragma once

#include "platform/data/json.h"

// What a purchase or a reward gives, as payloads and files write it.
struct VO_Purchase_Item
{
	enum class Type
	{
		Diamonds,
		Keys,
		quantaofuzhuang_piaos, // tickets for outfits
		lifa_piaos,            // for haircuts
		xuanze_piaos,          // for choices
		DayPass,
		HourPass,
		Token,
		FreeDayKey,
		Flowers
	};

	Type type = Type::Diamonds;
	int amount = 0;

	bool operator==(const VO_Purchase_Item&) const = default;
	static void Fields(auto&& field, auto& item)
	{
		field("type", item.type);
		field("amount", item.amount);
	}
};
