#pragma once

#include <string>
#include <vector>

// What the game has written into logs/analytics.txt, line by line, from the name of the event on.
std::vector<std::string> ReadReportedEvents();

// Those that tests/data/analytics_events.txt doesn't have with just these parameters.
std::vector<std::string> FindUnknownEvents();
