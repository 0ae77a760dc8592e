/*
 * Keeps one node per card id and brings the nodes in line with each new list: those whose card is
 * gone are destroyed first, missing ones are made, and those with an Offer_Card are filled again.
 * TurnTo relies on the section and index that Show has noted.
 */
#include "shop/shop_shelf.h"

#include "platform/scene/view.h"

#include <algorithm>

static const Component_Class<Shop_Shelf> registered;

void Shop_Shelf::Parts(View_Parts& parts)
{
	parts.Optional("carousel", carousel);
}

void Shop_Shelf::Show(const std::vector<Shop_Card>& cards, OfferWindow place)
{
	std::erase_if(placed, [&](const auto& entry) {
		const auto& [id, old] = entry;
		if (std::ranges::count(cards, id, &Shop_Card::id) > 0)
			return false;
		if (carousel)
			carousel->Remove(old.node);
		old.node.Destroy();
		return true;
	});
	for (int i = 0; i < int(cards.size()); ++i)
	{
		const Shop_Card& card = cards[std::size_t(i)];
		Placed& shown = placed[card.id];
		if (!shown.node)
			shown = {Place(card, i), card.section};
		// Kept cards need this too: when A leaves A, B, C, B goes from 1 to 0, and TurnTo passes
		// this number to the carousel.
		shown.index = i;
		if (const auto offer = shown.node.Get<Offer_Card>())
			offer->Show(card, place);
	}
	GetNode().SetActive(!cards.empty());
}

Node Shop_Shelf::Place(const Shop_Card& card, int index) const
{
	const Node node = Instantiate(LoadTemplate(card.view.empty() ? "Offer_Card" : card.view), GetNode());
	if (carousel)
	{
		carousel->Add(node, index);
		return node;
	}
	node.SetIndex(index);
	const Vec2 size = node.Size();
	const float width = GetNode().Size().x;
	// The height keeps the template's proportions: 400 by 200 on a shelf 600 wide becomes 600 by
	// 300.
	node.SetSizeDelta({width, size.y * width / size.x});
	return node;
}

void Shop_Shelf::Forget() const
{
	for (const auto& [id, card] : placed)
		if (const auto offer = card.node.Get<Offer_Card>())
			offer->Forget();
}

Node Shop_Shelf::TurnTo(ShopItemType section) const
{
	// The map is sorted by id, so of several cards with this section the one with the smallest id
	// is found, whatever their order on the shelf.
	const auto card = std::ranges::find(placed, section, [](const auto& entry) { return entry.second.section; });
	if (card == placed.end())
		return {};
	if (!carousel)
		return card->second.node;
	carousel->MoveToPanel(card->second.index, true);
	return GetNode();
}
