#pragma once

#include "platform/app/clock.h"

#include <string_view>

// The parts of a frame that move time on. Engine::Frame calls them in this order, with the hooks, the layout and the
// drawing in between; nobody else does, except tests of these parts.

// A game has the clocks of the machine. In a test they stand still until a frame moves them, and a frame waits for the
// work on other threads, so that every run sees the same.
void StartTime(bool movedByFrames);

bool ClocksAreMovedByFrames();
void MoveClocks(double seconds);
// Real seconds since then, which are the next frame's. What begins in between has not seen them. A game that was in the
// background goes on where it was, and one that hung does not leap. Always 0 while frames move the clocks.
double TimeSinceFrame();
// Posted actions, then the tasks whose wait is over.
void StepTasks();
void StepTweens();
void StepParticles();
void StepEndOfFrame();

// When an engine ends, after its scene: nothing of it reaches the next one.
void EndTime();
void EndNetwork();
void DropTweens();

// The phone as a test wants it: its clock, its time zone (as in "Europe/Paris").
void SetDeviceUtcNow(const Date& now);
void SetDeviceZone(std::string_view name);
