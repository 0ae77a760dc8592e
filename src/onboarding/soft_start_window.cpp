/*
 * Runs the onboarding: asks the proxy for the current step, has the window show it, and waits for
 * the callback that says it is done. Steps that the player finishes in the window go round from
 * ShowStep through a callback to ShowNextStep. LoadBook and ShowLobby leave this circle: the first
 * closes the window and waits for a chapter to load, the second completes the onboarding for good.
 * Progress lives in the proxy, so closing the window loses none, and Show picks up at the saved
 * step.
 */
#include "onboarding/soft_start_window.h"

#include "assets/localization.h"
#include "books/book_catalogue.h"
#include "core/app/splash_progress.h"
#include "core/lobby_source.h"
#include "core/logger.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/loading/lobby_reload.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "sound/game_sounds.h"
#include "ui/window/common_canvas.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Window_Class<Window_UI_Soft_Start, Mediator_UI_Soft_Start_Window> registered;
static const End_With_Lobby end({Mediator_UI_Soft_Start_Window::Name});

namespace
{
// What a reward step gives.
constexpr std::pair<Currency, int> reward[] = {{Currency::Diamonds, 100}, {Currency::Keys, 2}};
}

Mediator_UI_Soft_Start_Window::Mediator_UI_Soft_Start_Window(Window_UI_Soft_Start& window, Facade& facade)
	: Mediator_UI_Window(Name, facade), _window(&window), _proxy(Get<Proxy_Soft_Start>(facade))
{
	window.onStepCompleted = [this](const std::string& tag) { ShowNextStep(tag); };
	window.onRewardTaken = [this] { StartRoutine(*_window, TakeReward()); };
	window.scratchSurface->onDissolveStarted.push_back([this] { Report(SoftStartAnalyticsEvent::ScratchFinish); });
	window.scratchSurface->onDissolveEnded.push_back([this] { OnScratched(); });
	window.dressup->onShirtSelected = [this](const std::string& id) { _proxy.SelectShirt(id); };
	window.dressup->onPantsSelected = [this](const std::string& id) { _proxy.SelectPants(id); };
	window.dressup->onDressupCompleted = [this] { OnDressed(); };
	window.genreSelector->onBookSelected = [this](const std::string& genre, const std::string& bookId) {
		OnBookSelected(genre, bookId);
	};
	window.genreSelector->onSkipClicked = [this] { OnSkipped(); };

	// Only a message can be continued from outside; the other steps wait for something of their
	// own, such as a book or an answer.
	Hear(TryContinueSoftStartStory, [this] {
		if (_proxy.GetStep().type == SoftStartStepType::Message)
			ShowNextStep();
	});
	// The lobby behind the window is ready, and its music would play along.
	Hear(Mediator_AudioClip::PlayLobbyBGM, [this] {
		// ReturnToLobby sends this notification too, but only when the window is inactive, so the
		// lobby's music then plays on.
		if (_window->GetNode().IsActive())
			SendNotification(Mediator_AudioClip::StopLobbyBGM);
	});
}

void Mediator_UI_Soft_Start_Window::OnRemove()
{
	if (!_window)
		return;
	// The fade may be outside the window now, over the lobby.
	_window->fade.Destroy();
	_window->GetNode().Destroy();
}

void Mediator_UI_Soft_Start_Window::Report(SoftStartAnalyticsEvent event) const
{
	SendNotification(Proxy_Soft_Start::AnalyticsSoftStartProgress, event);
}

void Mediator_UI_Soft_Start_Window::Show()
{
	// IsAvailable depends on this mark on later launches; without it, whoever quits halfway
	// wouldn't get the onboarding again.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(Name);
	_window->GetNode().SetActive(true);
	_window->GetNode().MoveToFront();
	_window->FadeIn();
	// When the store answers late, the music of the lobby has begun already.
	SendNotification(Mediator_AudioClip::StopLobbyBGM);
	Window_UI_Soft_Start::PlayMusic(*Get<Mediator_Music_Player>(facade).player);
	ShowStep();
	if (_proxy.data.softStartStepId > 0)
		SendNotification(Proxy_Soft_Start::AnalyticsSoftStartBackToLobby);
	// Someone who returns after the Dressup step doesn't pass it again, so the mascot is dressed
	// from the saved choice.
	_window->dressup->mascot->SetShirt(_proxy.data.softStartOutfitShirt);
	_window->dressup->mascot->SetPants(_proxy.data.softStartOutfitPants);
}

