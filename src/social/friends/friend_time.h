#pragma once

#include "platform/app/device.h"
#include "platform/data/date.h"

#include <algorithm>
#include <cmath>
#include <string>

// Times and countdowns of the friends' service. They go by the phone's clock.

namespace Orvane::Friends::Date
{
::Date UtcNow();
::Date FromUnixTime(std::int64_t seconds);
// The game server gives some times in milliseconds since 1970.
::Date FromMilliseconds(std::int64_t milliseconds);
bool IsTheSameDayWithUtc(const ::Date& time);
// Whole seconds since 1970, now or a while later.
std::int64_t ServiceUtcStamp(Time_Span later = {});
// Negative when it has passed.
int GetRemainingSecondsByStamp(std::int64_t timeStamp);
// True once a day for each key.
bool IsNextDay(std::string_view key);
// Makes IsNextDay return false for this key until the next day.
void UpdateNextDayTime(std::string_view key);

// Remembered until the game ends. The server names them in seconds since 1970.
inline ::Date PlayerLastLoginTime, NextDayLoginTime, FirstChargeClaimTime, FirstChargeDuration, SevenDayTaskTime;
// The only one in local time.
inline void SetLastPlayerLoginTime(std::int64_t seconds)
{
	PlayerLastLoginTime = FromUnixTime(seconds).ToLocal();
}
inline void SetNextDayLoginCanClaim(std::int64_t seconds)
{
	NextDayLoginTime = FromUnixTime(seconds);
}
inline void SetFirstChargeClaimTime(std::int64_t seconds)
{
	FirstChargeClaimTime = FromUnixTime(seconds);
}
inline void SetFirstChargeDuration(std::int64_t seconds)
{
	FirstChargeDuration = FromUnixTime(seconds);
}
inline void SetSevenDayTaskTime(std::int64_t seconds)
{
	SevenDayTaskTime = FromUnixTime(seconds);
}
}

namespace Orvane::Friends
{
// From 0, never, to 1, always.
inline bool Chance(float chanceOfSuccess)
{
	return chanceOfSuccess >= device::Random(0.f, 1.f);
}

// From one number to another.
template <typename Number>
struct Range
{
	Number Min = 0;
	Number Max = 0;

	Number Span() const { return std::abs(Max - Min); }
	float Midpoint() const { return float(Min) + float(Max - Min) * 0.5f; }
	Number GetValueAtPercentOfRange(float percent) const { return Min + Number(float(Max - Min) * percent); }
	float GetPercentOfRangeAtValue(Number value) const { return float(value - Min) / float(Span()); }
	// For whole numbers, Max itself is excluded.
	bool Contains(Number value) const { return IsContains(value) && !(std::is_integral_v<Number> && value == Max); }
	bool IsContains(Number value) const { return Min <= value && value <= Max; }
	Number Clamp(Number value) const { return std::max(Min, std::min(value, Max)); }
	void ClampMinAt(Number clamp) { Min = std::max(Min, clamp); }
	// Any of them, including the last one.
	Number Random() const
	{
		if constexpr (std::is_integral_v<Number>)
			return device::Random(Min, Max + 1);
		else
			return device::Random(Min, Max);
	}
	// "3-7", or "3" when there is no other one.
	std::string ToReadableString() const
	{
		return Min == Max ? std::to_string(Min) : std::to_string(Min) + "-" + std::to_string(Max);
	}
};
using RangeF = Range<float>;
using RangeI = Range<int>;

// Counts seconds down.
class Timer
{
public:
	explicit Timer(float seconds = 1) { Set(seconds); }
	Timer(int hours, int minutes, int seconds) : Timer(GetSeconds(hours, minutes, seconds)) {}
	explicit Timer(const RangeF& lifeRange) : range(lifeRange) { Reset(); }

	float OriginalTime() const { return originalTime; }
	// Below 0 when it has been over for a while.
	float TimeLeft() const { return timeLeft; }
	bool Done() const { return timeLeft <= 0; }
	float PercentLeft() const { return timeLeft / originalTime; }
	float PercentElapsed() const { return 1 - PercentLeft(); }

	void Set(float newLifetime) { originalTime = timeLeft = newLifetime; }
	// Never adds to the time that is left.
	void SetOriginalTime(float newLifetime);
	// With `clamp`, the time left stays between 0 and OriginalTime().
	void Update(float deltaTime, bool clamp = false);
	void TimeTravelTo(float updatedTime) { timeLeft = updatedTime; }
	void ResetToPercent(float percentLeft) { timeLeft = originalTime * percentLeft; }
	// With a range, it gets a new length.
	void Reset() { range ? Set(range->Random()) : Set(originalTime); }
	void Invert() { timeLeft = originalTime - timeLeft; }

	static float GetSeconds(int hours, int minutes, int seconds)
	{
		return float(hours * 3600 + minutes * 60 + seconds);
	}
	// "02:05:09", whether the time is still to come or over.
	static std::string GetDisplayString(double totalSeconds);
	// Below an hour "05:09".
	static std::string GetEnergyCountDownString(double totalSeconds);

private:
	float originalTime = 0;
	float timeLeft = 0;
	std::optional<RangeF> range;
};
}
