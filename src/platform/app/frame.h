#pragma once

#include "platform/app/clock.h"

#include <string_view>
#include <vector>

class Item;

// The steps of a frame that move time on. The engine calls them, with the hooks, the layout and the drawing in between.
// Other code must not, except tests of these steps.

// The game uses the machine's clocks. In a test, frames move the clocks, which stand still in between, and a frame
// waits for the work on other threads, so that every run is the same.
void StartTime(bool movedByFrames);

bool ClocksAreMovedByFrames();
void MoveClocks(double seconds);
// Real seconds since the last MoveClocks: the length of the next frame. Whatever starts between two frames must not
// count them as passed. Limited, so that a game that hung or was in the background doesn't leap ahead. Always 0 while
// frames move the clocks.
double TimeSinceFrame();
// Called when a page of the phone opens over the game (see phone_page.h), and when it has closed. The clocks run for
// the page meanwhile; afterwards the game's go on where they were.
void LeaveGameTime();
void ReturnToGameTime();
// Waits until all work on other threads is done.
void FinishWork();
// Runs the posted actions, then the tasks whose wait is over.
void StepTasks();
// Moves all tweens or figures on, or only those below top.
void StepTweens(const Item* top = nullptr);
void StepFigures(const Item* top = nullptr);
void StepParticles();
// Plays the sounds on for this many seconds.
void StepSound(double seconds);
void StepEndOfFrame();
// Frees the memory of decoded pictures when none was painted recently.
void StepPictures();

// Called when an engine ends, after its scene, so that nothing of it reaches the next engine.
void EndTime();
void EndNetwork();
void EndSound();
void DropTweens();

// Opens the phone's sound device. Without one, the sounds play unheard.
void StartSound();
// Pauses the sounds, or lets them go on.
void RestSound(bool rests);
// The samples of the last frame, left and right in turn. Empty when a sound device plays them.
const std::vector<float>& HeardSound();

// Whether something has changed since the last picture was drawn. Only without a window.
bool HasPictureChanged();

// For tests: set the phone's clock and its time zone, as in "Europe/Paris".
void SetDeviceUtcNow(const Date& now);
void SetDeviceZone(std::string_view name);
