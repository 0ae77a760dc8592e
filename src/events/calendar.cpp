/*
 * Hands out presents for the days of a month and remembers which were taken. The configuration
 * tells what a date brings and which season it belongs to. The proxy combines this with the saved
 * state and the UTC clock into a state for each day, which the shop entry, the promotion icon and
 * the red point are drawn from. Saved days are plain numbers within one month, so they are emptied
 * when the month changes: at the start, as time passes and before a claim. Changes are saved first
 * and announced afterwards.
 */
#include "events/calendar.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/debug_controls.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "events/calendar_windows.h"
#include "lobby/pages/lobby_air.h"
#include "lobby/promotions/promotion.h"
#include "platform/data/text.h"
#include "shop/currency_tip.h"
#include "shop/rewarded_ads.h"
#include "shop/shop_places.h"
#include "tasks/player_task.h"
#include "wallet/reward_items.h"

static const Made_At_Start<Proxy_Calendar> calendarClass;

namespace
{
// A state that was taken over from another phone may still be that of the last month.
const Before_Lobby preparation("calendar", [](Facade& facade) { Get<Proxy_Calendar>(facade).Initialize(); });

const After_Lobby step("calendar", [](Facade& facade, Lobby_Source) -> Task<> {
	const auto& calendar = Get<Proxy_Calendar>(facade);
	// Opening the window here doesn't clear the flag. FinishPromo does that.
	if (calendar.HasPresents() && calendar.data.needShowPromo)
		OpenWindowInTurn<Mediator_Calendar_Promo_Window>(facade);
	co_return;
});

const Lobby_Effect season([](const Facade& facade) {
	// The effect may be asked for when there is no calendar, so this uses Find and answers with an
	// empty name.
	const auto* calendar = Find<Proxy_Calendar>(facade);
	return calendar ? calendar->GetTemplate() : "";
});

const Way_To_More wayToMore(
	ObtainChannel::Calendar,
	[](Currency currency, const Facade& facade) {
		const auto& calendar = Get<Proxy_Calendar>(facade);
		return calendar.HasPresents() && IsMoreOf(currency, calendar.GetReward(calendar.GetBestShowDay()));
	},
	OpenCalendar);

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& calendar = Get<Proxy_Calendar>(facade);
	if (!calendar.HasPresents())
		return {};
	return {{.id = "Mediator_Calendar_Promo_Icon",
		.picture = "shop/calendar",
		.open = [&facade] { OpenCalendar(facade); },
		.start = calendar.today(),
		.hasNews = calendar.GetRedPoint()}};
});

const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	const auto& calendar = Get<Proxy_Calendar>(facade);
	if (!calendar.HasPresents())
		return std::nullopt;
	return Shop_Entry{.id = "signInGiftList",
		.picture = "shop/calendar",
		.title = "#shop_calendar",
		.open = [&facade] { OpenCalendar(facade); },
		.hasNews = calendar.GetRedPoint(),
		.priority = 8};
});

const Debug_Way_Out promo("Calendar", "Window of the month", [](Facade& facade) {
	// Without the flag FinishPromo would do nothing for a window opened by hand.
	Get<Proxy_Calendar>(facade).data.needShowPromo = true;
	OpenWindow<Mediator_Calendar_Promo_Window>(facade);
});

const Calendar_Day* FindDay(const std::vector<Calendar_Day>& rewards, const Date& date)
{
	const int last = DaysInMonth(date.Year(), date.Month());
	// A negative day counts from the end of the month: -1 is the 31st in a month of 31 days and
	// the 30th in one of 30. If two entries meet on one day, the first in the list wins.
	const auto reward = std::ranges::find_if(
		rewards, [&](const Calendar_Day& one) { return date.Day() == (one.day < 0 ? one.day + last + 1 : one.day); });
	return reward == rewards.end() ? nullptr : &*reward;
}

// Not every year has a 29th of February.
bool Exists(const Config_Calendar::Template& season)
{
	constexpr int common_year = 2001;
	// The month is checked first, as its number of days is only asked for when it is valid.
	// Measured by a common year, a start on 29 February is refused, so the start can be turned
	// into a date in any year.
	const bool exists = season.startMonth >= 1 && season.startMonth <= 12 && season.startDay >= 1 &&
						season.startDay <= DaysInMonth(common_year, season.startMonth);
	if (!exists)
		Logger_Orvane::LogWarning(Format("The season «{0}» of the calendar begins on no day", season.name));
	return exists;
}
}

const Config_Calendar::Month& Config_Calendar::FindMonth(const Date& date) const
{
	const auto month = std::ranges::find(months, date.Month(), &Month::month);
	return month == months.end() ? defaultMonth : *month;
}

