/*
 * Listens to notifications from the story, the closet and the shop, turns them into deeds and lets
 * the models of tasks count them. Choices and looks carry an id, the other deeds an empty one. All
 * paths end in Tell, which gathers the news of the models, saves the profile and only then
 * notifies.
 */
#include "tasks/deeds.h"

#include "closet/closet_choice.h"
#include "closet/closet_window.h"
#include "core/find_all.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/purchase_flow.h"
#include "shop/rewarded_ads.h"
#include "story/chapter/book_completion.h"
#include "story/choices/choices.h"
#include "story/reader/playback.h"

namespace
{
// The first choices of a book only lead into it.
bool IsOpening(std::string_view choiceId)
{
	// An id that ends in CH01_02 already counts.
	return choiceId.ends_with("CH01_00") || choiceId.ends_with("CH01_01");
}
}

class Mediator_Deeds : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Deeds";
	explicit Mediator_Deeds(Facade& facade) : Mediator(Name, facade)
	{
		Hear(Command_Select_Choice_And_Continue::OnChoiceChosen, [this](const InkChoiceVO& choice) {
			if (!IsOpening(choice.id))
				Tell(choice.isPremium() ? Deed::premium_choice : Deed::free_choice, choice.id);
		});
		Hear(Command_On_Closet_Item_Chosen::OnOutfitSelected, [this](const Look<Player_Asset>& outfit) {
			TellOfLook(outfit->isPremium() ? Deed::premium_outfit : Deed::outfit, outfit->id());
		});
		Hear(Command_On_Closet_Item_Chosen::OnOtherLookSelected,
			[this](const Look<Player_Asset>& look) { TellOfLook(Deed::look, look->id()); });
		Hear(Window_Look_Closet::PhenotypeSelected, [this](const std::string& id) { TellOfLook(Deed::look, id); });
		// These notifications bring no id, so the novice tasks count each one, even when the same
		// chapter ends twice.
		const auto hear = [this](std::string_view notification, Deed deed) {
			Hear({notification}, [this, deed] { Tell(deed, {}); });
		};
		hear(Command_Parse_Next_Cmd_And_Continue::StoryEnded, Deed::chapter);
		hear(Command_Check_Book_Completion_Progress::AnalyticsPlayedToCurrentEndOfBook, Deed::book);
		hear(Command_Purchase_Successful::DiamondsPurchased, Deed::bought_diamonds);
		hear(Command_Purchase_Successful::KeysPurchased, Deed::bought_keys);
		hear(Mediator_Video_Ads::OnWatchAd, Deed::advert_after_chapter);
		hear(Mediator_Video_Ads::OnActivityWatchAd, Deed::advert_in_shop);
	}

private:
	// The id goes on in lower case, so that Red_Dress and red_dress are one look to a model that
	// counts each id once.
	void TellOfLook(Deed deed, const std::string& id) const
	{
		// Taking something off doesn't count.
		if (!EqualsIgnoreCase(id, "default"))
			Tell(deed, Culture().ToLower(id));
	}
	void Tell(Deed deed, const std::string& id) const
	{
		std::vector<Task_News> news;
		for (Deed_Counter* counter : FindAll<Deed_Counter>(facade, {"Proxy_NoviceTask", "Proxy_DailyTask"}))
			std::ranges::move(counter->Count(deed, id), std::back_inserter(news));
		if (news.empty())
			return;
		// Saved before the news goes out, so a listener reacts to progress that is already stored.
		// A deed that moved no task has returned above, without a save.
		Get<Proxy_Player_Playthrough_Progress>(facade).Save();
		for (const auto& [topic, task] : news)
			SendNotification(topic, task);
	}
};

static const Made_At_Start<Mediator_Deeds> deeds;
