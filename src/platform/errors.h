#pragma once

#include <string_view>

// Errors end where they happen: whoever runs a hook, a callback or a task catches what leaves it, calls this inside the
// catch block and goes on.
//   catch (...) { ReportException("A hook failed"); }
void ReportException(std::string_view what);
