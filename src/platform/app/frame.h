#pragma once

#include "platform/app/clock.h"

#include <string_view>
#include <vector>

class Item;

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
// While a page of the phone lies over the game, the clocks move for the page. Afterwards the game's go on where they
// were.
void LeaveGameTime();
void ReturnToGameTime();
// Waits until no other thread works for the game.
void FinishWork();
// Posted actions, then the tasks whose wait is over.
void StepTasks();
// All, or only what lies below an object.
void StepTweens(const Item* top = nullptr);
void StepFigures(const Item* top = nullptr);
void StepParticles();
// The sounds go on for as long as the last frame took.
void StepSound(double seconds);
void StepEndOfFrame();
// Gives back the memory of pictures that nothing was painted with lately.
void StepPictures();

// When an engine ends, after its scene: nothing of it reaches the next one.
void EndTime();
void EndNetwork();
void EndSound();
void DropTweens();

// Looks for the phone's sound device. Without it the sounds play unheard.
void StartSound();
// Sounds rest while the app is paused.
void RestSound(bool rests);
// What the last frame sounded like, left and right in turn, where no device plays it.
const std::vector<float>& HeardSound();

// Whether a frame would be drawn now: something has changed since the last picture. Only without a window.
bool HasPictureChanged();

// The phone as a test wants it: its clock, its time zone (as in "Europe/Paris").
void SetDeviceUtcNow(const Date& now);
void SetDeviceZone(std::string_view name);
