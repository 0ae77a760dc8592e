#pragma once

#include <functional>

// For callbacks of outside services, which may come on any thread: the actions run on the game's thread in the next
// frame, in order. An action that throws is logged; the others still run.
namespace Orvane::MainThreadDispatcher
{
void Dispatch(std::function<void()> action);
// Runs the action after this many seconds of game time, counted from the next frame.
void DispatchAfter(double seconds, std::function<void()> action);
}
