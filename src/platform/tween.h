#pragma once

#include "platform/scene.h"

#include <functional>
#include <memory>
#include <string_view>

enum class Ease
{
	linear,
	in_sine,
	out_sine,
	in_out_sine,
	in_quad,
	out_quad,
	in_out_quad,
	in_cubic,
	out_cubic,
	in_out_cubic,
	in_quart,
	out_quart,
	in_out_quart,
	in_quint,
	out_quint,
	in_out_quint,
	in_expo,
	in_back,
	out_back,
	in_out_back,
	out_bounce,
	out_elastic,
	flash,
	in_out_flash
};

// A value on its way: a handle to a running tween. It starts in the next step of the frame unless it joins a sequence.
//   FadeTo(canvasGroup, 1, settings.fadeDuration).Unscaled().Id("window_fade_out").OnComplete(onComplete);
class Tween
{
public:
	Tween& SetEase(Ease ease, float overshoot = 1.70158f);
	Tween& Delay(float seconds);
	Tween& Loops(int count, bool backAndForth = false);
	Tween& Unscaled();
	Tween& Id(std::string_view id);
	Tween& OnStart(std::function<void()> call);
	Tween& OnComplete(std::function<void()> call);
	Tween& OnKill(std::function<void()> call);

	// Stops where it stands; the completion never runs.
	void Kill();
	// Jumps to the end and runs the completion inside this call.
	void Complete(bool withInsertedCalls = false);
	bool IsPlaying() const;

private:
	struct State;
	std::shared_ptr<State> state;
};

Tween FadeTo(const Node& target, float alpha, float seconds);
Tween MoveTo(const Node& target, Vec2 anchoredPosition, float seconds);
Tween ScaleTo(const Node& target, Vec2 scale, float seconds);
// Any number of an object; it ends silently when the object is gone.
Tween TweenTo(const Node& target, std::function<float()> get, std::function<void(float)> set, float to, float seconds);

void KillTweens(const Node& target);
void CompleteTweens(const Node& target);
void KillTweens(std::string_view id);
void CompleteTweens(std::string_view id);
void KillAllTweens();
