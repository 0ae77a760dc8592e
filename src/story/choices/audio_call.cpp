/*
 * Lets a character call the player: the call rings, is paid for, and then plays as a recording
 * with a timeline. The command checks that a recording exists and hands the price to the mediator,
 * which shows the ringing window and, once the call is accepted and paid, switches it to the play
 * state. From then on the controls steer the audio source through events, and the source reports
 * its time and its end back. IsPlayState separates the two phases, and closing the window lets the
 * story go on.
 */
#include "story/choices/audio_call.h"

#include "books/premium_content.h"
#include "core/made_at_start.h"
#include "reports/reading.h"
#include "shop/price_converter.h"
#include "shop/shop_places.h"
#include "sound/game_sounds.h"
#include "story/scene/story_scene.h"
#include "wallet/wallet.h"

static const Component_Class<Player_Audio_Call> playerClass;
static const Window_Class<Window_UI_Audio_Call, Mediator_UI_Audio_Call_Window> windowClass;
static const Made_At_Start<Command_Audio_Call> audioCall;

namespace
{
constexpr char ring_sound[] = "CallRing";
constexpr float skipped_seconds = 10;
constexpr double moving = 0.3;
constexpr float faint = 0.2f;

// Fractions of a second are cut off and hours aren't split: 125.9 gives "02:05" and 3600 gives
// "60:00".
std::string ClockText(float seconds)
{
	return Format("{0:D2}:{1:D2}", int(seconds) / 60, int(seconds) % 60);
}
}

void Player_Audio_Call::Parts(View_Parts& parts)
{
	parts("timeLine", timeLine);
	parts("progressLine", progressLine);
	parts("currentTimeText", currentTimeText);
	parts("totalTimeText", totalTimeText);
	parts("playIcon", playIcon);
	parts("pauseIcon", pauseIcon);
	parts("repeatIcon", repeatIcon);
	parts("tenSecondsBackButton", tenSecondsBackButton);
	parts("tenSecondsForwardButton", tenSecondsForwardButton);
	parts.Call("OnMainButton", [this] { OnMainButton(); });
	parts.Call("OnBack", [this] { Skip(-skipped_seconds); });
	parts.Call("OnForward", [this] { Skip(skipped_seconds); });
}

// Fires no playEvent, as the caller has already started the clip. The total must be set before
// SetCurrentTime, which clamps to it.
void Player_Audio_Call::Begin(float totalSeconds)
{
	totalTime = totalSeconds;
	totalTimeText.SetText(ClockText(totalTime));
	dragIsInProgress = false;
	SetState(State::Play);
	SetCurrentTime(0);
}

// Changes only what is shown. Whoever calls it has to tell the audio source separately, through
// the events.
void Player_Audio_Call::SetState(State to)
{
	state = to;
	playIcon.SetActive(state == State::Pause);
	pauseIcon.SetActive(state == State::Play);
	repeatIcon.SetActive(state == State::Completed);
	tenSecondsForwardButton.SetAlpha(state == State::Completed ? faint : 1);
}

void Player_Audio_Call::OnMainButton()
{
	if (state == State::Play)
	{
		pauseEvent();
		return SetState(State::Pause);
	}
	(state == State::Completed ? repeatEvent : playEvent)();
	// Set after the event, so that Play stands even if the source reports a change of completion
	// while it handles repeatEvent.
	SetState(State::Play);
}

// Only shows the time and raises no event, because the audio source itself reports its time
// through here. Moves made by the player go through SetProgress, which also tells the source.
void Player_Audio_Call::SetCurrentTime(float seconds)
{
	currentTime = std::clamp(seconds, 0.f, totalTime);
	ShowTime();
}

void Player_Audio_Call::ShowTime() const
{
	currentTimeText.SetText(ClockText(currentTime));
	progressLine.SetValue(totalTime > 0 ? currentTime / totalTime : 0);
	tenSecondsBackButton.SetAlpha(currentTime > 0 ? 1 : faint);
}

void Player_Audio_Call::SetProgress(float to)
{
	SetCurrentTime(to * totalTime);
	changeProgressEvent(to);
}

