#pragma once

#include <string>
#include <string_view>
#include <vector>

// The events that the game has written into logs/analytics.txt for a service, one for each line, beginning with the
// event's name.
std::vector<std::string> ReadReportedEvents(std::string_view service = "mobile");

// The reported events that tests/data/analytics_events.txt doesn't list with exactly these parameters.
std::vector<std::string> FindUnknownEvents();