void Mediator_UI_Soft_Start_Window::Close(std::function<void()> onComplete)
{
	// Only hidden, not destroyed, as the window may be shown again.
	_window->GetNode().SetActive(false);
	Get<Mediator_Music_Player>(facade).player->StopAndClear(true);
	if (onComplete)
		onComplete();
}

void Mediator_UI_Soft_Start_Window::ShowStep()
{
	const Step_Soft_Start_Config& step = _proxy.GetStep();
	switch (step.type)
	{
	case SoftStartStepType::Surface_Scratch:
		_window->StartScratch();
		return Report(SoftStartAnalyticsEvent::ScratchStart);
	case SoftStartStepType::Message:
		return _window->ShowMessage(ToLocalized(step.content));
	case SoftStartStepType::Dressup:
		_window->HideMessage();
		_window->dressup->StartDressup(Dressup_UI_Soft_Start::DefaultShirtIds, Dressup_UI_Soft_Start::DefaultPantsIds,
			_proxy.data.softStartOutfitShirt, _proxy.data.softStartOutfitPants);
		return Report(SoftStartAnalyticsEvent::DressUpStart);
	case SoftStartStepType::GenreSelection:
		return ShowBooks();
	case SoftStartStepType::Reward:
		for (const auto& [currency, amount] : reward)
			_window->rewards.at(currency)->rewardText.SetText(std::to_string(amount));
		_window->ShowRewardMessage();
		return Report(SoftStartAnalyticsEvent::RewardStart);
	case SoftStartStepType::LoadBook:
		return LoadBook();
	case SoftStartStepType::Choice:
		return ShowAnswers(step.content);
	case SoftStartStepType::ShowLobby:
		return ShowLobby();
	}
	Logger_Orvane::LogError(Format("Unknown step type {0}", int(step.type)));
}

void Mediator_UI_Soft_Start_Window::ShowNextStep(const std::string& tag)
{
	_proxy.CompleteStep(tag);
	// Asked before ShowStep, because past the last step there is none for GetStep to return.
	if (_proxy.IsCompleted())
		return FadeOut({});
	ShowStep();
}

void Mediator_UI_Soft_Start_Window::ShowBooks()
{
	_window->HideMessage();
	// A broadcast may name books that this lobby lacks.
	auto books = _proxy.GetBestConfigLanguage()->books;
	// This is a copy, so the kept configuration doesn't lose the books that are dropped here.
	std::erase_if(books, [this](const auto& book) {
		const auto* manifest = Get<Proxy_Books_List>(facade).GetManifestForBookOrNull(book.bookId);
		return !manifest || manifest->availableChapters == 0;
	});
	_window->genreSelector->ShowGenreSelection(books, _proxy.GetSelectedGenre());
	// The genre is "Other" only until the first choice, so the second selection isn't reported.
	if (_proxy.GetSelectedGenre() == Proxy_Soft_Start::GENRE_OTHER)
		Report(SoftStartAnalyticsEvent::GenreSelect);
}

void Mediator_UI_Soft_Start_Window::ShowAnswers(const std::string& content)
{
	std::vector<Window_UI_Soft_Start::Answer> answers;
	// IsValid has parsed the same text before the onboarding was offered, so errors aren't handled
	// here.
	for (const std::string& key : json::Parse(content).To<std::vector<std::string>>())
		answers.push_back({key, ToLocalized(key)});
	_window->ShowChoices(answers);
	// When the player comes back to the answers, the question is shown again.
	const auto& steps = _proxy.GetConfig().softStartSteps;
	const auto present = std::size_t(_proxy.data.softStartStepId);
	// After a restart at step 14 the bubble is empty, so the text of step 13 is written again, as
	// a question that can't be tapped away. Coming straight from 13, it is still there.
	if (present > 0 && steps[present - 1].type == SoftStartStepType::Message && !_window->IsSpeaking())
		_window->ShowMessage(ToLocalized(steps[present - 1].content), true);
}

void Mediator_UI_Soft_Start_Window::LoadBook()
{
	_window->HideMessage();
	// The step isn't completed here but in OnBookLoaded. If no chapter loads, the saved step is
	// still LoadBook, and TryActivate leads back to the books.
	FadeOut([this] {
		SendNotification(
			Command_Load_First_Chosen_Landing_Book::LoadFirstChosenLandingBook, _proxy.data.softStartSelectedBook);
	});
}