// Works in fractions of the whole. In a recording of 60 seconds, going back 10 from second 4 gives
// -0.1 and so 0; going forward 10 from second 55 gives 65 / 60 and so 1.
void Player_Audio_Call::Skip(float seconds)
{
	if (totalTime > 0)
		SetProgress(std::clamp((currentTime + seconds) / totalTime, 0.f, 1.f));
}

void Player_Audio_Call::SetIsCompleted(bool completed)
{
	// A repeated report must change nothing: without this check, "not completed" during normal
	// playing would switch the controls to Pause.
	if (completed == (state == State::Completed))
		return;
	if (completed)
		SetCurrentTime(totalTime);
	// Leaving the end means that the player has moved back. If that happens in a drag that began
	// while the call was playing, the state returns to Play and Released resumes the sound;
	// otherwise it waits in Pause.
	SetState(completed ? State::Completed : dragIsInProgress && playOnDragEnd ? State::Play : State::Pause);
}

// Pauses the sound for the length of the drag but leaves the state at Play, so the icons don't
// flicker. The press already counts as the first drag step, so a simple tap on the timeline jumps
// there.
void Player_Audio_Call::Pressed(const Touch& touch)
{
	if (!timeLine.ContainsWorldPoint(touch.canvasPosition))
		return;
	dragIsInProgress = true;
	playOnDragEnd = state == State::Play;
	if (playOnDragEnd)
		pauseEvent();
	Dragged(touch);
}

bool Player_Audio_Call::DragBegan(const Touch&)
{
	return dragIsInProgress;
}

void Player_Audio_Call::Dragged(const Touch& touch)
{
	const std::array<Vec2, 4> corners = timeLine.WorldCorners();
	const float width = corners[3].x - corners[0].x;
	// With a line from x 100 to x 500, a touch at 200 gives 0.25, and one at 600 is clamped to 1.
	// A line without width is skipped, as it would divide by zero.
	if (dragIsInProgress && width > 0)
		SetProgress(std::clamp((touch.canvasPosition.x - corners[0].x) / width, 0.f, 1.f));
}

void Player_Audio_Call::Released(const Touch&)
{
	// The flag is cleared whatever follows, so a release that didn't start on the timeline does
	// nothing. A drag that ends at the very end stays completed.
	if (std::exchange(dragIsInProgress, false) && playOnDragEnd && state != State::Completed)
		playEvent();
}

void Window_UI_Audio_Call::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("player", player);
	parts("diamonds", diamonds);
	parts("characterImage", characterImage);
	parts("characterNameText", characterNameText);
	parts("ringing", ringing);
	parts("rejectButton", rejectButton);
	parts("rejectButtonCallStatePosition", rejectButtonCallStatePosition);
	parts("rejectButtonPlayStatePosition", rejectButtonPlayStatePosition);
	parts("acceptButton", acceptButton);
	parts("acceptButtonPriceContainer", acceptButtonPriceContainer);
	parts("currency", currency);
	parts("price", priceText);
	parts.Call("OnAcceptPressed", [this] { mediator->OnAcceptPressed(); });
	parts.Call("OnShopPressed", [] { OpenShop(Facade::GetInstance(), "shop"); });
}

// The window is used for one call after another, so this undoes all that SetPlayState did. Running
// tweens are killed before the values are set, or they would carry the old movement on.
void Window_UI_Audio_Call::SetCallState(const Picture& person, std::string_view name)
{
	IsPlayState = false;
	characterImage.Show(person);
	characterNameText.SetText(name);
	KillTweens(diamonds->GetNode());
	diamonds->GetNode().SetAlpha(1);
	diamonds->GetNode().SetBlocksTouches(true);
	priceText.SetActive(true);
	ringing.SetActive(true);
	player->GetNode().SetActive(false);
	acceptButton.SetActive(true);
	KillTweens(rejectButton);
	rejectButton.SetAnchoredPosition(rejectButtonCallStatePosition.AnchoredPosition());
}

// A free call shows neither price nor diamonds. A call paid by ticket shows the number 1 with the
// picture of its discount, whatever its price in diamonds.
void Window_UI_Audio_Call::ShowPrice(const Story_Price& cost) const
{
	const bool isByTicket = cost.IsByTicket();
	diamonds->GetNode().SetActive(cost.price != 0);
	acceptButtonPriceContainer.SetActive(cost.price != 0 || isByTicket);
	currency.SetPicture(PictureOf(isByTicket ? cost.discount : std::nullopt));
	priceText.SetText(std::to_string(isByTicket ? 1 : cost.price));
}

