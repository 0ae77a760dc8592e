#pragma once

#include "json_file.h"

// Turns the broadcasts as a developer writes them into the form of the packets, where everything is text: a payload
// written as a JSON object becomes its text, and a date such as "2025-10-31", "2025-10-31 18:00" (UTC) or "in
// 3 days" becomes milliseconds since 1970. Values that are text already stay as they are. YEAR is the current year,
// wherever it stands. Days such as "day 3" are worked out for each player.
json::array ReadBroadcasts(const json::value& file);

// Returns the broadcasts that are running now and are for this player. Without a startDate, a broadcast has always
// begun; without a finishDate, it never ends. Some are only for players who have reached certain numbers, as in
// "atLeast": {"chapters_played": 1}.
json::array RunningBroadcasts(const json::array& broadcasts, const json::object& player);
