#pragma once

#include <string>
#include <string_view>
#include <vector>

// What the game has written into logs/analytics.txt for a service, line by line, from the name of the event on.
std::vector<std::string> ReadReportedEvents(std::string_view service = "mobile");

// Those that tests/data/analytics_events.txt doesn't have with just these parameters.
std::vector<std::string> FindUnknownEvents();
