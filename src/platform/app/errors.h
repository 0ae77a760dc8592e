#pragma once

#include <functional>

// Runs a call. An exception that leaves it is logged and reported, and the frame goes on. Hooks, callbacks and posted
// actions all run through this, so that an error ends where it happens.
void Guarded(const std::function<void()>& call);
