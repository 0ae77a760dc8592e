/*
 * Shows and hides a window by running tweens on canvasGroup and on the shade behind it. Each way
 * in or out first kills the running tweens. The ways in then reset position, scale and touch
 * shield, because a killed tween leaves its object wherever it had got to. The animated ways out
 * raise the shield, run their tweens and call the caller's callback at the end. vanishedIn is
 * shared by all windows, so that one can follow another in the same frame without a flash of light
 * between them.
 */
#include "ui/window/window_animation.h"

#include "platform/app/clock.h"
#include "platform/scene/tween.h"
#include "ui/effects/interface_helpers.h"
#include "ui/window/settings_window.h"

namespace
{
constexpr double slideTime = 0.45;

// The frame in which a window has last vanished at once. The next one, if it opens in the same frame, is dark already.
std::int64_t vanishedIn = -1;

void CallIfSet(const std::function<void()>& callback)
{
	if (callback)
		callback();
}
}

static const Component_Class<Window_Common_Closable> registered;

void Window_Common_Closable::Parts(View_Parts& parts)
{
	// Set before the view's own value is read, since the reverse order would overwrite that value.
	canvasGroup = GetNode();
	parts.Value("canvasGroup", canvasGroup);
	parts.Value("shading", shading);
	parts.Value("customSlidingSizeSource", customSlidingSizeSource);
}

bool Window_Common_Closable::ShowingNow() const
{
	// A fading window counts only while its alpha is above 0.1: at 0.05 it is not showing yet, or
	// no longer.
	return canvasGroup.IsActive() && canvasGroup.Alpha() > 0.1f;
}

void Window_Common_Closable::KillCurrentTween() const
{
	KillTweens(shading);
	KillTweens(canvasGroup);
}

void Window_Common_Closable::SetPositionsToPreFadeIn()
{
	SetUp(0, 0);
}

void Window_Common_Closable::SetPositionsToPostFadeIn()
{
	SetUp(1, 1);
}

void Window_Common_Closable::SetUp(float alpha, float shadingAlpha)
{
	canvasGroup.SetAlpha(alpha);
	SetAlpha(shading, shadingAlpha);
	shading.SetActive(true);
	Place();
}

Vec2 Window_Common_Closable::Home()
{
	// Read once, before the first movement, and then kept. Read again in the middle of a slide, it
	// would give a displaced position, and the window would drift.
	if (!home)
		home = canvasGroup.AnchoredPosition();
	return *home;
}

// Resets what the last animation has changed.
void Window_Common_Closable::Place()
{
	canvasGroup.SetAnchoredPosition(Home());
	canvasGroup.SetScale(1);
	shield.SetActive(false);
	GetNode().SetActive(true);
	canvasGroup.SetActive(true);
}

// A second tap would start the same action again, or reach what lies below.
void Window_Common_Closable::KeepTouches()
{
	// Made on first use and then kept. Place switches it off again when the window is next shown.
	if (!shield)
		shield = Instantiate(LoadTemplate("Touch_Shield"), GetNode());
	shield.SetActive(true);
}

void Window_Common_Closable::FadeInWithoutAnimation(const std::function<void()>& onComplete)
{
	KillCurrentTween();
	SetPositionsToPreFadeIn();
	// SetPositionsToPreFadeIn leaves the alpha at 0 for a tween to raise, and here no tween
	// follows.
	canvasGroup.SetAlpha(1);
	Darken(false);
	CallIfSet(onComplete);
}

void Window_Common_Closable::FadeIn(std::function<void()> onComplete)
{
	const double seconds = Settings_Settings_Window::Shared().fadeDuration;
	KillCurrentTween();
	SetPositionsToPreFadeIn();
	Darken(true);
	FadeTo(canvasGroup, 1, seconds).Unscaled().OnComplete(std::move(onComplete));
}

void Window_Common_Closable::Darken(bool withAnimation) const
{
	const Settings_Settings_Window& settings = Settings_Settings_Window::Shared();
	// If another window vanished at once in frame 100 and this one opens in frame 100, the shade
	// starts at its full alpha. In frame 101 it starts at 0 and fades in.
	const bool isDark = !withAnimation || vanishedIn == FrameNumber();
	shading.SetActive(true);
	SetAlpha(shading, isDark ? settings.shadingAlpha : 0);
	if (!isDark)
		FadeTo(shading, settings.shadingAlpha, settings.shadingDuration).Unscaled();
}

