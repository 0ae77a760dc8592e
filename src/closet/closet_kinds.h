#pragma once

#include "books/premium_content.h"
#include "reports/reading.h"
#include "story/scene/looks.h"

// How the four kinds of things to wear differ: where the game stores what the character wears and what the player owns,
// what the story and analytics call them, and a few texts.

using Closet_Items = std::vector<Look<Player_Asset>>;

struct Closet_Kind
{
	ContentType content;
	// Sent with the id of the thing that the player takes.
	Topic<std::string> selected;

	VO_Player_Overall_Data::Look worn;
	VO_Player_Overall_Data::Look previous;
	bool (Proxy_Premium_Content_Save_Data::*isBought)(std::string_view) const;
	void (Proxy_Premium_Content_Save_Data::*addBought)(const std::string&);

	ConsumeCurrencyObjectId purpose;
	VO_Analytics_Diamonds_Spent::Report spent;
	std::string_view analyticsType;
	// The story's variable for whether the character wears something premium. Not every kind has one.
	std::string_view premiumVariable;

	std::string_view question;
	// The texts for a premium thing without a description, and for a free one.
	std::string_view basic;
	std::string_view plain;

	// Ignores case. Returns the default look when there is none with this id.
	Look<Player_Asset> (*find)(std::string_view id, const Facade& facade);
	// What the closet offers when the story opens it. Empty when the book has no such set.
	Closet_Items (*findSet)(std::string_view setName, const Facade& facade);
	// What the player's own closet offers.
	Closet_Items (*findAll)(const Facade& facade);

	const std::string& WornId(const Facade& facade) const;
	Look<Player_Asset> Worn(const Facade& facade) const { return find(WornId(facade), facade); }
	// Bought in this book, or given to everybody.
	bool IsOwned(const Player_Asset& item, const Facade& facade) const;
	// In diamonds, before any discount. 0 for what the player owns.
	int PriceOf(const Player_Asset& item, const Facade& facade) const;
	// Things that the player doesn't own come first, the most expensive ones at the front.
	Closet_Items Sort(const Closet_Items& items, const Facade& facade) const;
};

extern const Closet_Kind closet_outfits;
extern const Closet_Kind closet_haircuts;
extern const Closet_Kind closet_decorates;
extern const Closet_Kind closet_bags;
inline constexpr const Closet_Kind* closet_kinds[] = {
	&closet_outfits, &closet_haircuts, &closet_decorates, &closet_bags};