void Window_UI_Audio_Call::SetPlayState()
{
	IsPlayState = true;
	DiamondsAnimation(false);
	ringing.SetActive(false);
	const Node& controls = player->GetNode();
	controls.SetActive(true);
	controls.SetAlpha(0);
	FadeTo(controls, 1, moving);
	acceptButton.SetActive(false);
	MoveXTo(rejectButton, rejectButtonPlayStatePosition.AnchoredPosition().x, moving);
}

// Touches are switched at once, not when the fade ends, so a balance that is fading out no longer
// takes them.
void Window_UI_Audio_Call::DiamondsAnimation(bool show) const
{
	KillTweens(diamonds->GetNode());
	diamonds->GetNode().SetBlocksTouches(show);
	FadeTo(diamonds->GetNode(), show ? 1 : 0, moving);
}

Mediator_UI_Audio_Call_Window::Mediator_UI_Audio_Call_Window(Window_UI_Audio_Call& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	// While the call rings, the balance fades out under another window and returns when this one
	// is on top again. During the recording it stays hidden.
	Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, [this] {
		if (window->GetNode().IsActive() && !window->IsPlayState)
			window->DiamondsAnimation(Get<Proxy_Current_Closable_Window_Stack>(this->facade).IsTopStackWindow(*this));
	});
	Hear(Proxy_Player_Monetary_Data::DiamondsQuantityChanged, [this] { RefreshDiamonds(); });
	ListenToPlayer();
}

void Mediator_UI_Audio_Call_Window::ListenToPlayer()
{
	const Ref<Player_Audio_Call> controls = window->player;
	const Ref<Player_Audio_Source> calls = Get<Mediator_Audio_Calls_Player>(facade).player;
	controls->playEvent = [calls] { calls->Resume(); };
	controls->pauseEvent = [calls] { calls->Pause(); };
	controls->repeatEvent = [calls] { calls->Repeat(); };
	controls->changeProgressEvent = [calls](float progress) { calls->SetCurrentClipProgress(progress); };
	// The source plays the ring too, so its reports count only in the play state; otherwise the
	// ring would move the timeline.
	calls->changeCurrentTimeEvent = [view = window](float seconds) {
		if (view && view->IsPlayState)
			view->player->SetCurrentTime(seconds);
	};
	calls->changeIsCompletedEvent = [view = window](bool completed) {
		if (view && view->IsPlayState)
			view->player->SetIsCompleted(completed);
	};
	calls->audioHasReachedTheEndEvent = [this, view = window] {
		if (view && view->IsPlayState)
			Report("Voiceline_played");
	};
}

void Mediator_UI_Audio_Call_Window::RefreshDiamonds() const
{
	window->RefreshCurrentDiamonds(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds());
}

Story_Price Mediator_UI_Audio_Call_Window::GetCost() const
{
	return fullPrice > 0 && !wasBought ? GetStoryPrice(ContentType::AudioCall, fullPrice, facade) : Story_Price();
}

void Mediator_UI_Audio_Call_Window::Renew()
{
	// The cost must stay as it was paid, because Report still sends it when the recording ends.
	if (window->IsPlayState)
		return;
	cost = GetCost();
	window->ShowPrice(cost);
}

void Mediator_UI_Audio_Call_Window::Show(const std::string& callName, const std::string& characterName, int price)
{
	bundleName = callName;
	fullPrice = price;
	const int chapter = Get<Proxy_Current_Chapter_Manifest>(facade).chapter->chapterNumber;
	wasBought =
		fullPrice > 0 && Get<Proxy_Premium_Content_Save_Data>(facade).IsAudioCallAlreadyBought(chapter, callName);
	window->SetCallState(Get<Mediator_UI_Story>(facade).uiStory->GetAudioCallCharacterSpritesWithName(characterName),
		Get<Proxy_Display_Names_Mapping>(facade).GetDisplayNameFor(characterName));
	// Must follow SetCallState, which clears IsPlayState: after an earlier call Renew would
	// otherwise return at once and leave the old price.
	Renew();
	RefreshDiamonds();

	Get<Mediator_Music_Player>(facade).player->FadeToTargetVolume(0, 1);
	const auto& calls = Get<Mediator_Audio_Calls_Player>(facade).player;
	calls->AddAudioClip(LoadClip(ring_sound));
	calls->ChangeClip(ring_sound, 0, 1, true);
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
	window->closableWindow->SlideIn({}, {0, 1});
	window->GetNode().MoveToFront();
}

