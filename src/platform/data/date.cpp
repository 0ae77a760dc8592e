/*
 * Turns ticks into calendar fields, text and local time, and back. The calendar comes from
 * std::chrono, time zones and languages from Qt. ToText and FromText walk through a pattern in the
 * same way and share Date_Fields, and the ISO functions build on them. The kind only says how the
 * ticks are to be read: As changes this mark alone, while ToLocal and ToUtc shift the ticks too.
 * The zone's name is the one shared state, and Zone reads it anew for each conversion.
 */
#include "platform/data/date.h"

#include "platform/app/frame.h"

#include <QDateTime>
#include <QLocale>
#include <QTimeZone>

#include <cmath>
#include <stdexcept>

using namespace std::chrono;

namespace
{
constexpr std::int64_t ticksPerSecond = 10'000'000;
constexpr sys_days firstDay = year(1) / 1 / 1;

std::string& ZoneName()
{
	static std::string name;
	return name;
}

// As long as no name is set, the phone's own zone counts.
QTimeZone Zone()
{
	return ZoneName().empty() ? QTimeZone::systemTimeZone() : QTimeZone(QByteArray::fromStdString(ZoneName()));
}

// Converting a double outside the range of int64 is undefined, so the ticks are first cut to a
// limit just below 2^63, and NaN becomes 0. For example, 1.5 days are 1,296,000,000,000 ticks.
Time_Span Span(double count, double ticksPerUnit)
{
	const double ticks = std::round(count * ticksPerUnit);
	const double limit = 9.2233720368547e18;
	return Time_Span(std::int64_t(std::isnan(ticks) ? 0 : std::clamp(ticks, -limit, limit)));
}

// duration_cast cuts towards zero, which gives the right day only because the ticks of a Date are
// never negative.
year_month_day Calendar(const Date& date)
{
	return firstDay + duration_cast<days>(Time_Span(date.Ticks()));
}

// Puts the date's clock reading into the zone without shifting it: 12:00 stays 12:00 in any zone.
// UTC serves only to split the ticks into a day and a time. Ticks below a millisecond are lost, so
// callers that need them take just the offset from the result and apply it to the date itself.
QDateTime ToQt(const Date& date, const QTimeZone& zone)
{
	const std::int64_t milliseconds = (date.Ticks() - Date::Epoch().Ticks()) / 10'000;
	const QDateTime utc = QDateTime::fromMSecsSinceEpoch(milliseconds, QTimeZone::utc());
	return QDateTime(utc.date(), utc.time(), zone);
}

// The parts of a date, found by the letter that stands for them in a pattern.
struct Date_Fields
{
	int year = 1;
	int month = 1;
	int day = 1;
	int hour = 0;
	int minute = 0;
	int second = 0;
	// In ticks, from 0 to 9,999,999.
	int fraction = 0;

	int* Find(char letter)
	{
		switch (letter)
		{
		case 'y':
			return &year;
		case 'M':
			return &month;
		case 'd':
			return &day;
		case 'H':
			return &hour;
		case 'm':
			return &minute;
		case 's':
			return &second;
		case 'f':
			return &fraction;
		default:
			return nullptr;
		}
	}

	// Gives none for 30 February, for the year 0, which lies before the first tick, and for a time
	// such as 24:00 or a leap second 60.
	std::optional<Date> ToDate(Date::Kind kind) const
	{
		const year_month_day date = std::chrono::year(year) / month / day;
		if (year < 1 || !date.ok() || hour > 23 || minute > 59 || second > 59)
			return {};
		const Time_Span time = hours(hour) + minutes(minute) + seconds(second) + Time_Span(fraction);
		return Date(Time_Span(sys_days(date) - firstDay + time).count(), kind);
	}
};

int Power10(int exponent)
{
	return exponent == 0 ? 1 : 10 * Power10(exponent - 1);
}

// The number of equal letters at the beginning.
std::size_t Run(std::string_view pattern)
{
	// The pattern mustn't be empty; the loops of ToText and FromText see to that.
	const std::size_t end = pattern.find_first_not_of(pattern[0]);
	return end == std::string_view::npos ? pattern.size() : end;
}

// Takes no sign and no spaces, so a field that is read can't be negative.
std::optional<int> ReadDigits(std::string_view text)
{
	int number = 0;
	for (const char digit : text)
	{
		if (digit < '0' || digit > '9')
			return {};
		number = number * 10 + (digit - '0');
	}
	return number;
}

std::string Offset(const Date& local)
{
	const int minutes = ToQt(local, Zone()).offsetFromUtc() / 60;
	char text[16];
	// The sign is written by itself and the digits come from the absolute value: -210 minutes
	// become "-03:30".
	std::snprintf(text, sizeof text, "%c%02d:%02d", minutes < 0 ? '-' : '+', std::abs(minutes) / 60 % 100,
		std::abs(minutes) % 60);
	return text;
}

// Reads "+02:00".
std::optional<Time_Span> ReadOffset(std::string_view text)
{
	if (text.size() != 6 || (text[0] != '+' && text[0] != '-') || text[3] != ':')
		return {};
	const auto hour = ReadDigits(text.substr(1, 2));
	const auto minute = ReadDigits(text.substr(4, 2));
	if (!hour || !minute || *hour > 14 || *minute > 59)
		return {};
	const Time_Span offset = hours(*hour) + minutes(*minute);
	return text[0] == '-' ? -offset : offset;
}

QLocale Locale(std::string_view language)
{
	// The calendar of Arabic depends on the country; Chinese is named by its script.
	if (language == "ar")
		language = "ar-BH";
	else if (language == "zh-chs")
		language = "zh-Hans";
	else if (language == "zh-cht")
		language = "zh-Hant";
	return QLocale(QString::fromUtf8(language.data(), qsizetype(language.size())));
}
}

