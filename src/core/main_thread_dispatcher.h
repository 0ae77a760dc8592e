#pragma once

#include <functional>

// The door through which the callbacks of outside services come in: they may call from any thread, and what they hand
// in runs on the game's thread in the next frame, in order. An action that fails is logged; the others still run.
namespace Orvane::MainThreadDispatcher
{
void Dispatch(std::function<void()> action);
// After so many seconds of game time, counted from that frame.
void DispatchAfter(double seconds, std::function<void()> action);
}