std::vector<VO_Purchase_Item> Config_Calendar::GetReward(const Date& date) const
{
	const Month& month = FindMonth(date);
	const Calendar_Day* reward = FindDay(month.specialRewards, date);
	// A special entry without items still marks the day as special, but the present is then the
	// month's ordinary one.
	if (!reward || reward->items.empty())
		reward = FindDay(month.rewards, date);
	return reward ? reward->items : std::vector<VO_Purchase_Item>();
}

bool Config_Calendar::IsSpecial(const Date& date) const
{
	return FindDay(FindMonth(date).specialRewards, date);
}

void Config_Calendar::AfterReading()
{
	// Impossible starts must go before GetTemplateName makes dates of them. The order by start
	// lets it stop at the first season still to come. For the same start, a negative length, which
	// means no end, comes first and the longest season last.
	std::erase_if(templates, [](const Template& season) { return !Exists(season); });
	std::ranges::sort(templates, {},
		[](const Template& season) { return std::tuple(season.startMonth, season.startDay, season.length); });
}

std::string Config_Calendar::GetTemplateName(const Date& date) const
{
	const auto start = [](const Template& season, int year) {
		return Date::Of(year, season.startMonth, season.startDay);
	};
	// The first day counts: a season of 10 days from 28 December lasts through 6 January.
	const auto lasts = [&](const Template& season, int year) {
		return season.length < 0 || date - start(season, year) < Days(season.length);
	};
	// A season that began last year may still be on.
	const Template* present = nullptr;
	// Goes backwards to find the season of last year that began latest and still lasts. One
	// without an end always does.
	for (auto season = templates.rbegin(); season != templates.rend() && !present; ++season)
		if (lasts(*season, date.Year() - 1))
			present = &*season;
	// Later starts replace earlier ones, except where an endless season meets one with an end.
	// With 10 days from 1 June and an endless season from 5 June, the first stays until 10 June
	// and the endless one shows from 11 June.
	for (const Template& season : templates)
	{
		if (start(season, date.Year()) > date)
			break;
		// A season without an end doesn't cut short one with an end.
		const bool waits = season.length < 0 && present && present->length > 0;
		if (lasts(season, date.Year()) && !waits)
			present = &season;
	}
	return present && !present->name.empty() ? present->name : DefaultTemplateName;
}

const Calendar_Day* VO_Calendar_State::FindRewarded(int day) const
{
	const auto rewarded = std::ranges::find(rewardedDays, day, &Calendar_Day::day);
	return rewarded == rewardedDays.end() ? nullptr : &*rewarded;
}

void Proxy_Calendar::Initialize()
{
	// The configuration is fetched only while there is none, so a second call keeps it. The check
	// of the month then runs at once and doesn't wait for the next tick.
	if (!isReady())
		_config = Get<Proxy_Broadcasts>(facade).GetFirstPayload<Config_Calendar>(Names_Broadcast::Calendar);
	OnOneSecondHasPassed();
}

bool Proxy_Calendar::HasPresents() const
{
	if (!isReady())
		return false;
	// Looks at the whole month, past and fetched days included, so the calendar doesn't vanish
	// once the last present is taken.
	for (int day = DaysInMonth(today().Year(), today().Month()); day > 0; --day)
		if (!GetReward(day).empty())
			return true;
	return false;
}

std::string Proxy_Calendar::GetTemplate() const
{
	return isReady() ? _config->GetTemplateName(today()) : "";
}

Date Proxy_Calendar::today() const
{
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight();
}

Date Proxy_Calendar::GetDate(int day) const
{
	const Date now = today();
	// Counts from today within the present month: on the 12th, day 5 is seven days back. The same
	// number means another date once the month has changed.
	return now + Days(day - now.Day());
}

CalendarRewardState Proxy_Calendar::GetRewardState(int day) const
{
	// The order matters: a fetched day stays in the list of available ones if an advert opened it,
	// and today would otherwise be available again after its claim.
	if (data.FindRewarded(day))
		return State::Claimed;
	const int now = today().Day();
	if (day == now || data.IsAvailable(day))
		return State::Available;
	return day > now ? State::Pending : State::Missed;
}

bool Proxy_Calendar::IsSpecial(int day) const
{
	return isReady() && !data.FindRewarded(day) && _config->IsSpecial(GetDate(day));
}

std::vector<VO_Purchase_Item> Proxy_Calendar::GetReward(int day) const
{
	// A fetched day shows what was really given, even if the configuration has changed since.
	if (const auto* rewarded = data.FindRewarded(day))
		return rewarded->items;
	return isReady() ? SoundRewards(_config->GetReward(GetDate(day))) : std::vector<VO_Purchase_Item>();
}

