/*
 * Runs the screen at the end of a chapter: first the reward, then the way on. Show fills and opens
 * the reward window; its buttons lead to the fade-out, after which ShowNextChapter opens either
 * the preview of a fully read book or the window of the next chapter. The mediator keeps the book
 * and the unclaimed amounts between these steps, so Show has to come before any of them.
 * Window_End_Chapter_Closable does the fading, with one sequence at a time.
 */
#include "story/end_chapter_screen.h"

#include "assets/localization.h"
#include "lobby/book_preview.h"
#include "lobby/open_book.h"
#include "platform/data/text.h"
#include "story/unlock_chapter.h"
#include "wallet/wallet.h"

static const Component_Class<Window_End_Chapter_Closable> panel;
static const Window_Class<Screen_UI_End_Chapter, Mediator_UI_End_Chapter_Screen> registered;

namespace
{
constexpr double FadeTime = 0.4;
constexpr char reward_source[] = "end_chapter";

std::string WithNumber(std::string_view key, int chapterNumber, const Facade& facade)
{
	return ReplaceAll(ToLocalized(key, facade), "${chapter}", std::to_string(chapterNumber));
}
}

void Window_End_Chapter_Closable::Parts(View_Parts& parts)
{
	parts.Value("isRewardFade", isRewardFade);
	// The place in the layout is where the window comes to rest, so it has to be read before a
	// fade moves the node. A window resting at {0, 50} slides in from {0, -1150}.
	fadeInPosition = GetNode().AnchoredPosition();
	fadeOutPosition = fadeInPosition - Vec2{0, 1200};
	// Only the window that unfolds has these parts; in the other kind they stay unset, and Unfold
	// must not run.
	if (!isRewardFade)
		return;
	parts("words", words);
	parts("reward", reward);
	parts("buttonPanel", buttons);
}

void Window_End_Chapter_Closable::Begin()
{
	// A fade that is still running would pull at the same node as the new one.
	running.Kill();
	GetNode().SetInteractable(false);
	GetNode().SetActive(true);
	// An earlier FadeOut has left the alpha at 0.
	GetNode().SetAlpha(1);
	running = Sequence(GetNode());
	running.Unscaled();
}

void Window_End_Chapter_Closable::FadeInWithoutAnimation()
{
	// Starts the usual fade and jumps to its end, so both ways leave the window in the same state.
	FadeIn();
	running.Complete(true);
}

void Window_End_Chapter_Closable::FadeIn(std::function<void()> onComplete)
{
	Begin();
	if (isRewardFade)
		Unfold();
	else
	{
		GetNode().SetAnchoredPosition(fadeOutPosition);
		running.Append(MoveTo(GetNode(), fadeInPosition, FadeTime).SetEase(Ease::in_out_sine));
	}
	// Begin has switched the input off; it returns only when the window is in place.
	running.OnComplete([this, onComplete] {
		GetNode().SetInteractable(true);
		if (onComplete)
			onComplete();
	});
}

void Window_End_Chapter_Closable::Unfold()
{
	// The parts start out invisible and appear one after another, not together: three steps of 0.4
	// make 1.2 seconds.
	words.SetScale({0, 0});
	reward.SetScale({0, 0});
	buttons.SetAlpha(0);
	running.Append(ScaleTo(words, 1, FadeTime))
		.Append(ScaleTo(reward, 1, FadeTime))
		.Append(FadeTo(buttons, 1, FadeTime));
}

void Window_End_Chapter_Closable::FadeOut(bool isInstant, std::function<void()> onComplete)
{
	Begin();
	running.Append(FadeTo(GetNode(), 0, FadeTime)).OnComplete([this, onComplete] {
		GetNode().SetActive(false);
		if (onComplete)
			onComplete();
	});
	// Has to come after OnComplete is attached, so that an instant fade hides the window and calls
	// back too.
	if (isInstant)
		running.Complete();
}

void Screen_UI_End_Chapter::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("background", background);
	parts("bookCover", bookCover);
	parts("cover", cover);
	parts("animatedOverlay", animatedOverlay);
	parts("starsParticle", starsParticle);
	parts("diamondsParent", diamonds);
	parts("rewardWindow", rewardWindow);
	parts("rewardTitle", rewardTitle);
	parts("rewardDescription", rewardDescription);
	parts("rewardText", rewardText);
	parts("TokenrewardText", TokenrewardText);
	parts("chapterWindow", chapterWindow);
	parts("chapterTitle", chapterTitle);
	parts("chapterDescription", chapterDescription);
	parts.Call("Close", [this] { _mediator->Close({}); });
	parts.Call("ClaimReward", [this] { _mediator->ClaimReward(); });
	parts.Call("OnThanksClick", [this] { _mediator->OnCloseClick(); });
	parts.Call("PlayNextChapter", [this] { _mediator->PlayNextChapter(); });
}

std::shared_ptr<Mediator> Screen_UI_End_Chapter::GetMediator(Facade& facade)
{
	// Kept for the buttons. Their handlers read _mediator at the press, so Parts may run before it
	// is set.
	return _mediator = std::make_shared<Mediator_UI_End_Chapter_Screen>(*this, facade);
}