void Window_Common_Closable::FadeOut(bool isInstant, std::function<void()> onComplete)
{
	KillCurrentTween();
	KeepTouches();
	const auto hideWindow = [this] {
		canvasGroup.SetActive(false);
		GetNode().SetActive(false);
	};
	const auto hideShading = [this, onComplete = std::move(onComplete)] {
		shading.SetActive(false);
		CallIfSet(onComplete);
	};
	if (isInstant)
	{
		// Noted before the shade is switched off, and before the callback, which may open the next
		// window in this frame.
		if (shading.IsActive())
			vanishedIn = FrameNumber();
		hideWindow();
		return hideShading();
	}

	const double seconds = Settings_Settings_Window::Shared().fadeDuration;
	// If OnSlideIn was interrupted at a scale of 0.4, the window still grows to full size while it
	// fades.
	ScaleTo(canvasGroup, 1, seconds).Unscaled().Id(FadeOutId);
	FadeTo(canvasGroup, 0, seconds).Unscaled().Id(FadeOutId).OnComplete([this, hideWindow, hideShading] {
		hideWindow();
		// Without a shade there is no second tween to run the callback, so it runs here.
		if (!shading)
			hideShading();
	});
	if (shading)
		FadeTo(shading, 0, seconds).Unscaled().Id(FadeOutId).OnComplete(hideShading);
}

void Window_Common_Closable::Appear()
{
	KillCurrentTween();
	Place();
	// An earlier FadeOut may have left the alpha at 0, and sliding or growing doesn't change it.
	canvasGroup.SetAlpha(1);
}

void Window_Common_Closable::SlideIn(std::function<void()> onComplete, Vec2 direction)
{
	Appear();
	Darken(true);
	// With a width of 800, home at x = 0 and the direction {-1, 0}, the window starts at x = 800
	// and moves to 0.
	canvasGroup.SetAnchoredPosition(Home() - direction * canvasGroup.Size());
	MoveTo(canvasGroup, Home(), slideTime).SetEase(Ease::in_out_quart).Unscaled().OnComplete(std::move(onComplete));
}

void Window_Common_Closable::SlideInWithoutAnimation()
{
	Appear();
	Darken(false);
}

// The tween passed in is already set on canvasGroup, so callers must kill the old tweens before
// they create it. Killing them here would end the new one too. The shade takes the same time as
// the movement.
void Window_Common_Closable::Leave(Tween way, std::function<void()> onComplete)
{
	KeepTouches();
	FadeTo(shading, 0, slideTime).Unscaled();
	way.SetEase(Ease::in_out_quart).Unscaled().OnComplete([this, onComplete = std::move(onComplete)] {
		CompleteSlideOut(onComplete);
	});
}

void Window_Common_Closable::SlideOut(std::function<void()> onComplete, Vec2 direction, bool withAnimation)
{
	KillCurrentTween();
	TellSlideOut();
	const Vec2 way = direction * (customSlidingSizeSource ? customSlidingSizeSource : canvasGroup).Size();
	if (!withAnimation)
	{
		// Must come before CompleteSlideOut, whose callback may open the next window in this
		// frame.
		vanishedIn = FrameNumber();
		canvasGroup.SetAnchoredPosition(Home() + way);
		return CompleteSlideOut(onComplete);
	}
	Leave(MoveTo(canvasGroup, Home() + way, slideTime), std::move(onComplete));
}

void Window_Common_Closable::OnSlideIn(std::function<void()> onComplete)
{
	Appear();
	Darken(true);
	canvasGroup.SetScale(0);
	ScaleTo(canvasGroup, 1, slideTime).SetEase(Ease::in_out_quart).Unscaled().OnComplete(std::move(onComplete));
}

void Window_Common_Closable::OnSlideOut(std::function<void()> onComplete)
{
	KillCurrentTween();
	TellSlideOut();
	Leave(ScaleTo(canvasGroup, 0, slideTime), std::move(onComplete));
}

void Window_Common_Closable::OnLanguageSlideOut(std::function<void()> onComplete)
{
	KillCurrentTween();
	Leave(ScaleTo(canvasGroup, 0, slideTime), std::move(onComplete));
}

void Window_Common_Closable::TellSlideOut() const
{
	// Goes through a copy, so that a listener may add another one. The new one first runs the next
	// time.
	for (const auto& listener : std::vector(onSlideOutCustom))
		listener();
}

void Window_Common_Closable::CompleteSlideOut(const std::function<void()>& callback) const
{
	// Switched off before the callback runs: it may show this same window again, which would
	// otherwise be hidden at once.
	GetNode().SetActive(false);
	canvasGroup.SetActive(false);
	CallIfSet(callback);
}