void Mediator_UI_Soft_Start_Window::ShowLobby()
{
	_window->HideMessage();
	FadeOut([this] { ReturnToLobby(); });
	// Saved at once rather than after the fade of 1.5 s, so that leaving the game meanwhile
	// doesn't bring the onboarding back.
	_proxy.SetCompleted();
}

void Mediator_UI_Soft_Start_Window::FadeOut(std::function<void()> then)
{
	_window->SetDialogueClickable(false);
	_window->FadeOut([this, then = std::move(then)] {
		Close({});
		// Called after closing, as it may open this window again: a book that can't be loaded leads back here.
		if (then)
			then();
	});
}

void Mediator_UI_Soft_Start_Window::ReturnToLobby()
{
	// Set before the notification, so that whoever hears it finds the new source.
	Get<Proxy_Lobby_Source>(facade).currentSource = Proxy_Lobby_Source::Source::SoftStart;
	SendNotification(Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted);
	// The window is closed now, so the fade is moved out of it, and uncovers the lobby.
	_window->fade.SetParent(Get<Mediator_Common_Canvas>(facade).uiRoot);
	_window->FadeIn([this] {
		_window->fade.SetParent(_window->GetNode());
		SendNotification(Mediator_AudioClip::PlayLobbyBGM);
	});
}

void Mediator_UI_Soft_Start_Window::OnScratched()
{
	_window->FinishScratch();
	Report(SoftStartAnalyticsEvent::MascotAppearance);
	// The mascot is seen silent for a moment, and only then does the step end. Whoever leaves
	// before that has to wipe again.
	CallLater(*_window, _window->firstDialogueDelay, [this] { ShowNextStep(); });
}

void Mediator_UI_Soft_Start_Window::OnDressed()
{
	ShowNextStep();
	Report(SoftStartAnalyticsEvent::DressUpFinish);
	SendNotification(Proxy_Soft_Start::AnalyticsSoftStartDressUp,
		_proxy.data.softStartOutfitShirt + " " + _proxy.data.softStartOutfitPants);
}

// The currencies come one after the other, as each animation is awaited. When GiveItems returns
// false, that currency has no animation, but the step still ends through FinishReward.
Task<> Mediator_UI_Soft_Start_Window::TakeReward()
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	for (const auto& [currency, amount] : reward)
	{
		// Read before the gift, so that the animation knows the old amount: with 50 diamonds it
		// gets 50, not 150.
		const int before = wallet.GetCurrencyAmount(currency);
		// Whoever leaves the game meanwhile comes back to this step.
		if (GiveItems({.id = "soft_start/" + EnumName(currency),
						  .source = "soft_start",
						  .reason = AddCurrencyObjectId::FirstLaunch},
				{ItemOf(currency, amount)}, facade))
			co_await ShowReward(currency, before, _window->rewards.at(currency), facade);
	}
	_window->FinishReward();
}

void Mediator_UI_Soft_Start_Window::OnBookSelected(const std::string& genre, const std::string& bookId)
{
	// Must be read before SetSelectedGenre, which replaces the "Other" that marks a first choice.
	const bool isFirst = _proxy.GetSelectedGenre() == Proxy_Soft_Start::GENRE_OTHER;
	const bool isOther = genre == Proxy_Soft_Start::GENRE_OTHER;
	// The second time, the other stories keep the place of the one that the player has read.
	_proxy.SetSelectedGenre(isFirst ? genre : _proxy.GetSelectedGenre(), bookId);
	// There are three ways on. The first choice goes from 9 to the LoadBook at 10. A book chosen
	// the second time jumps from 16 to the message at 18, and then to the LoadBook at 19. "Other"
	// goes from 16 to 17 and the lobby.
	ShowNextStep(isFirst || isOther ? "" : Config_Soft_Start::otherStoriesConditionaltag);
	if (isFirst)
		SendNotification(Proxy_Soft_Start::AnalyticsSoftStartGenre, genre);
	else
		SendNotification(Proxy_Soft_Start::AnalyticsSoftStartGenre2, isOther);
	SendNotification(Proxy_Soft_Start::AnalyticsSoftStartBookChosen, bookId);
}

void Mediator_UI_Soft_Start_Window::OnSkipped()
{
	// Skipping completes the whole onboarding, not just the selection, so the remaining steps
	// never come.
	ShowLobby();
	SendNotification(Proxy_Soft_Start::AnalyticsSoftStartBookChosen, "other");
}
