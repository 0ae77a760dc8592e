/*
 * Adds up the lengths of the frames into game and unscaled time, and takes real time either from
 * these sums or from the machine, as StartTime decides. MoveClocks has to run once at the start of
 * each frame, before anything asks for the time. While a page of the phone is open, the same
 * clocks serve the page, and ReturnToGameTime then sets them back to where the game left them.
 */
#include "platform/app/clock.h"

#include "platform/app/frame.h"

#include <algorithm>
#include <ctime>

namespace
{
struct Clocks
{
	bool movedByFrames = true;
	double frame = 0;
	double unscaledFrame = 0;
	double game = 0;
	double unscaled = 0;
	double scale = 1;
	std::int64_t number = 0;
	// Unscaled time that passed while a page of the phone lay over the game.
	double away = 0;
	// The machine's real time when the engine started.
	double realStart = 0;
	// RealTime() at the last move of the clocks.
	double realFrame = 0;
	// What the phone's clock showed when RealTime() was 0. Only used while frames move the clocks.
	Date deviceStart;
};
Clocks clocks;
Clocks beforePage;

double MachineTime()
{
	// This clock also runs while the machine sleeps.
	timespec now;
	clock_gettime(CLOCK_BOOTTIME, &now);
	return double(now.tv_sec) + double(now.tv_nsec) / 1e9;
}

Date MachineUtcNow()
{
	const auto now = std::chrono::system_clock::now().time_since_epoch();
	return Date::Epoch() + std::chrono::duration_cast<Time_Span>(now);
}
}

double FrameTime()
{
	return clocks.frame;
}

double UnscaledFrameTime()
{
	return clocks.unscaledFrame;
}

double GameTime()
{
	return clocks.game;
}

double UnscaledTime()
{
	return clocks.unscaled;
}

std::int64_t FrameNumber()
{
	return clocks.number;
}

double TimeScale()
{
	return clocks.scale;
}

void SetTimeScale(double scale)
{
	clocks.scale = scale;
}

double RealTime()
{
	return clocks.movedByFrames ? clocks.unscaled + clocks.away : MachineTime() - clocks.realStart;
}

double RealTimeOfFrame()
{
	// With a frame at 100, the answer at 104 is still 100, but at 110 it is 110.
	constexpr double longestFrame = 10;
	const double now = RealTime();
	return now - clocks.realFrame < longestFrame ? clocks.realFrame : now;
}

Date DeviceUtcNow()
{
	return clocks.movedByFrames ? clocks.deviceStart + Seconds(RealTime()) : MachineUtcNow();
}

Date DeviceNow()
{
	return DeviceUtcNow().ToLocal();
}

void StartTime(bool movedByFrames)
{
	clocks = {};
	clocks.movedByFrames = movedByFrames;
	clocks.realStart = MachineTime();
	clocks.deviceStart = MachineUtcNow();
	SetDeviceZone({});
}

bool ClocksAreMovedByFrames()
{
	return clocks.movedByFrames;
}

void MoveClocks(double seconds)
{
	clocks.unscaledFrame = seconds;
	clocks.frame = seconds * clocks.scale;
	clocks.unscaled += clocks.unscaledFrame;
	clocks.game += clocks.frame;
	++clocks.number;
	// Comes last, because RealTime() may be computed from the unscaled time changed above.
	clocks.realFrame = RealTime();
}

void LeaveGameTime()
{
	beforePage = clocks;
	// The page moves at normal speed even if the game's time is slowed down or stopped.
	clocks.scale = 1;
}

void ReturnToGameTime()
{
	// Keeps RealTime() from jumping back: after 3 seconds on a page, unscaled time returns from 23
	// to 20, and away grows by 3. The frame number isn't set back.
	clocks.away += clocks.unscaled - beforePage.unscaled;
	clocks.unscaled = beforePage.unscaled;
	clocks.game = beforePage.game;
	clocks.scale = beforePage.scale;
	clocks.realFrame = RealTime();
}

double TimeSinceFrame()
{
	// After a pause of 2 seconds the game moves on by a third of a second, not by 2.
	constexpr double longestFrame = 1 / 3.;
	return std::min(RealTime() - clocks.realFrame, longestFrame);
}

void SetDeviceUtcNow(const Date& now)
{
	// Dates the start back, so that DeviceUtcNow() gives this time now and runs on from it.
	clocks.deviceStart = now - Seconds(RealTime());
}
