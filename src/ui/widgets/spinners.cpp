/*
 * Animates two waiting indicators: one recomputes the alpha of its images from the clock on every
 * update, the other keeps adding to its node's rotation.
 */
#include "ui/widgets/spinners.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "ui/effects/interface_helpers.h"

#include <cmath>

namespace
{
const Component_Class<Spinner_Loading> wave;
const Component_Class<Spinner_Simple_Loading> wheel;

constexpr double DegreesPerSecond = 125;
}

void Spinner_Loading::Update()
{
	for (std::size_t i = 0; i < spinnerBars.size(); ++i)
	{
		// The sine is scaled to the range 0 to 1, and each bar trails the one before it by half a
		// radian.
		const double alpha = 0.5 + 0.5 * std::sin(RealTime() / 0.07 - 0.5 * double(i));
		SetAlpha(spinnerBars[i], float(alpha));
	}
}

void Spinner_Simple_Loading::Enabled()
{
	GetNode().SetRotation(GetNode().Rotation() + device::Random(0.f, 360.f));
}

void Spinner_Simple_Loading::Update()
{
	GetNode().SetRotation(GetNode().Rotation() + float(FrameTime() * DegreesPerSecond));
}