Time_Span Days(double days)
{
	return Span(days, 86400. * ticksPerSecond);
}

Time_Span Hours(double hours)
{
	return Span(hours, 3600. * ticksPerSecond);
}

Time_Span Minutes(double minutes)
{
	return Span(minutes, 60. * ticksPerSecond);
}

Time_Span Seconds(double seconds)
{
	return Span(seconds, ticksPerSecond);
}

double TotalDays(Time_Span span)
{
	return double(span.count()) / ticksPerSecond / 86400;
}

double TotalHours(Time_Span span)
{
	return double(span.count()) / ticksPerSecond / 3600;
}

double TotalMinutes(Time_Span span)
{
	return double(span.count()) / ticksPerSecond / 60;
}

double TotalSeconds(Time_Span span)
{
	return double(span.count()) / ticksPerSecond;
}

Span_Parts SplitSpan(Time_Span span)
{
	// Division cuts towards zero and the remainder keeps the sign, so -90 seconds become -1 minute
	// and -30 seconds.
	const std::int64_t seconds = span.count() / ticksPerSecond;
	return {seconds / 86400, int(seconds / 3600 % 24), int(seconds / 60 % 60), int(seconds % 60)};
}

Date Date::Of(int year, int month, int day, Kind kind)
{
	const auto date = Date_Fields{year, month, day}.ToDate(kind);
	if (!date)
		throw std::out_of_range(
			"There is no day " + std::to_string(year) + "-" + std::to_string(month) + "-" + std::to_string(day));
	return *date;
}

Date Date::operator+(Time_Span span) const
{
	// Only a huge span overflows int64, and its sign tells which end of the range was passed.
	// Smaller overshoots are cut by the constructor.
	std::int64_t sum = 0;
	if (__builtin_add_overflow(ticks, span.count(), &sum))
		sum = span.count() > 0 ? lastTick : 0;
	return Date(sum, kind);
}

Date Date::operator-(Time_Span span) const
{
	// Not written as a sum with -span, because the lowest int64 has no positive counterpart.
	std::int64_t difference = 0;
	if (__builtin_sub_overflow(ticks, span.count(), &difference))
		difference = span.count() < 0 ? lastTick : 0;
	return Date(difference, kind);
}

int Date::Year() const
{
	return int(Calendar(*this).year());
}

int Date::Month() const
{
	return int(unsigned(Calendar(*this).month()));
}

int Date::Day() const
{
	return int(unsigned(Calendar(*this).day()));
}

int Date::DayOfWeek() const
{
	return int(weekday(sys_days(Calendar(*this))).c_encoding());
}

int Date::DayOfYear() const
{
	const year_month_day date = Calendar(*this);
	return int((sys_days(date) - sys_days(date.year() / 1 / 1)).count()) + 1;
}

Date Date::Midnight() const
{
	return *this - TimeOfDay();
}

Time_Span Date::TimeOfDay() const
{
	// Tick 0 is a midnight and all days count 86400 seconds, so the remainder is the time since
	// midnight.
	return Time_Span(ticks % (86400 * ticksPerSecond));
}

Date Date::ToLocal() const
{
	if (kind == Kind::local)
		return *this;
	// The ticks are read as UTC here, which names one instant, so the zone has exactly one offset
	// for it.
	const int offset = Zone().offsetFromUtc(ToQt(*this, QTimeZone::utc()));
	return (*this + std::chrono::seconds(offset)).As(Kind::local);
}

Date Date::ToUtc() const
{
	if (kind == Kind::utc)
		return *this;
	// Here the ticks are a reading of the local clock, so the offset is looked up by that reading.
	// When the clocks change, an hour is skipped or comes twice, and Qt decides which offset
	// counts.
	return (*this - std::chrono::seconds(ToQt(*this, Zone()).offsetFromUtc())).As(Kind::utc);
}

