#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <functional>

// How a window appears and goes. Its mediator says when; each animation takes the place of the one before, whose
// completion then never runs. Windows move at any time scale.
class Window_Closable : public Component
{
public:
	virtual void FadeInWithoutAnimation() = 0;
	virtual void FadeIn(std::function<void()> onComplete = {}) = 0;
	virtual void FadeOut(bool isInstant = false, std::function<void()> onComplete = {}) = 0;
};

// The usual one. It stands on the window's own object, which is switched off when the window has gone; every
// Window_Panel has it. The group of the window moves and fades; the shade behind it only fades.
class Window_Common_Closable : public Window_Closable
{
public:
	// Whoever can't wait completes the windows that are fading out: CompleteTweens(Window_Common_Closable::FadeOutId).
	static constexpr char FadeOutId[] = "window_fade_out";

	void Parts(View_Parts& parts) override;

	bool ShowingNow() const;
	void KillCurrentTween() const;

	void FadeInWithoutAnimation() override { FadeInWithoutAnimation({}); }
	void FadeInWithoutAnimation(const std::function<void()>& onComplete);
	void FadeIn(std::function<void()> onComplete = {}) override;
	void FadeOut(bool isInstant = false, std::function<void()> onComplete = {}) override;

	// By a side of the screen: what comes from the right moves by {-1, 0} and leaves by {1, 0}.
	virtual void SlideIn(std::function<void()> onComplete = {}, Vec2 direction = {-1, 0});
	virtual void SlideOut(std::function<void()> onComplete = {}, Vec2 direction = {1, 0}, bool withAnimation = true);
	void SlideInWithoutAnimation();

	// Grows out of a point, and shrinks back into it.
	void OnSlideIn(std::function<void()> onComplete = {});
	void OnSlideOut(std::function<void()> onComplete = {});
	// The same without telling those who wait for it.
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
	// Where the group stands when it isn't on its way.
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
	// Lies over the window while it goes: a tap on it ends there.
	Node shield;
	std::vector<std::function<void()>> onSlideOutCustom;
};
