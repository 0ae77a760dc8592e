/*
 * Swings the counter's node and sweeps a glare across it at random intervals. No timer runs here,
 * so nothing moves unless something keeps calling WobbleIfEnoughTimeHasPassed().
 */
#include "wallet/diamonds_wobble.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/scene/tween.h"
#include "platform/scene/view.h"

static const Component_Class<DiamondsPanelWobbleV2> registered;

void DiamondsPanelWobbleV2::Parts(View_Parts& parts)
{
	parts("plus", plusButton);
	parts("glare", glare);
}

void DiamondsPanelWobbleV2::WobbleIfEnoughTimeHasPassed()
{
	const double now = RealTime();
	// Both fields start at 0, so the first call wobbles as soon as RealTime() is above 0.
	if (now - _timeOfLastWobble <= _wobbleNextTimeInSeconds)
		return;
	_timeOfLastWobble = now;
	_wobbleNextTimeInSeconds = device::Random(3.f, 10.f);
	Wobble();
}

void DiamondsPanelWobbleV2::Wobble() const
{
	// A small angle, because the counter is wide and lies at the edge of the screen.
	constexpr float angle = 5;
	constexpr double spin_start = 0.8;
	const float beside = GetNode().Size().x;
	glare.SetPosition({-beside, 0});
	glare.SetActive(true);
	Sequence wobble(GetNode());
	// The inserted tweens start at 0.8 s, during the elastic return, which lasts from 0.5 to 1.5
	// s.
	wobble.Append(TurnTo(GetNode(), angle, 0.5))
		.Append(TurnTo(GetNode(), 0, 1).SetEase(Ease::out_elastic))
		.Insert(spin_start, SpinTo(plusButton, -360, 1).SetEase(Ease::out_cubic))
		.Insert(spin_start, MoveXTo(glare, beside, 0.7))
		.Unscaled()
		.OnComplete([glare = glare] { glare.SetActive(false); });
}
