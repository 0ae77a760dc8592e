/*
 * Turns spans and seconds into text for the player. The countdown functions clamp a negative span
 * to zero, split it into days, hours, minutes and seconds, and differ in which units they merge,
 * pad or drop. The GetSimpleDuration functions take plain seconds instead and cut off the
 * fraction.
 */
#include "core/time/time_texts.h"

#include "platform/data/text.h"

using namespace std::chrono_literals;

namespace
{
// A countdown never goes below zero.
Span_Parts PartsLeft(Time_Span span)
{
	return SplitSpan(std::max(span, Time_Span()));
}

std::string HoursMinutesSeconds(std::string_view pattern, Time_Span span)
{
	const auto parts = PartsLeft(span);
	return Format(pattern, parts.days * 24 + parts.hours, parts.minutes, parts.seconds);
}
}

std::string ConvertToShortTimerText(Time_Span span)
{
	return HoursMinutesSeconds("{0:D2}:{1:D2}:{2:D2}", span);
}

std::string ConvertToDefaultTimerText(Time_Span span)
{
	return HoursMinutesSeconds("{0:D2} : {1:D2} : {2:D2}", span);
}

std::string ConvertToDayShortTimerText(Time_Span span)
{
	if (span < 24h)
		return ConvertToShortTimerText(span);
	const auto parts = PartsLeft(span);
	return Format(span < 240h ? "{0}D {1:D2}H" : "{0:D2}D {1:D2}H", parts.days, parts.hours);
}

std::string ConvertToDayAndHourShortTimerText(Time_Span span)
{
	const auto parts = PartsLeft(span);
	// A negative span also ends up here and gives 0H:00M.
	if (span < 24h)
		return Format("{0}H:{1:D2}M", parts.hours, parts.minutes);
	return Format("{0}D:{1:D2}H", parts.days, parts.hours);
}

std::string ConvertToExtendedTimerText(Time_Span span)
{
	const auto parts = PartsLeft(span);
	return Format("{0} d {1:D2} h {2:D2} m {3:D2} s", parts.days, parts.hours, parts.minutes, parts.seconds);
}

std::string ConvertToTimerTextWithDaysAndHoursOnly(Time_Span span)
{
	const auto parts = PartsLeft(span);
	return Format("{0}d {1:D2}h", parts.days, parts.hours);
}

std::string GetSimpleDuration_Sec(double seconds)
{
	// The unrounded value picks the format: 59.9 gives 59, 60 gives 1:00 and 3600 gives 1:00:00.
	return seconds >= 3600 ? GetSimpleDuration_Num(seconds)
		   : seconds >= 60 ? GetSimpleDuration_MS(seconds)
						   : Format("{0}", std::int64_t(seconds));
}

std::string GetSimpleDuration_Num(double seconds)
{
	const auto whole = std::int64_t(seconds);
	return Format("{0}:{1:D2}:{2:D2}", whole / 3600, whole / 60 % 60, whole % 60);
}

std::string GetSimpleDuration_MS(double seconds)
{
	const auto whole = std::int64_t(seconds);
	return Format("{0}:{1:D2}", whole / 60, whole % 60);
}

std::string GetTimeString(Time_Span span)
{
	const auto parts = PartsLeft(span);
	// Both patterns get the same arguments. The short one begins at index 1, which skips the
	// hours.
	return Format(span >= 1h ? "{0:D2}:{1:D2}:{2:D2}" : "{1:D2}:{2:D2}", parts.hours, parts.minutes, parts.seconds);
}

std::string TimeUtil::ToTimeString(Time_Span time)
{
	const auto [days, hours, minutes, seconds] = PartsLeft(time);
	// From a day on, zeros are written too: exactly 24 hours give 24h 00m 00s.
	if (days > 0)
		return Format("{0:D2}h {1:D2}m {2:D2}s", days * 24 + hours, minutes, seconds);

	std::string text;
	if (hours > 0)
		text += Format("{0:D2}h ", hours);
	// Zero minutes stay between hours and seconds: 01h 00m 05s.
	if (minutes > 0 || (hours > 0 && seconds > 0))
		text += Format("{0:D2}m ", minutes);
	// A span of zero has written nothing so far and becomes 00s. So there is at least one piece,
	// and its trailing space can be removed below.
	if (seconds > 0 || text.empty())
		text += Format("{0:D2}s ", seconds);
	text.pop_back();
	return text;
}

std::string TimeUtil::ToDayHourTimeString(Time_Span time)
{
	const auto parts = PartsLeft(time);
	if (parts.days > 0)
		return Format("{0:D2}d {1:D2}h", parts.days, parts.hours);
	return Format("{0:D2}h", std::max(parts.hours, 1));
}

std::string ConvertToTestableTimerText(
	Time_Span span, const Timer_Units& units, int minCounters, int maxCounters, bool zerofill)
{
	const auto parts = PartsLeft(span);
	const std::int64_t counters[] = {parts.days, parts.hours, parts.minutes, parts.seconds};
	std::string text;
	int written = 0;
	for (int i = 0; i < 4 && written < maxCounters; i++)
	{
		// Skips zeros only before the first written number. With minCounters 2, minutes and
		// seconds can't be skipped, so 5 seconds give 0 minutes and 5 seconds. Later zeros count
		// towards maxCounters.
		if (written == 0 && counters[i] <= 0 && i < 4 - minCounters)
			continue;
		text += Format(zerofill ? "{0}{1:D2}{2}" : "{0}{1}{2}", written > 0 ? " " : "", counters[i], units[i]);
		written++;
	}
	return text;
}

std::string_view GetNumeralDeclensionForm(
	int day, std::string_view oneStringForm, std::string_view twoStringForm, std::string_view fiveStringForm)
{
	const int lastDigit = day % 10;
	// A tens digit of 1 overrules the last digit: 12 and 112 take the third form, but 22 takes the
	// second. 0 takes the third.
	if (day / 10 % 10 == 1 || lastDigit < 1 || lastDigit > 4)
		return fiveStringForm;
	return lastDigit == 1 ? oneStringForm : twoStringForm;
}
