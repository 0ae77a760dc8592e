/*
 * Counts frames for at least half a second, then writes their average rate and starts again.
 */
#include "ui/widgets/performance_monitor.h"

#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/data/text.h"

namespace
{
const Component_Class<Performance_Monitor> registered;

constexpr double secondsBetweenReadings = 0.5;
}

void Performance_Monitor::Parts(View_Parts& parts)
{
	parts("frameRate", frameRate);
	parts("memory", memory);
}

void Performance_Monitor::Update()
{
	++frames;
	seconds += UnscaledFrameTime();
	if (seconds < secondsBetweenReadings)
		return;
	// Divides by the time that really passed: 31 frames in 0.52 seconds give 60 fps.
	frameRate.SetText(Format("{0:F0} fps", frames / seconds));
	if (memory.IsActive())
		memory.SetText(Format("{0} MB", device::UsedMemoryInMegabytes()));
	frames = 0;
	seconds = 0;
}
