/*
 * Turns the server's Unix times into dates, keeps a once-a-day mark for a key in the preferences,
 * and counts timers down. Days are compared in UTC, from midnight to midnight. IsNextDay writes
 * its mark itself before it returns true, so asking already uses up the day.
 */
#include "social/friends/friend_time.h"

#include "core/time/time_texts.h"
#include "platform/app/clock.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

namespace Orvane::Friends
{
::Date Date::UtcNow()
{
	return DeviceUtcNow();
}

::Date Date::FromUnixTime(std::int64_t seconds)
{
	return ::Date::Epoch() + Seconds(double(seconds));
}

::Date Date::FromMilliseconds(std::int64_t milliseconds)
{
	return ::Date::Epoch() + Seconds(double(milliseconds) / 1000);
}

bool Date::IsTheSameDayWithUtc(const ::Date& time)
{
	return time.Midnight() == UtcNow().Midnight();
}

std::int64_t Date::ServiceUtcStamp(Time_Span later)
{
	return std::int64_t(TotalSeconds(UtcNow() + later - ::Date::Epoch()));
}

int Date::GetRemainingSecondsByStamp(std::int64_t timeStamp)
{
	return int(TotalSeconds(FromUnixTime(timeStamp) - UtcNow()));
}

bool Date::IsNextDay(std::string_view key)
{
	const std::string stored = preferences::GetText(key);
	// Without a mark it is a new day. A text that gives no number counts as 0, a day in 1970, and
	// so as a new day too.
	if (!stored.empty() && IsTheSameDayWithUtc(FromUnixTime(ParseInteger(stored).value_or(0))))
		return false;
	UpdateNextDayTime(key);
	return true;
}

void Date::UpdateNextDayTime(std::string_view key)
{
	preferences::SetText(key, std::to_string(std::int64_t(TotalSeconds(UtcNow().Midnight() - ::Date::Epoch()))));
}

void Timer::SetOriginalTime(float newLifetime)
{
	originalTime = newLifetime;
	// With 8 seconds left, a new length of 5 leaves 5, while 20 leaves 8.
	timeLeft = std::min(timeLeft, newLifetime);
}

void Timer::Update(float deltaTime, bool clamp)
{
	timeLeft -= deltaTime;
	// A negative deltaTime gives time back, so then the upper end is checked: with 9 of 10 seconds
	// left, -3 makes 12, which is cut to 10.
	if (clamp)
		timeLeft = deltaTime > 0 ? std::max(timeLeft, 0.f) : std::min(timeLeft, originalTime);
}

std::string Timer::GetDisplayString(double totalSeconds)
{
	return ConvertToShortTimerText(Seconds(std::abs(totalSeconds)));
}

std::string Timer::GetEnergyCountDownString(double totalSeconds)
{
	const std::string text = GetDisplayString(totalSeconds);
	return text.starts_with("00:") ? text.substr(3) : text;
}
}
