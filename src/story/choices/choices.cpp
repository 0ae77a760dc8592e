/*
 * Shows the answers at a choice and carries out the one that is picked. Displaying saves the
 * chapter first, then hands the answers to the item window or, failing that, to the story's own
 * panel. Selecting checks the answer and takes payment before anything in the story moves, so a
 * refusal only makes the answers clickable again. After that it records the choice, advances the
 * story, saves, hides the answers and continues.
 */
#include "story/choices/choices.h"

#include "books/premium_content.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "reports/reading.h"
#include "shop/piggy_bank.h"
#include "story/chapter/chapter_state.h"
#include "story/choices/choice_timer.h"
#include "story/choices/choose_item.h"
#include "story/scene/story_scene.h"
#include "wallet/wallet.h"

static const Made_At_Start<Command_Display_Choices> displayChoices;
static const Made_At_Start<Command_Select_Choice_And_Continue> selectChoice;

namespace
{
// Returns null unless the answers are items, which this window shows.
Mediator_Choose_Item_Window* FindItemWindow(const Facade& facade)
{
	auto* window = Find<Mediator_Choose_Item_Window>(facade);
	return window && window->isCurrentlyActive() ? window : nullptr;
}

// Whether the player could have taken a premium answer that he doesn't own yet.
bool HasResisted(const InkChoiceVO& choice, const Facade& facade)
{
	const auto* shown =
		dynamic_cast<const VO_Choices_Cmd_Data*>(Get<Proxy_Ink_Story_State>(facade).state().currentStateData.get());
	// Data of another type gives null from the cast, and so false.
	return shown && std::ranges::any_of(shown->choices, [&](const InkChoiceVO& other) {
		return other.choiceIndex != choice.choiceIndex && other.isPremium() && !other.alreadyBought;
	});
}
}

void Command_Display_Choices::Execute(const VO_Choices_Cmd_Data& data)
{
	Get<Proxy_Ink_Story>(facade).UpdateSavableState();
	// Stored before the save below, so that the saved chapter holds the time limit together with
	// its answers.
	if (const auto* timer = Find<Mediator_Choice_Timer>(facade); timer && timer->IsTimerPrepared())
		Get<Proxy_Current_Chapter_Custom_State>(facade).SetChoiceTimer(
			timer->GetTimerDuration(), timer->GetDefaultChoiceIndex());
	SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
	if (auto* items = FindItemWindow(facade); !items || !items->ShowChoices(data.choices))
		Get<Mediator_UI_Story>(facade).SetPendingChoices(data.choices);
	SendNotification(AnalyticsStoryChoiceDisplay, data.choices);
}

void Command_Select_Choice_And_Continue::Execute(const InkChoiceVO& choice)
{
	auto& story = Get<Proxy_Ink_Story>(facade);
	// The index must fit the answers the story offers now: with two of them, only 0 and 1 pass.
	if (choice.choiceIndex < 0 || std::size_t(choice.choiceIndex) >= story.story.CurrentChoices().size())
	{
		const auto& shown = Get<Proxy_Ink_Story_State>(facade).state().currentStateData;
		Logger_Orvane::LogError(
			"Something went wrong selecting a choice. State data: " + (shown ? shown->ToString() : ""));
		return AllowAnother();
	}
	// Judged by the full cost, not the discounted price: an answer that costs 20 but is discounted
	// to 0 still goes through Pay.
	const bool isFree = choice.cost <= 0 || choice.alreadyBought;
	if (!isFree && !Pay(choice))
		return AllowAnother();
	// A free answer earns something only if a premium one was passed over for it; a paid one earns
	// in either case.
	if (!isFree || HasResisted(choice, facade))
		Proxy_Piggy_Bank::Feed(
			facade, isFree ? Proxy_Piggy_Bank::RewardType::FreeChoice : Proxy_Piggy_Bank::RewardType::PaidChoice);
	// Pay records only what it sells; this also covers premium answers that needed no payment.
	if (choice.isPremium())
		Get<Proxy_Premium_Content_Save_Data>(facade).AddBoughtPremiumChoice(choice.id);

	SendNotification(VO_Analytics_Choice_Chosen::ChoiceChosen,
		VO_Analytics_Choice_Chosen{VO_Analytics_Choice_Chosen::Type::Dialogue,
			VO_Analytics_Choice_Chosen::Source::Interactive, choice.priceTier, choice.id});
	// Goes out before Choose moves the story on.
	SendNotification(OnChoiceChosen, choice);
	story.story.Choose(choice.choiceIndex);
	if (auto* last = Find<Proxy_Last_Choice_Clicked_Index>(facade))
		last->choiceIndex = choice.choiceIndex;
	// Taken again after Choose, and the timer reset before the save, so that the saved chapter
	// stands behind this choice and not in front of it.
	story.UpdateSavableState();
	if (auto* timer = Find<Mediator_Choice_Timer>(facade))
		timer->InterruptTimer();
	auto& state = Get<Proxy_Current_Chapter_Custom_State>(facade);
	state.ResetChoiceTimer();
	state.SetForceContinue(true);
	SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);

	// Here the story goes on from the callback given to Hide, whereas with the panel it goes on at
	// once. The callback captures the facade and not the command, so it doesn't depend on the
	// command's lifetime.
	if (auto* items = FindItemWindow(facade))
		return items->Hide(choice.choiceIndex, [&facade = facade] { ContinueStory(facade); });
	Get<Mediator_UI_Story>(facade).HideChoicesPanel(choice.choiceIndex);
	ContinueStory(facade);
}

bool Command_Select_Choice_And_Continue::Pay(const InkChoiceVO& choice) const
{
	// The price is worked out anew and passed along with the one carried by the choice, as the two
	// may differ if a discount has changed since.
	const auto paid = SellInStory(GetStoryPrice(ContentType::StoryChoice, choice.cost, facade), choice.discountedPrice,
		ConsumeCurrencyObjectId::Choice, true, "popup", facade,
		[&] { Get<Proxy_Premium_Content_Save_Data>(facade).AddBoughtPremiumChoice(choice.id); });
	if (!paid)
		return false;
	// A sale with an amount of 0 isn't reported as spending, but the game state is still
	// synchronized below.
	if (paid->amount > 0)
	{
		const std::string book = Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId();
		SendNotification(
			VO_Analytics_Diamonds_Spent::OnChoice, VO_Analytics_Diamonds_Spent{"choice", choice.id, *paid});
		SendNotification(AnalyticsResourceSpentOnPremiumVO::AnalyticsResourceSpentOnPremiumItem,
			AnalyticsResourceSpentOnPremiumVO{choice.cost, choice.id, "choice", book});
	}
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	return true;
}

void Command_Select_Choice_And_Continue::AllowAnother() const
{
	// A tap blocks the panel before it sends the choice, so a refusal has to end here or the
	// answers would stay blocked.
	Get<Mediator_UI_Story>(facade).SetChoicesClickable(true);
}
