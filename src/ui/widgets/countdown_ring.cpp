/*
 * Maps a progress to the visible part of an image's fill, and drives a ring that fades in, empties
 * and leaves again. Start builds one sequence for this and a separate pulse. The sequence ends by
 * calling Stop, which can also be called earlier. Both methods first kill the tweens that are
 * still running.
 */
#include "ui/widgets/countdown_ring.h"

#include "ui/effects/settings_animation.h"

#include <algorithm>

namespace
{
const Component_Class<Image_Timer_Fill> fillClass;
const Component_Class<Animation_Timer> ringClass;

constexpr float MinFillAmount = 0.075f;
constexpr float MaxFillAmount = 0.925f;
}

float Image_Timer_Fill::GetFillAmount() const
{
	const float shown = (Image(GetNode()).Fill() - MinFillAmount) / (MaxFillAmount - MinFillAmount);
	const float progress = std::clamp(shown, 0.f, 1.f);
	return inverted ? 1 - progress : progress;
}

void Image_Timer_Fill::SetFillAmount(float progress) const
{
	const float shown = std::clamp(inverted ? 1 - progress : progress, 0.f, 1.f);
	// A progress of 0.25 gives 0.075 + 0.25 * 0.85 = 0.2875, which GetFillAmount turns back into
	// 0.25.
	Image(GetNode()).SetFill(MinFillAmount + shown * (MaxFillAmount - MinFillAmount));
}

void Animation_Timer::Parts(View_Parts& parts)
{
	parts("timer", timer);
	parts.Call("StartTimer", [this](float time) { Start(time); });
}

void Animation_Timer::Created()
{
	GetNode().SetScale(Settings_Animation::Shared().timerStartScale);
	GetNode().SetAlpha(0);
}

void Animation_Timer::Start(float time)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const Node& ring = GetNode();
	// A fade-out left by Stop would otherwise switch the ring off during the new countdown.
	StopTweens();
	timer.SetFill(1);
	ring.SetActive(true);

	_mainFadeInCountdownSequence = Sequence(ring);
	_mainFadeInCountdownSequence.Append(FadeTo(ring, 1, settings.timerFadeDuration))
		.Join(ScaleTo(ring, 1, settings.timerFadeDuration).SetEase(Ease::out_back))
		.Append(FillTo(timer, 0, time).SetEase(Ease::linear))
		.AppendCall([this] { Stop(); });
	// Loops until StopTweens kills it. The delay counts from now, fade-in included: with a time of
	// 10 it begins after 5.
	_pulseTween = ScaleTo(ring, settings.timerWarningScale, settings.timerWarningPulseDuration);
	_pulseTween.SetEase(settings.timerWarningPulseCurve).Loops(-1).Delay(time / 2);
}

void Animation_Timer::Stop()
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const Node& ring = GetNode();
	StopTweens();
	_mainFadeInCountdownSequence = Sequence(ring);
	_mainFadeInCountdownSequence.Append(FadeTo(ring, 0, settings.timerFadeDuration))
		.Join(ScaleTo(ring, settings.timerStartScale, settings.timerFadeDuration).SetEase(Ease::in_back))
		.OnComplete([ring] { ring.SetActive(false); });
}

void Animation_Timer::StopTweens() const
{
	_mainFadeInCountdownSequence.Kill();
	_pulseTween.Kill();
}
