#pragma once

#include "core/facade.h"
#include "platform/data/date.h"
#include "platform/data/text.h"

// Texts and times by the rules of the player's language.

// Returns the invariant culture while the language isn't known yet.
Culture GetCurrentCultureInfo(const Facade& facade);
std::string ToUpperUsingCurrentCulture(std::string_view text, const Facade& facade);
std::string ToLowerUsingCurrentCulture(std::string_view text, const Facade& facade);

// What is left on a countdown, as in "1d 2h": see ConvertToTestableTimerText.
std::string ConvertToLocalizedTimerText(
	Time_Span span, const Facade& facade, int minCounters, int maxCounters, bool zerofill);
