/*
 * Turns the five amounts of a pack into a list of purchase items in a fixed order, dropping
 * amounts below 1.
 */
#include "shop/pack_content.h"

std::vector<VO_Purchase_Item> Pack_Content::GetItems() const
{
	using Type = VO_Purchase_Item::Type;
	std::vector<VO_Purchase_Item> items{{Type::Diamonds, diamonds}, {Type::Keys, keys},
		{Type::xuanze_piaos, choiceTickets}, {Type::lifa_piaos, haircutTickets},
		{Type::quantaofuzhuang_piaos, outfitTickets}};
	std::erase_if(items, [](const VO_Purchase_Item& item) { return item.amount < 1; });
	return items;
}
