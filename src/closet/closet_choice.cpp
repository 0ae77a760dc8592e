/*
 * Carries out the player's choice in the closet. The id of the chosen thing arrives as a
 * notification; Execute finds the thing, takes payment if it is premium and not owned, reports it,
 * sets story variables, dresses the character and asks for a save. What differs between outfits,
 * haircuts, decorations and bags comes from Closet_Kind, so the four derived commands differ by
 * their kind alone. A closet that the story opened is closed after the confirm effect, and the
 * story then continues. Bodies have a shorter command of their own.
 */
#include "closet/closet_choice.h"

#include "closet/closet_window.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "player/playthrough_profile.h"
#include "shop/piggy_bank.h"
#include "story/chapter/chapter_state.h"
#include "story/reader/playback.h"

namespace
{
void CloseAndContinue(Facade& facade)
{
	// The story continues from the callback of the closing window. The callback holds facade by
	// reference, so facade has to outlive the closing.
	Get<Mediator_Look_Closet_Window>(facade).lookCloset->SetActive(false, [&facade] { ContinueStory(facade); });
}
}

void Command_On_Closet_Item_Chosen::Execute(const std::string& id)
{
	const Look<Player_Asset> item = id.empty() ? nullptr : kind.find(id, facade);
	if (!item)
		return;
	const auto closet = Get<Mediator_Look_Closet_Window>(facade).lookCloset;
	// Read once and carried into the callback at the end, so that the whole choice is handled as
	// the same sort of closet even if the window's flag changes meanwhile.
	const bool isStoryCloset = closet->isProgramCloset;
	if (item->isPremium() && !kind.IsOwned(*item, facade))
	{
		// A failed payment returns before the choice is reported or the look is set, so the
		// character keeps what was worn before.
		if (!Pay(*item))
			return;
		if (kind.content == ContentType::Outfit)
			Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::PaidOutfit);
		if (kind.content == ContentType::Hairstyle)
			Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::PaidHaircut);
		// In a story closet a purchase is synchronized here. In a closet that the player opened,
		// the request further down covers free and owned things too, and is sent after the look is
		// set.
		if (isStoryCloset)
			SendNotification(
				Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	}
	Report(item, isStoryCloset);
	TellStory(*item);
	if (isStoryCloset)
	{
		// Prevents a second choice while the closet closes.
		closet->SetButtonsRaycastTarget(false);
		// A player who leaves the chapter now doesn't have to choose again.
		Get<Proxy_Current_Chapter_Custom_State>(facade).SetForceContinue(true);
	}
	Get<Proxy_Player_Overall_Data>(facade).SetLook(kind.worn, item->id());
	// The variables from TellStory and the new look have to be set before this, so that the save
	// requested next can contain them.
	Get<Proxy_Ink_Story>(facade).UpdateSavableState();
	SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
	if (!isStoryCloset)
		SendNotification(Config_Synchronization_Request::SynchronizeGameState,
			Config_Synchronization_Request::Important(
				Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId()));

	// Pay may have changed what the player owns.
	closet->CheckPaidButtons();
	closet->PlayConfirmEffect([&facade = facade, isStoryCloset] {
		if (isStoryCloset)
			CloseAndContinue(facade);
	});
}

ConsumeCurrencyObjectId Command_On_Closet_Item_Chosen::GetDravoRecommendationsObjectId(ContentType content)
{
	// The projection reads content through the pointers in closet_kinds, so the search yields a
	// pointer to a pointer.
	const auto kind = std::ranges::find(closet_kinds, content, &Closet_Kind::content);
	return kind == std::end(closet_kinds) ? ConsumeCurrencyObjectId::Undefined : (*kind)->purpose;
}

bool Command_On_Closet_Item_Chosen::Pay(const Player_Asset& item) const
{
	// The price is worked out again and passed together with the price that the window told the
	// player, so that a difference between the two can be noticed. The lambda records the id as
	// bought, through the function that the kind names in addBought.
	const auto paid = SellInStory(GetStoryPrice(kind.content, kind.PriceOf(item, facade), facade),
		Get<Mediator_Look_Closet_Window>(facade).lookCloset->GetSaidPrice(), kind.purpose, false, {}, facade,
		[&] { (Get<Proxy_Premium_Content_Save_Data>(facade).*kind.addBought)(item.id()); });
	// No value means that nothing was sold, and Pay returns false. An amount of 0 is a successful
	// sale without diamonds, so it returns true but skips the two reports of spending.
	if (!paid || paid->amount == 0)
		return paid.has_value();
	SendNotification(kind.spent, VO_Analytics_Diamonds_Spent{std::string(kind.analyticsType), item.id(), *paid});
	SendNotification(AnalyticsResourceSpentOnPremiumVO::AnalyticsResourceSpentOnPremiumItem,
		AnalyticsResourceSpentOnPremiumVO{item.priceTier, item.id(), std::string(kind.analyticsType),
			Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId()});
	return true;
}

