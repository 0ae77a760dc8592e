#pragma once

#include "platform/data/date.h"

// The clocks of the game and of the phone. The game asks only them for the time, so that a test can move it.

// The length of the last frame, and the time from the start up to it, in seconds. Game time follows the time scale,
// unscaled time does not.
double FrameTime();
double UnscaledFrameTime();
double GameTime();
double UnscaledTime();
std::int64_t FrameNumber();
// Always 1 for players; only debug tools change it. 0 stops game time, and nothing else.
double TimeScale();
void SetTimeScale(double scale);

// Seconds since the start, running on while the game is paused or in the background.
double RealTime();
// The same, but constant within a frame, so that all who ask get the same answer. While there are no frames, as in the
// background, it goes on all the same.
double RealTimeOfFrame();

// The phone's own clock. Features ask the server clock, unless they mean this one.
Date DeviceUtcNow();
Date DeviceNow();
// The offset of the phone's time zone from UTC, without daylight saving.
Time_Span ZoneOffset();
