#pragma once

#include <functional>

// Errors end where they happen: whoever runs a hook, a callback or a task runs it through this. An exception that
// leaves the call is logged and reported, and the frame goes on.
void Guarded(const std::function<void()>& call);
