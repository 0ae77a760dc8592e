#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "shop/purchase_records.h"

#include <algorithm>
#include <optional>

// A present for each day of the month. Whoever missed a day can bring it back with an advert, one a day, until the
// month is over. The season decides how calendar and lobby look.

// The presents of one day.
struct Calendar_Day
{
	// From 1; −1 is the last day of the month, −2 the one before.
	int day = 0;
	std::vector<VO_Purchase_Item> items;

	static void Fields(auto&& field, auto& day)
	{
		field("day", day.day);
		field("items", day.items);
	}
};

// The calendar's broadcast. It is the same for every year.
struct Config_Calendar
{
	struct Month
	{
		int month = 0;
		std::vector<Calendar_Day> rewards;
		// Replace the usual ones on their days. The calendar marks these days as special in advance.
		std::vector<Calendar_Day> specialRewards;

		static void Fields(auto&& field, auto& month)
		{
			field("month", month.month);
			field("rewards", month.rewards);
			field("specialRewards", month.specialRewards);
		}
	};
	// A season. Its name selects the calendar's pictures and the effect in the lobby, such as snow.
	struct Template
	{
		int startMonth = 0;
		int startDay = 0;
		std::string name;
		// In days. Below zero it lasts until the next one begins.
		int length = -1;

		static void Fields(auto&& field, auto& season)
		{
			field("startMonth", season.startMonth);
			field("startDay", season.startDay);
			field("name", season.name);
			field("length", season.length);
		}
	};
	static constexpr char DefaultTemplateName[] = "Spring";

	// For months that have none of their own.
	Month defaultMonth;
	std::vector<Month> months;
	std::vector<Template> templates;

	// Empty when there is none.
	std::vector<VO_Purchase_Item> GetReward(const Date& date) const;
	bool IsSpecial(const Date& date) const;
	std::string GetTemplateName(const Date& date) const;
	// Sorts the seasons by their start and drops those whose start date doesn't exist.
	void AfterReading();

	static void Fields(auto&& field, auto& config)
	{
		field("defaultMonth", config.defaultMonth);
		field("months", config.months);
		field("templates", config.templates);
	}

private:
	const Month& FindMonth(const Date& date) const;
};

// How far the player is in one month.
struct VO_Calendar_State
{
	// Any time in the month to which this state belongs.
	Stored_Date date;
	// The last time that an advert brought back a day.
	Stored_Date adsDate;
	std::vector<int> availableDays;
	// The days whose presents were taken, with what the player got.
	std::vector<Calendar_Day> rewardedDays;
	// The season that the player has been told about.
	std::string templateName;
	// The new month hasn't been announced to him yet.
	bool needShowPromo = false;

	bool IsAvailable(int day) const { return std::ranges::count(availableDays, day) > 0; }
	// Null until the day's present is taken.
	const Calendar_Day* FindRewarded(int day) const;

	static void Fields(auto&& field, auto& state)
	{
		field("_date", state.date, in_snapshot_as("calendar_date"));
		field("_adsDate", state.adsDate, in_snapshot_as("calendar_ads_date"));
		field("_availableDays", state.availableDays, in_snapshot_as("calendar_available_days"));
		field("_rewardedDays", state.rewardedDays, in_snapshot_as("calendar_rewarded_days"));
		field("template", state.templateName, in_snapshot_as("calendar_template"));
		field("needShowPromo", state.needShowPromo, in_snapshot_as("calendar_needs_to_show_promo"));
	}
};

enum class CalendarRewardState
{
	Pending,
	Available,
	Claimed,
	Missed
};

// A day is its number in the current month, by the server's clock.
class Proxy_Calendar : public Proxy_Storage_File<VO_Calendar_State>, public Broadcast_Reader, public Each_Second
{
public:
	using State = CalendarRewardState;
	static constexpr char Name[] = "Proxy_Calendar";
	static constexpr Topic<> CalendarMonthStarted{"CalendarMonthStarted"};
	// With the day.
	static constexpr Topic<int> CalendarRewardStateChanged{"CalendarRewardStateChanged"};
	// For the reports.
	static constexpr Topic<Date> CalendarAnalyticsRewardClaimed{"CalendarAnalyticsRewardClaimed"};
	// The player has opened the calendar himself.
	static constexpr Topic<Date> CalendarAnalyticsIconClicked{"CalendarAnalyticsIconClicked"};
	static constexpr Topic<Date> CalendarPromoSeenWindow{"CalendarPromoSeenWindow"};

	explicit Proxy_Calendar(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "clndr"}) {}

	// Reads the broadcast, as soon as there is one.
	void Initialize();
	void ReadBroadcasts() override { Initialize(); }
	bool isReady() const { return _config.has_value(); }
	// Whether this month has any.
	bool HasPresents() const;
	// The season, as in "Winter". Empty until the broadcast has come.
	std::string GetTemplate() const;

	Date today() const;
	Date GetDate(int day) const;
	State GetRewardState(int day) const;
	bool IsSpecial(int day) const;
	std::vector<VO_Purchase_Item> GetReward(int day) const;
	// Where the calendar opens: what can be taken comes first, then what can be brought back.
	int GetBestShowDay() const;
	// None when no day of this month is missed.
	std::optional<int> FindFirstMissedDay() const;
	// Whether there is a present to take, or a missed day that can be brought back now.
	bool GetRedPoint() const;

	// Gives the player the day's presents and returns them. Empty when there is nothing to take.
	std::vector<VO_Purchase_Item> ClaimReward(int day);
	// Shows the advert that brings back a missed day. If the month ends during the advert, the player gets the present
	// at once.
	Task<> SetAvailable(int day);
	// When the next one may be watched.
	Date GetNextAdTime() const;
	bool adsAvailable() const;

	// The player knows of the new month.
	void FinishPromo();
	void ResetMonthIfNeeded();
	void OnOneSecondHasPassed() override;

private:
	void Give(const Date& date, const std::vector<VO_Purchase_Item>& items) const;

	std::optional<Config_Calendar> _config;
};
