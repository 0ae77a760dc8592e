#pragma once

#include "platform/data/date.h"

// The clocks of the game and of the phone. Nothing else asks the machine for the time, so that a test can move it.

// Seconds of the last frame, and up to it since the start. Game time follows the time scale, unscaled time does not.
double FrameTime();
double UnscaledFrameTime();
double GameTime();
double UnscaledTime();
std::int64_t FrameNumber();
// 1 for players. 0 stops game time, and nothing else.
double TimeScale();
void SetTimeScale(double scale);

// Seconds since the start that also pass while the game is paused or in the background.
double RealTime();
// The same, but standing still within a frame, so that whoever asks twice gets one answer. While there are no frames,
// as in the background, it goes on all the same.
double RealTimeOfFrame();

// The phone's own clock. Features ask the server clock, unless they mean this one.
Date DeviceUtcNow();
Date DeviceNow();
// Of the phone's time zone, without daylight saving.
Time_Span ZoneOffset();
