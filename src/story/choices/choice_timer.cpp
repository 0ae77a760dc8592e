/*
 * Counts down the time for an answer and picks one when it runs out. Command_Prepare_Timer stores
 * the duration and the default answer in the mediator, and StartTimer later runs them on the
 * panel, so PrepareTimer has to come first. The countdown ends in ChooseDefault, which sends the
 * same notification as a tap, or earlier in InterruptTimer. Of the two panels one plays a fixed
 * sequence, the other counts frame by frame and can stand still.
 */
#include "story/choices/choice_timer.h"

#include "core/app/app_lifecycle.h"
#include "core/made_at_start.h"
#include "platform/app/clock.h"
#include "story/scene/story_scene.h"

static const Component_Class<Panel_Choice_Timer> barClass;
static const Component_Class<Panel_Choice_TimerV2> lineClass;
static const Made_At_Start<Mediator_Choice_Timer> timer;
static const Made_At_Start<Command_Prepare_Timer> prepareTimer;

namespace
{
constexpr double appearing = 0.15;
constexpr float TimeToStartFadeAnimation = 4;
}

void Panel_Choice_Timer::Parts(View_Parts& parts)
{
	parts("progressImage", progressImage);
}

void Panel_Choice_Timer::Enabled()
{
	GetNode().SetAlpha(0);
	FadeTo(GetNode(), 1, appearing);
}

void Panel_Choice_Timer::PrepareAnimation()
{
	progressImage.SetFill(1);
	progressImage.SetColor(Blue);
}

void Panel_Choice_Timer::StartAnimation(float duration, std::function<void()> callback)
{
	running = Sequence(GetNode());
	// Of 8 seconds, the bar is green after 4, yellow after 6 and red after 8; inserted at 0, the
	// fill drains alongside for all 8.
	running.Append(ColorTo(progressImage, Green, duration / 2).SetEase(Ease::linear))
		.Append(ColorTo(progressImage, Yellow, duration / 4).SetEase(Ease::linear))
		.Append(ColorTo(progressImage, Red, duration / 4).SetEase(Ease::linear))
		.Insert(0, FillTo(progressImage, 0, duration).SetEase(Ease::linear));
	running.OnComplete([this, callback] {
		callback();
		Hide();
	});
}

void Panel_Choice_Timer::InterruptAnimation()
{
	running.Kill();
	Hide();
}

void Panel_Choice_TimerV2::Parts(View_Parts& parts)
{
	parts("fillImage", fillImage);
	parts("timerText", timerText);
}

void Panel_Choice_TimerV2::PrepareAnimation()
{
	fillImage.SetFill(1);
	timerText.SetAlpha(1);
}

void Panel_Choice_TimerV2::Show()
{
	Timer_Base_Choice::Show();
	KillTweens(GetNode());
	GetNode().SetAlpha(0);
	FadeTo(GetNode(), 1, appearing);
}

void Panel_Choice_TimerV2::StartAnimation(float duration, std::function<void()> callback)
{
	StopRoutines(*this);
	StartRoutine(*this, Run(duration, std::move(callback)));
}

Task<> Panel_Choice_TimerV2::Run(float duration, std::function<void()> callback)
{
	const auto scene = GetNode().GetUp<Facade_UI_Story>();
	// Whoever is in the closet, or reads in a window, doesn't see the answers: time stands still for him.
	const auto isCovered = [scene] {
		return scene->GetNode().Alpha() < 1 ||
			   Get<Proxy_Current_Closable_Window_Stack>(Facade::GetInstance()).HasSomeWindow();
	};
	for (float left = duration; left >= 0; left -= isCovered() ? 0 : float(FrameTime()))
	{
		// Made once, when fewer than 4 seconds are left, and looped: half a second out and half a
		// second in.
		if (left < TimeToStartFadeAnimation && !_fadeSequence)
		{
			_fadeSequence = Sequence(timerText);
			_fadeSequence.Append(FadeTo(Node(timerText), 0, 0.5)).Append(FadeTo(Node(timerText), 1, 0.5)).Loops(-1);
		}
		if (left < 1)
		{
			// Below 1 second the sequence surely exists, as the test above has passed too. It may
			// stop in mid-blink, so the text is made fully visible again.
			_fadeSequence.Pause();
			timerText.SetAlpha(1);
		}
		// Rounded down: 3.9 shows 3, and the last second shows 0.
		timerText.SetText(std::to_string(int(left)));
		fillImage.SetFill(left / duration);
		co_await NextFrame();
	}
	callback();
	InterruptAnimation();
}

void Panel_Choice_TimerV2::InterruptAnimation()
{
	_fadeSequence.Kill();
	Hide();
}

Mediator_Choice_Timer::Mediator_Choice_Timer(Facade& facade) : Mediator(Name, facade)
{
	// The mediator outlives the chapter, so a timer left in its flags would pass for one of the
	// next chapter.
	Hear(App::UnloadStory, [this] { _isTimerPrepared = _isTimerActive = false; });
}

Timer_Base_Choice& Mediator_Choice_Timer::Panel() const
{
	return *Get<Mediator_UI_Story>(facade).uiStory->choiceTimerPanel;
}

void Mediator_Choice_Timer::PrepareTimer(float duration, int defaultChoice)
{
	_duration = duration;
	_defaultChoiceIndex = defaultChoice;
	_isTimerPrepared = true;
	Panel().PrepareAnimation();
}

void Mediator_Choice_Timer::StartTimer()
{
	_isTimerPrepared = false;
	_isTimerActive = true;
	Panel().Show();
	Panel().StartAnimation(_duration, [this] { ChooseDefault(); });
}

void Mediator_Choice_Timer::InterruptTimer()
{
	// The panel is touched only while a timer runs; one that is merely prepared is just forgotten.
	if (std::exchange(_isTimerActive, false))
		Panel().InterruptAnimation();
	_isTimerPrepared = false;
}

void Mediator_Choice_Timer::ChooseDefault()
{
	// Cleared before the choice is sent, so that InterruptTimer, called while the choice is
	// carried out, leaves the panel alone; it hides itself after this callback.
	_isTimerActive = false;
	const auto* state = Find<Proxy_Ink_Story_State>(facade);
	// Has to come before the cast to a reference below, which throws if the data is of another
	// type.
	if (!state || state->state().currentState != VO_Ink_Story_State::State::Choice)
		return;
	const auto& choices = dynamic_cast<const VO_Choices_Cmd_Data&>(*state->state().currentStateData).choices;
	if (choices.empty())
		return;
	// Default number 2 means choiceIndex 1. If that answer is absent or has no id, the first one
	// is taken.
	const auto found = std::ranges::find(choices, _defaultChoiceIndex - 1, &InkChoiceVO::choiceIndex);
	const bool isFound = found != choices.end() && !found->id.empty();
	InkChoiceVO choice = isFound ? *found : choices.front();
	// A tap carries the price its button worked out; this choice carries the full cost instead.
	choice.discountedPrice = choice.cost;
	SendNotification(Panel_Story_Choice::ChoiceSelected, choice);
}

void Command_Prepare_Timer::Execute(const VO_Timer_Start_Cmd_Data& data)
{
	Get<Mediator_Choice_Timer>(facade).PrepareTimer(float(data.duration), data.defaultChoiceIndex);
	Continue();
}
