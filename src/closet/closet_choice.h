#pragma once

#include "closet/closet_kinds.h"

// The player takes a thing in the closet: it is paid for if he doesn't own it yet, the story and the character get it,
// and a closet that the story opened closes.
class Command_On_Closet_Item_Chosen : public Command<std::string>
{
public:
	// What the player wears from now on. Tasks count it.
	static constexpr Topic<Look<Player_Asset>> OnOutfitSelected{"OnOutfitSelected"};
	static constexpr Topic<Look<Player_Asset>> OnOtherLookSelected{"OnOtherLookSelected"};
	// Carries the id of a body, which costs nothing.
	static constexpr Topic<std::string> AnalyticsPhenotypeSelected{"AnalyticsPhenotypeSelected"};
	Command_On_Closet_Item_Chosen(const Closet_Kind& kind, Facade& facade) : Command(kind.selected, facade), kind(kind)
	{}

	void Execute(const std::string& id) override;

	// The purpose that is reported for a payment for this content. Undefined for content that no closet offers.
	static ConsumeCurrencyObjectId GetDravoRecommendationsObjectId(ContentType content);

private:
	// Returns false when the price has risen since the player saw it, or when he can't pay: he is then offered
	// diamonds.
	bool Pay(const Player_Asset& item) const;
	void Report(const Look<Player_Asset>& item, bool isStoryCloset) const;
	void TellStory(const Player_Asset& item) const;

	const Closet_Kind& kind;
};