void Mediator_UI_Audio_Call_Window::OnAcceptPressed()
{
	// The state is tested before Pay, so a second press during the recording can't charge again.
	if (window->IsPlayState || !Pay())
		return;
	if (!wasBought)
		Report("Voiceline_buy");
	const Clip recording = Get<Proxy_Loaded_Audio_Calls>(facade).GetAudioClipByBundleName(bundleName);
	const auto& calls = Get<Mediator_Audio_Calls_Player>(facade).player;
	calls->AddAudioClip(recording);
	calls->ChangeClip(recording.Name(), 0, 0, false);
	// The timeline is reset before SetPlayState opens the way for the source's reports.
	window->player->Begin(float(recording.Seconds()));
	window->SetPlayState();
}

bool Mediator_UI_Audio_Call_Window::Pay()
{
	// The price that was shown is kept in said while cost is worked out anew. If 15 was shown and
	// the call has since become free, SellInStory gets 15 next to a cost of 0.
	const int said = std::exchange(cost, GetCost()).price;
	const auto paid = SellInStory(cost, said, ConsumeCurrencyObjectId::AudioCall, true, {}, facade, [this] {
		// A call that was free because of a pass doesn't count as bought.
		if (cost.price > 0 || cost.IsByTicket())
			Get<Proxy_Premium_Content_Save_Data>(facade).AddBoughtAudioCall(
				Get<Proxy_Current_Chapter_Manifest>(facade).chapter->chapterNumber, bundleName);
	});
	if (paid && paid->amount > 0)
		SendNotification(
			VO_Analytics_Diamonds_Spent::OnAudioCall, VO_Analytics_Diamonds_Spent{"audio_call", bundleName, *paid});
	// An empty result keeps the call ringing. A free call yields a result too, but no report of
	// spent diamonds.
	return paid.has_value();
}

void Mediator_UI_Audio_Call_Window::Report(std::string eventName) const
{
	const auto& chapter = *Get<Proxy_Current_Chapter_Manifest>(facade).chapter;
	const std::string book = chapter.GetFullId();
	SendNotification(VO_Analytics_Voiceline::AnalyticsVoiceline,
		VO_Analytics_Voiceline{std::move(eventName), book, chapter.chapterNumber, cost.price,
			Format("{0}_ch{1}_{2}", book, chapter.chapterNumber, bundleName)});
}

void Mediator_UI_Audio_Call_Window::Close(std::function<void()> onComplete)
{
	if (!window->GetNode().IsActive())
		return onComplete ? onComplete() : void();
	LeaveStack();
	Get<Mediator_Audio_Calls_Player>(facade).player->StopAndClear(false);
	Get<Mediator_Music_Player>(facade).player->FadeToTargetVolume(1, 2);
	// The story goes on only after the window has slid out. A window that is already inactive
	// skips all this and just runs onComplete.
	window->closableWindow->SlideOut(
		[&facade = facade, onComplete] {
			// This window outlives its chapter, and another chapter may have begun.
			if (GetStoryBlockedReasonOrNull(facade) == VO_Audio_Call_Cmd_Data::CmdName)
				ContinueStory(facade);
			if (onComplete)
				onComplete();
		},
		{0, -1});
}

void Command_Audio_Call::Execute(const VO_Audio_Call_Cmd_Data& data)
{
	const auto* calls = Find<Proxy_Loaded_Audio_Calls>(facade);
	// Without a recording the story continues at once, or it would wait for a window that never
	// opens.
	if (!calls || !calls->GetAudioClipByBundleName(data.bundleName))
	{
		Logger_Orvane::Log("There is no recording of " + data.bundleName + " in the player's language");
		return Continue();
	}
	Get<Mediator_UI_Audio_Call_Window>(facade).Show(
		data.bundleName, data.characterName, Get<Proxy_Price_Converter>(facade).Convert(data.priceTier));
}
