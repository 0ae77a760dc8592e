#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <functional>

// Shows and hides a window, when its mediator says so. A new animation replaces a running one, whose onComplete then
// never runs. The animations ignore the time scale.
class Window_Closable : public Component
{
public:
	virtual void FadeInWithoutAnimation() = 0;
	virtual void FadeIn(std::function<void()> onComplete = {}) = 0;
	virtual void FadeOut(bool isInstant = false, std::function<void()> onComplete = {}) = 0;
};

// The usual animation; every Window_Panel has it. It belongs to the window's own object, which is switched off when the
// window has gone. canvasGroup moves and fades; the shade behind it only fades.
class Window_Common_Closable : public Window_Closable
{
public:
	// To end all running fade-outs at once: CompleteTweens(Window_Common_Closable::FadeOutId).
	static constexpr char FadeOutId[] = "window_fade_out";

	void Parts(View_Parts& parts) override;

	bool ShowingNow() const;
	void KillCurrentTween() const;

	void FadeInWithoutAnimation() override { FadeInWithoutAnimation({}); }
	void FadeInWithoutAnimation(const std::function<void()>& onComplete);
	void FadeIn(std::function<void()> onComplete = {}) override;
	void FadeOut(bool isInstant = false, std::function<void()> onComplete = {}) override;

	// The direction of the movement: {-1, 0} slides in from the right, {1, 0} slides out to the right.
	virtual void SlideIn(std::function<void()> onComplete = {}, Vec2 direction = {-1, 0});
	virtual void SlideOut(std::function<void()> onComplete = {}, Vec2 direction = {1, 0}, bool withAnimation = true);
	void SlideInWithoutAnimation();

	// Grows out of a point, and shrinks back into it.
	void OnSlideIn(std::function<void()> onComplete = {});
	void OnSlideOut(std::function<void()> onComplete = {});
	// The same as OnSlideOut, without calling the listeners of OnSlideOutCustom.
	void OnLanguageSlideOut(std::function<void()> onComplete = {});

	// The listener runs when the window begins to slide or shrink away.
	void OnSlideOutCustom(std::function<void()> listener) { onSlideOutCustom.push_back(std::move(listener)); }

protected:
	// How the window stands before and after it fades in.
	virtual void SetPositionsToPreFadeIn();
	virtual void SetPositionsToPostFadeIn();

private:
	void SetUp(float alpha, float shadingAlpha);
	void Place();
	// The position of canvasGroup while it isn't moving.
	Vec2 Home();
	void Appear();
	void Darken(bool withAnimation) const;
	void Leave(Tween way, std::function<void()> onComplete);
	void KeepTouches();
	void TellSlideOut() const;
	void CompleteSlideOut(const std::function<void()>& callback) const;

	// All three are properties of the view's object.
	Node canvasGroup;
	Image shading;
	// How far the window slides away, when that isn't its own size.
	Node customSlidingSizeSource;
	std::optional<Vec2> home;
	// Covers the window while it disappears, and catches all taps.
	Node shield;
	std::vector<std::function<void()>> onSlideOutCustom;
};