std::string Date::ToText(std::string_view pattern) const
{
	const year_month_day date = Calendar(*this);
	const Span_Parts time = SplitSpan(TimeOfDay());
	Date_Fields fields{int(date.year()), int(unsigned(date.month())), int(unsigned(date.day())), time.hours,
		time.minutes, time.seconds, int(ticks % ticksPerSecond)};
	std::string text;
	while (!pattern.empty())
	{
		const int* field = fields.Find(pattern[0]);
		// A run of one letter is one field, and its length is the number of digits.
		const std::size_t width = field ? Run(pattern) : 1;
		if (!field)
			text += pattern[0];
		else
		{
			// A fraction keeps its leading digits: 1234567 shown with fff is 1234567 / 10000 =
			// 123. Other fields keep their last ones: 2024 shown with yy is 2024 % 100 = 24.
			const int shown = pattern[0] == 'f' ? *field / Power10(7 - int(width)) : *field % Power10(int(width));
			const std::string digits = std::to_string(shown);
			text.append(width - digits.size(), '0').append(digits);
		}
		pattern.remove_prefix(width);
	}
	return text;
}

std::optional<Date> Date::FromText(std::string_view text, std::string_view pattern, Kind kind)
{
	// Fields that the pattern leaves out keep their defaults, so a pattern without a time gives
	// midnight.
	Date_Fields fields;
	while (!pattern.empty())
	{
		int* field = fields.Find(pattern[0]);
		const std::size_t width = field ? Run(pattern) : 1;
		// Widths are fixed: dd reads "05" but not "5" at the end of a text.
		if (text.size() < width || (!field && text[0] != pattern[0]))
			return {};
		if (field)
		{
			const auto number = ReadDigits(text.substr(0, width));
			if (!number)
				return {};
			*field = *number;
			// Digits of a fraction are scaled to ticks: "123" read with fff is 123 * 10000 =
			// 1,230,000. A year of two digits belongs to the years from 2000 on.
			if (pattern[0] == 'f')
				*field *= Power10(7 - int(width));
			else if (pattern[0] == 'y' && width == 2)
				*field += 2000;
		}
		pattern.remove_prefix(width);
		text.remove_prefix(width);
	}
	// Text left over after the pattern counts as a mismatch.
	return text.empty() ? fields.ToDate(kind) : std::nullopt;
}

std::string Date::ToIso() const
{
	const std::string text = ToText("yyyy-MM-ddTHH:mm:ss.fffffff");
	return kind == Kind::utc ? text + "Z" : kind == Kind::local ? text + Offset(*this) : text;
}

std::optional<Date> Date::FromIso(std::string_view text)
{
	constexpr std::string_view toSeconds = "yyyy-MM-ddTHH:mm:ss";
	// A text that is too short fails here, so the prefix removed below is known to be there.
	auto date = FromText(text.substr(0, toSeconds.size()), toSeconds, Kind::neither);
	if (!date)
		return {};
	text.remove_prefix(toSeconds.size());
	if (text.starts_with('.'))
	{
		// When nothing follows the digits, find gives npos and the size takes its place. In ".5Z"
		// there is one digit, which makes 5 * 10^6 ticks, half a second.
		const std::size_t digits = std::min(text.find_first_not_of("0123456789", 1), text.size()) - 1;
		if (digits < 1 || digits > 7)
			return {};
		*date += Time_Span(*ReadDigits(text.substr(1, digits)) * Power10(7 - int(digits)));
		text.remove_prefix(digits + 1);
	}
	if (text.empty())
		return date;
	if (text == "Z")
		return date->As(Kind::utc);
	const auto offset = ReadOffset(text);
	// Taking the offset away gives UTC, which then moves to the phone's zone: 09:00+02:00 is 07:00
	// UTC, and 08:00 on a phone at +01:00.
	return offset ? std::optional((*date - *offset).As(Kind::utc).ToLocal()) : std::nullopt;
}

std::optional<Date> Date::FromAnyText(std::string_view text)
{
	if (const auto date = FromText(text, date_pattern::general, Kind::neither))
		return date;
	const auto date = FromIso(text);
	// Only "Z" is left to convert, as FromIso has already turned an offset into local time.
	return date && date->kind == Kind::utc ? date->ToLocal() : date;
}

int DaysInMonth(int year, int month)
{
	// A month 13 gives 0 instead of an error.
	const year_month_day_last last = std::chrono::year(year) / month / std::chrono::last;
	return last.ok() ? int(unsigned(last.day())) : 0;
}

Time_Span ZoneOffset()
{
	// Leaves out daylight saving, unlike ToLocal: in Berlin this is one hour in summer too.
	return seconds(Zone().standardTimeOffset(ToQt(DeviceUtcNow(), QTimeZone::utc())));
}

std::string DeviceText(const Date& date)
{
	const QLocale phone = QLocale::system();
	// UTC keeps the date's clock reading as it is; nothing is shifted to the phone's zone.
	const QDateTime time = ToQt(date, QTimeZone::utc());
	return (phone.toString(time.date(), QLocale::ShortFormat) + ' ' + time.toString("HH:mm:ss")).toStdString();
}

std::string MonthName(std::string_view language, int month)
{
	return Locale(language).standaloneMonthName(month).toStdString();
}

int FirstDayOfWeek(std::string_view language)
{
	// Qt counts from Monday as 1 to Sunday as 7, so the remainder turns Sunday into 0.
	return Locale(language).firstDayOfWeek() % 7;
}

void SetDeviceZone(std::string_view name)
{
	ZoneName() = name;
}