Mediator_UI_End_Chapter_Screen::Mediator_UI_End_Chapter_Screen(Screen_UI_End_Chapter& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	// A book preview takes the place of this screen, which then closes itself. This is also how it
	// goes away after ShowNextChapter has asked for a preview.
	Hear(OnFullScreenUIWindowShown, [this](Mediator_UI_Window* const& shown) {
		const bool isPreview = shown->mediatorName == Mediator_Play_Book_Preview_Window::Name ||
							   shown->mediatorName == Mediator_UI_Exclusive_Book_Preview_Window::Name;
		if (isPreview && window->GetNode().IsActive())
			Close({});
	});
}

void Mediator_UI_End_Chapter_Screen::Show(const Chapter& chapter, int diamonds, int token)
{
	_book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(chapter->GetFullId());
	_reward = diamonds;
	_tokenreward = token;
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);

	window->rewardText.SetText(std::to_string(diamonds));
	window->TokenrewardText.SetText(std::to_string(token));
	window->diamonds->amount.SetText(std::to_string(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds()));
	ApplyBook(*chapter);
	// The next chapter and the close button stay hidden until the reward window has gone;
	// ShowNextChapter brings them back.
	window->chapterWindow->GetNode().SetActive(false);
	window->closeButton.SetActive(false);
	window->diamonds->GetNode().SetActive(true);
	window->GetNode().SetActive(true);
	window->GetNode().MoveToFront();
	window->background.SetAlpha(0);
	FadeTo(window->background, 1, 0.3).Unscaled();
	window->rewardWindow->FadeIn();
	Flash();
}

void Mediator_UI_End_Chapter_Screen::ApplyBook(const Manifest_Chapter& chapter) const
{
	const bool isFullyRead = Proxy_Loaded_Lobby_Books::IsFullyRead(*_book);
	// The two differ for a book that is fully read but not fully released: it gets the title of
	// the end, yet the ordinary chapter description and no book cover.
	const bool isOver = isFullyRead && _book->bookManifest.isFullyReleased;
	window->rewardTitle.SetText(isFullyRead ? ToLocalized("#story_the_end", facade)
											: WithNumber("#chapter_completed_format", chapter.chapterNumber, facade));
	window->rewardDescription.SetText(
		ToLocalized(isOver ? "#book_end_reward_description" : "#chapter_end_reward_description", facade));
	const Picture cover = _book->covers ? _book->covers->loading : Picture();
	window->bookCover.SetActive(isOver && cover);
	window->cover.SetPicture(cover);
}

void Mediator_UI_End_Chapter_Screen::Flash() const
{
	const Image& light = window->animatedOverlay;
	KillTweens(light);
	light.SetActive(true);
	light.SetAlpha(0);
	// The light rises to 0.6 in one second, falls back in the next and is then switched off. The
	// callback holds its own copy of the image, as it runs long after Flash has returned.
	FadeTo(Node(light), 0.6f, 1).SetEase(Ease::in_out_sine).Loops(2, true).Unscaled().OnComplete([light] {
		light.SetActive(false);
	});
}

void Mediator_UI_End_Chapter_Screen::ClaimReward()
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// The amounts are emptied as they are paid: a second press during the fade-out adds 0 instead
	// of the reward again.
	wallet.AddDiamonds(std::exchange(_reward, 0), reward_source, AddCurrencyObjectId::EndChapter);
	wallet.AddToken(std::exchange(_tokenreward, 0), reward_source, AddCurrencyObjectId::EndChapter);
	OnCloseClick();
}

void Mediator_UI_End_Chapter_Screen::OnCloseClick()
{
	window->diamonds->GetNode().SetActive(false);
	// The next step waits for the end of the fade, so the two windows don't overlap.
	window->rewardWindow->FadeOut(false, [this] { ShowNextChapter(); });
}

void Mediator_UI_End_Chapter_Screen::ShowNextChapter()
{
	if (Proxy_Loaded_Lobby_Books::IsFullyRead(*_book))
		return SendNotification(Command_Open_Book_Preview::OpenBookPreview, _book);
	// The number comes from the book's progress, not from the chapter passed to Show: that one is
	// already finished.
	window->chapterTitle.SetText(WithNumber("#chapter_number_format", _book->chapterProgress.chapterNumber, facade));
	window->chapterDescription.SetText(_book->localizedChapterInfo ? _book->localizedChapterInfo->description : "");
	window->closeButton.SetActive(true);
	window->chapterWindow->FadeIn();
}

void Mediator_UI_End_Chapter_Screen::PlayNextChapter() const
{
	SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
		Unlock_Chapter_Config{.chapterManifest = _book->chapterManifest});
}

// When no other window is open, the story is over.
void Mediator_UI_End_Chapter_Screen::Close(std::function<void()> onComplete)
{
	// Comes before the check, so the screen leaves the stack even when its window is gone.
	LeaveStack();
	if (!window)
		return;
	// The alpha goes back to 1 once the node is hidden, because Show resets only the background's;
	// the next showing would otherwise be invisible.
	FadeTo(window->GetNode(), 0, FadeTime).Unscaled().OnComplete([view = window->GetNode(), onComplete] {
		view.SetActive(false);
		view.SetAlpha(1);
		if (onComplete)
			onComplete();
	});
}
