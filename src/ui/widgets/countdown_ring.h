#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// Shows a progress as a ring or bar whose ends lie under a frame: only the part between them is used.
class Image_Timer_Fill : public Component
{
public:
	void Parts(View_Parts& parts) override { parts.Value("inverted", inverted); }

	// From 0 to 1.
	float GetFillAmount() const;
	void SetFillAmount(float progress) const;

private:
	bool inverted = false;
};

// A ring that empties while the player has time to decide, and pulses towards the end.
class Animation_Timer : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	void Start(float time);
	void Stop();

private:
	void StopTweens() const;

	Image timer;
	Sequence _mainFadeInCountdownSequence;
	Tween _pulseTween;
};
