#pragma once

#include <chrono>
#include <compare>
#include <cstdint>
#include <optional>
#include <ratio>
#include <string>
#include <string_view>

// Dates and lengths of time, as text too, and the words of the calendar.

// A length of time in ticks of 100 nanoseconds. Durations of std::chrono (2h, 30s) convert to it.
using Time_Span = std::chrono::duration<std::int64_t, std::ratio<1, 10'000'000>>;

// Conversions between spans and fractional numbers. What is too long becomes the longest span.
Time_Span Days(double days);
Time_Span Hours(double hours);
Time_Span Minutes(double minutes);
Time_Span Seconds(double seconds);
double TotalDays(Time_Span span);
double TotalHours(Time_Span span);
double TotalMinutes(Time_Span span);
double TotalSeconds(Time_Span span);

// A span as a clock shows it. All parts of a negative span are negative.
struct Span_Parts
{
	std::int64_t days = 0;
	int hours = 0;
	int minutes = 0;
	int seconds = 0;

	bool operator==(const Span_Parts&) const = default;
};
Span_Parts SplitSpan(Time_Span span);

// A point in time: ticks of 100 nanoseconds since the beginning of the year 1, up to the end of the year 9999. Tick 0
// means "never" or "none", the last one "for ever". Sums and conversions that would leave the range stay at its end.
class Date
{
public:
	enum class Kind
	{
		neither,
		utc,
		local
	};
	static constexpr std::int64_t lastTick = 3'155'378'975'999'999'999;

	constexpr Date() = default;
	constexpr explicit Date(std::int64_t ticks, Kind kind = Kind::neither)
		: ticks(ticks < 0          ? 0
				: ticks > lastTick ? lastTick
								   : ticks),
		  kind(kind)
	{}
	// Midnight of a day. A day that does not exist is an error.
	static Date Of(int year, int month, int day, Kind kind = Kind::utc);
	static constexpr Date Forever() { return Date(lastTick); }
	// 1970, where the seconds of most services begin.
	static constexpr Date Epoch() { return Date(621'355'968'000'000'000, Kind::utc); }

	std::int64_t Ticks() const { return ticks; }
	Kind GetKind() const { return kind; }
	Date As(Kind newKind) const { return Date(ticks, newKind); }

	// Compares only the ticks, not the kind.
	bool operator==(const Date& other) const { return ticks == other.ticks; }
	auto operator<=>(const Date& other) const { return ticks <=> other.ticks; }
	Date operator+(Time_Span span) const;
	Date operator-(Time_Span span) const;
	Time_Span operator-(const Date& other) const { return Time_Span(ticks - other.ticks); }
	Date& operator+=(Time_Span span) { return *this = *this + span; }
	Date& operator-=(Time_Span span) { return *this = *this - span; }

	int Year() const;
	int Month() const;
	int Day() const;
	// 0 is Sunday.
	int DayOfWeek() const;
	// 1 is the first of January.
	int DayOfYear() const;
	Date Midnight() const;
	Time_Span TimeOfDay() const;

	// By the phone's time zone as it is on that date. A date of Kind::neither counts as UTC in ToLocal, and as local
	// time in ToUtc.
	Date ToLocal() const;
	Date ToUtc() const;

	// As in "dd.MM.yyyy HH:mm:ss". The pattern knows yyyy, yy, MM, dd, HH, mm, ss and one to seven times f; every other
	// character stands for itself.
	std::string ToText(std::string_view pattern) const;
	// Reads exactly this pattern. A text that does not fit, or a day that does not exist, gives none.
	static std::optional<Date> FromText(std::string_view text, std::string_view pattern, Kind kind = Kind::utc);

	// "2024-03-05T07:09:11.1234567" with "Z" for UTC, the offset for local time and nothing for neither. Reading keeps
	// the kind.
	std::string ToIso() const;
	static std::optional<Date> FromIso(std::string_view text);
	// Reads "03/05/2024 07:09:11" and the form above. A date with a time zone becomes local time.
	static std::optional<Date> FromAnyText(std::string_view text);

private:
	std::int64_t ticks = 0;
	Kind kind = Kind::neither;
};

// A date, in UTC, that records keep as the number of its ticks:
//	Stored_Date lastOpened;
//	field("_lastOpenedTicks", record.lastOpened);
struct Stored_Date : Date
{
	Stored_Date() = default;
	Stored_Date(const Date& date) : Date(date) {}
};

// The patterns of dates that are sent, stored or shown.
namespace date_pattern
{
constexpr std::string_view general = "MM/dd/yyyy HH:mm:ss";
constexpr std::string_view iso_milliseconds = "yyyy-MM-ddTHH:mm:ss.fffZ";
constexpr std::string_view player = "dd.MM.yyyy";
constexpr std::string_view adverts = "dd/MM/yyyy HH:mm:ss";
}

int DaysInMonth(int year, int month);

// As the phone writes dates in its language, for log lines.
std::string DeviceText(const Date& date);

// Calendar words by the code of a language, as in "pt-br".
std::string MonthName(std::string_view language, int month);
// 0 is Sunday.
int FirstDayOfWeek(std::string_view language);
