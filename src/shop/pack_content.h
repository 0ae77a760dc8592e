#pragma once

#include "shop/purchase_records.h"

// What is in a pack of diamonds, keys and tickets, as the makers write it.
struct Pack_Content
{
	int diamonds = 0;
	int keys = 0;
	int choiceTickets = 0;
	int haircutTickets = 0;
	int outfitTickets = 0;

	// Leaves out everything with an amount of 0.
	std::vector<VO_Purchase_Item> GetItems() const;
	static void Fields(auto&& field, auto& content)
	{
		field("diamonds", content.diamonds);
		field("keys", content.keys);
		field("choiceTickets", content.choiceTickets);
		field("haircutTickets", content.haircutTickets);
		field("outfitTickets", content.outfitTickets);
	}
};
