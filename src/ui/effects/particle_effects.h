#pragma once

#include "platform/app/async.h"
#include "platform/scene/particles.h"
#include "platform/scene/scroll.h"
#include "platform/scene/view.h"

// Components for views with particle effects.

// Shows its effects, each named "particles", one after another.
class Enabler_UI_Particles : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override { DisableParticles(); }
	void Enabled() override { StartRoutine(*this, ShowAll()); }
	void Disabled() override { DisableParticles(); }

private:
	Task<> ShowAll();
	void DisableParticles() const;

	float delayPerParticle = 0.2f;
	std::vector<Particles> particles;
};

// Starts the particle effect of its object, and those below it, or lets them run out.
class Helper_Particles : public Component
{
public:
	void Show(bool isShow) const;
};

// Moves its effect to the place of the story's camera each time it appears.
class Position_Particle : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override;

private:
	float xCorrection = 0;
	float yCorrection = 0;
};

// Hearts that drift along when the player scrolls, and turn.
class Controller_Fx_Hearts : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override { particles.SetSpin(0, 0); }
	void LateUpdate() override;

private:
	Ref<Scroll_View> scrollRect;
	Particles particles;
	// How fast a heart's velocity may change, and how fast it turns, for each unit of scrolling.
	float maxSpeed = 100;
	float angular = 1;
	// The state of SmoothDamp for each heart.
	std::vector<Vec2> _velocities;
};