void Command_On_Closet_Item_Chosen::Report(const Look<Player_Asset>& item, bool isStoryCloset) const
{
	using Choice = VO_Analytics_Choice_Chosen;
	const bool isOutfit = kind.content == ContentType::Outfit;
	// Decorations and bags send no Choice. They are announced by OnOtherLookSelected below.
	if (isOutfit || kind.content == ContentType::Hairstyle)
		SendNotification(Choice::ChoiceChosen,
			Choice{isOutfit ? Choice::Type::Outlook : Choice::Type::Hair,
				isStoryCloset ? Choice::Source::Program : Choice::Source::Closet, item->priceTier, item->id()});
	if (isOutfit && isStoryCloset)
		Get<Proxy_Player_Playthrough_Progress>(facade).SetChosenProgramOutfit();
	SendNotification(isOutfit ? OnOutfitSelected : OnOtherLookSelected, item);
}

void Command_On_Closet_Item_Chosen::TellStory(const Player_Asset& item) const
{
	auto& story = Get<Proxy_Ink_Story>(facade);
	if (!kind.premiumVariable.empty())
		story.SetVariable(kind.premiumVariable, item.isPremium() ? "True" : "False");
	if (kind.content != ContentType::Outfit)
		return;
	auto& outfits = Get<Proxy_Current_Chapter_Outfits_Manifest>(facade);
	// The exchange empties the name while reading it, so one closet command writes one choice. If
	// the name is "look", the first outfit chosen stores its id in "look", and the next one finds
	// no name and stores nothing.
	if (const std::string variable = std::exchange(outfits.saveNextChosenOutfitToInkVariable, {}); !variable.empty())
		story.SetVariable(variable, item.id());
}

// The base class keeps a reference to its kind, so the kind has to outlive the command. The kinds
// used here are global objects.
struct Command_On_Outfit_Chosen : Command_On_Closet_Item_Chosen
{
	explicit Command_On_Outfit_Chosen(Facade& facade) : Command_On_Closet_Item_Chosen(closet_outfits, facade) {}
};
struct Command_On_Haircut_Chosen : Command_On_Closet_Item_Chosen
{
	explicit Command_On_Haircut_Chosen(Facade& facade) : Command_On_Closet_Item_Chosen(closet_haircuts, facade) {}
};
struct Command_On_Decorate_Chosen : Command_On_Closet_Item_Chosen
{
	explicit Command_On_Decorate_Chosen(Facade& facade) : Command_On_Closet_Item_Chosen(closet_decorates, facade) {}
};
struct Command_On_Bag_Chosen : Command_On_Closet_Item_Chosen
{
	explicit Command_On_Bag_Chosen(Facade& facade) : Command_On_Closet_Item_Chosen(closet_bags, facade) {}
};
static const Made_At_Start<Command_On_Outfit_Chosen> outfitChosen;
static const Made_At_Start<Command_On_Haircut_Chosen> haircutChosen;
static const Made_At_Start<Command_On_Decorate_Chosen> decorateChosen;
static const Made_At_Start<Command_On_Bag_Chosen> bagChosen;

// A body costs nothing.
class Command_On_Phenotype_Chosen : public Command<std::string>
{
public:
	explicit Command_On_Phenotype_Chosen(Facade& facade) : Command(Window_Look_Closet::PhenotypeSelected, facade) {}
	void Execute(const std::string& id) override
	{
		SendNotification(Command_On_Closet_Item_Chosen::AnalyticsPhenotypeSelected, id);
		CloseAndContinue(facade);
		Get<Proxy_Player_Overall_Data>(facade).SetPhenotype(id);
	}
};
static const Made_At_Start<Command_On_Phenotype_Chosen> phenotypeChosen;
