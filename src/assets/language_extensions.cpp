/*
 * Changes the case of texts and writes time spans in the way of the player's language. Each
 * function gets the language through the facade, so callers needn't know the localization model.
 */
#include "assets/language_extensions.h"

#include "assets/localization.h"
#include "core/time/time_texts.h"

Culture GetCurrentCultureInfo(const Facade& facade)
{
	const auto localization = Find<Proxy_Localization>(facade);
	// Before the localization exists, a default culture is used, so these functions can be called
	// early.
	return localization ? localization->GetCurrentCultureInfo() : Culture();
}

std::string ToUpperUsingCurrentCulture(std::string_view text, const Facade& facade)
{
	return GetCurrentCultureInfo(facade).ToUpper(text);
}

std::string ToLowerUsingCurrentCulture(std::string_view text, const Facade& facade)
{
	return GetCurrentCultureInfo(facade).ToLower(text);
}

std::string ConvertToLocalizedTimerText(
	Time_Span span, const Facade& facade, int minCounters, int maxCounters, bool zerofill)
{
	// The order is fixed: days, hours, minutes, seconds. The texts are looked up here and handed
	// over, so the conversion itself needs no facade.
	const Timer_Units units{ToLocalized("#timer_days", facade), ToLocalized("#timer_hours", facade),
		ToLocalized("#timer_minutes", facade), ToLocalized("#timer_seconds", facade)};
	return ConvertToTestableTimerText(span, units, minCounters, maxCounters, zerofill);
}