int Proxy_Calendar::GetBestShowDay() const
{
	// Today comes first, then the earliest past day that an advert has opened, then the first
	// missed one. With today fetched, day 3 missed and day 7 opened, this gives 7, and 3 once 7 is
	// fetched. With nothing left it is today.
	const int now = today().Day();
	if (GetRewardState(now) == State::Available)
		return now;
	for (int day = 1; day < now; ++day)
		if (GetRewardState(day) == State::Available)
			return day;
	return FindFirstMissedDay().value_or(now);
}

std::optional<int> Proxy_Calendar::FindFirstMissedDay() const
{
	for (int day = 1; day < today().Day(); ++day)
		if (GetRewardState(day) == State::Missed)
			return day;
	return std::nullopt;
}

bool Proxy_Calendar::GetRedPoint() const
{
	// A missed day is news only when an advert may be watched for it.
	const State best = GetRewardState(GetBestShowDay());
	return best == State::Available || (best == State::Missed && adsAvailable());
}

std::vector<VO_Purchase_Item> Proxy_Calendar::ClaimReward(int day)
{
	// The month may have ended since the last tick. The day would then be judged by the lists of
	// the old month.
	ResetMonthIfNeeded();
	// A second claim for the same day ends here, with nothing given.
	if (GetRewardState(day) != State::Available)
		return {};
	// Taken before the day is recorded, since GetReward answers from the record afterwards. The
	// notifications come last, so that listeners already find the day claimed.
	const std::vector<VO_Purchase_Item> items = GetReward(day);
	const Date date = GetDate(day);
	Give(date, items);
	data.rewardedDays.push_back({day, items});
	SaveAndSynchronize();
	SendNotification(CalendarRewardStateChanged, day);
	SendNotification(CalendarAnalyticsRewardClaimed, date);
	return items;
}

void Proxy_Calendar::Give(const Date& date, const std::vector<VO_Purchase_Item>& items) const
{
	// The id contains the full date, so the same day of another month has its own.
	GiveItems({.id = "calendar/" + date.ToText("yyyy-MM-dd"),
				  .source = "advent_calendar",
				  .reason = AddCurrencyObjectId::Calendar},
		items, facade);
}

Task<> Proxy_Calendar::SetAvailable(int day)
{
	// An advert that ends after midnight still counts for the day on which it began.
	const Date begin = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// Date and items are fixed before the wait, because both would be worked out from another
	// month if it ended during the advert.
	const Date date = GetDate(day);
	const std::vector<VO_Purchase_Item> items = GetReward(day);
	// The state is tested first, so no advert is shown for a day that isn't missed.
	if (GetRewardState(day) != State::Missed || !co_await WatchAdForReward("Calendar", facade))
		co_return;
	data.adsDate = begin;
	// Midnight alone changes nothing here, as GetDate still gives the same date within the month.
	// After the end of April, though, day 30 means 30 May. The day is then not added to the list,
	// which belongs to the new month.
	if (date == GetDate(day))
	{
		data.availableDays.push_back(day);
		co_return SaveAndTell(CalendarRewardStateChanged, day);
	}
	// Its month has ended meanwhile: the player could no longer fetch the present.
	Save();
	Give(date, items);
	SendNotification(CalendarAnalyticsRewardClaimed, date);
	ShowGivenItems(items, facade);
}

Date Proxy_Calendar::GetNextAdTime() const
{
	// The limit is one advert for each UTC day, not one in 24 hours: after one at 23:50 the next
	// is free ten minutes later.
	return data.adsDate.Midnight() + Days(1);
}

bool Proxy_Calendar::adsAvailable() const
{
	return Get<Proxy_Time_Server>(facade).HasCome(GetNextAdTime());
}

void Proxy_Calendar::FinishPromo()
{
	// A repeated call finds the flag cleared and neither changes nor saves anything.
	if (!std::exchange(data.needShowPromo, false))
		return;
	data.templateName = GetTemplate();
	Save();
}

void Proxy_Calendar::ResetMonthIfNeeded()
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// The year is compared too, or a player who returns after exactly a year would find the old
	// days still marked.
	if (data.date.Year() == now.Year() && data.date.Month() == now.Month())
		return;
	data.availableDays.clear();
	data.rewardedDays.clear();
	// Set before anyone is told, so a listener that leads back here finds the month already
	// changed and starts no second reset.
	data.date = now;
	data.needShowPromo = true;
	SaveAndTell(CalendarMonthStarted);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}

void Proxy_Calendar::OnOneSecondHasPassed()
{
	// Without a configuration the saved state stays as it is, and the month is reset only once one
	// has come.
	if (isReady())
		ResetMonthIfNeeded();
}
