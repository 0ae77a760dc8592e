/*
 * Shows the month's calendar with its scratch card and the two smaller windows, and turns taps
 * into calls on Proxy_Calendar. The views bind their named parts and pass taps to their mediators;
 * the mediators ask the proxy for the state of a day and write it into the views. Claiming a day
 * or bringing one back redraws nothing by itself: the calendar window does that when it hears
 * CalendarRewardStateChanged. ShowMonth must build the cells before a day is selected, because
 * SetSelectedDay and RefreshDay index into them.
 */
#include "events/calendar_windows.h"

#include "assets/language_extensions.h"
#include "assets/localization.h"
#include "core/runner_coroutine.h"
#include "core/time/time_server.h"
#include "core/time/time_texts.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "platform/scene/tween.h"
#include "player/playthrough_profile.h"
#include "shop/shop_places.h"
#include "tasks/player_task.h"
#include "ui/widgets/list_rows.h"
#include "wallet/event_tickets.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/tickets_tooltip.h"

static const Component_Class<Day_Calendar> dayClass;
static const Component_Class<Button_Calendar_Ads> adsButtonClass;
static const Window_Class<Window_Calendar, Mediator_Calendar_Window> windowClass;
static const Window_Class<Window_Calendar_Promo, Mediator_Calendar_Promo_Window> promoClass;
static const Window_Class<Window_Calendar_Promo_Missed, Mediator_Calendar_Promo_Missed_Window> missedClass;

namespace
{
using State = CalendarRewardState;

constexpr int days_of_week = 7;
constexpr double card_seconds = 0.3;
constexpr double hint_seconds = 0.3;
constexpr double collect_seconds = 0.5;

// The views choose their pictures by this name. A season without pictures of its own gets those of the default one.
std::string LookOf(const std::string& season)
{
	// The picture is looked up in lower case, "Winter" as "events/winter", but the name is
	// returned as it came.
	return HasPicture("events/" + Culture().ToLower(season)) ? season : Config_Calendar::DefaultTemplateName;
}

// Zero when an advert may be watched now, otherwise the time until the next one by the server's
// clock. Callers compare with <=, so that a wait that has just slipped below zero counts as over.
Time_Span WaitForAd(const Facade& facade)
{
	const auto& calendar = Get<Proxy_Calendar>(facade);
	return calendar.adsAvailable() ? Time_Span()
								   : calendar.GetNextAdTime() - Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

// A single present flies to its counter, several are listed in a window.
void ShowPresent(const std::vector<VO_Purchase_Item>& items, Facade& facade)
{
	// The size is tested first, so front() is never called on an empty list. A single present for
	// which LoadRewardWindow fails is listed in the window like several.
	if (items.size() == 1 && LoadRewardWindow(CurrencyOf(items.front().type), facade))
		Forget(ShowTaskRewards(items, {}, facade));
	else
		ShowGivenItems(items, facade);
}
}

void OpenCalendar(Facade& facade)
{
	OpenWindow<Mediator_Calendar_Window>(facade);
	// Only this way in sends the report. The promo window opens the calendar through OpenWindow,
	// so that its confirm button isn't counted as a tap on the icon.
	facade.SendNotification(Proxy_Calendar::CalendarAnalyticsIconClicked, Get<Proxy_Calendar>(facade).today());
}

void Day_Calendar::Parts(View_Parts& parts)
{
	// The button belongs to the cell's own node, so it is fetched there and not bound by a name.
	button = GetNode().Get<Button>();
	parts("text", number);
	parts("look", look);
	parts("selectedObj", selectedObj);
	parts("adsIcon", adsIcon);
}

void Day_Calendar::Show(int day, std::string_view state, bool isSelected, bool hasFilm) const
{
	number.SetText(std::to_string(day));
	look.SetText(state);
	selectedObj.SetActive(isSelected);
	adsIcon.SetActive(hasFilm);
}

void Button_Calendar_Ads::Parts(View_Parts& parts)
{
	parts("fill", fill);
	parts("timer", timer);
}

void Button_Calendar_Ads::Show(Time_Span wait, float part) const
{
	GetNode().SetInteractable(wait <= Time_Span());
	fill.SetFill(part);
	timer.SetText(ConvertToShortTimerText(wait));
}

void Window_Calendar::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("template", season);
	parts("month", month);
	parts("dayName", dayNames);
	parts("grid", grid);
	parts("emptyDay", emptyDay);
	parts("instanceDay", instanceDay);
	parts("dayText", dayText);
	parts("rewards", rewards);
	parts("rewardTemplate", reward);
	parts("availableGroup", availableGroup);
	parts("pendingGroup", pendingGroup);
	parts("missedGroup", missedGroup);
	parts("claimedGroup", claimedGroup);
	parts("scratch", scratch);
	parts("scratchInfo", scratchInfo);
	parts("scratchHint", scratchHint);
	parts("scratchSuccess", scratchSuccess);
	parts("countdown", countdown);
	parts("daysLeft", daysLeft);
	parts("adsButton", adsButton);
	parts("missedDayOffer", missedDayOffer);
	parts("missedDayOfferFill", missedDayOfferFill);
	parts("tickets", tickets);
	parts("flowers", flowers);
	parts("keys", keys);
	parts("diamonds", diamonds);
	parts.Call("OnCollectPressed", [this] { mediator->ClaimSelectedDay(); });
	parts.Call("OnWatchAdsButtonPressed", [this] { mediator->ActivateSelectedDay(); });
	parts.Call(
		"OnMissedDayOfferPressed", [] { OpenWindow<Mediator_Calendar_Promo_Missed_Window>(Facade::GetInstance()); });
	parts.Call("OnShopPressed", [] { OpenShop(Facade::GetInstance(), "shop"); });
	parts.Call("OnTicketPressed", [this] {
		Facade::GetInstance().SendNotification(Mediator_Tickets_Tooltip_Panel::ShowTicketsTooltip, tickets->GetNode());
	});
}

void Window_Calendar::Created()
{
	// SetSelectedDay leaves the presents of an available day at alpha 0. The first scratch
	// completes the fade of the cover and only then makes them visible beneath it.
	scratch->onScratchStarted.push_back([this] {
		// The present would shine through a cover that is still fading in.
		CompleteTweens(availableGroup);
		rewards.SetAlpha(1);
		FadeTo(scratchInfo, 0, hint_seconds);
	});
	scratch->onDissolveStarted.push_back([this] {
		FadeTo(scratchInfo, 0, hint_seconds);
		FadeTo(scratchSuccess, 1, collect_seconds);
	});
	// Once the cover is gone it must not catch the taps meant for what lies under it. ResetScratch
	// turns the blocking on again.
	scratch->onDissolveEnded.push_back([this] { scratch->GetNode().SetBlocksTouches(false); });
}

void Window_Calendar::ShowMonth(const Date& date, const Facade& facade)
{
	const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	const int firstOfWeek = FirstDayOfWeek(language);
	month.SetText(GetCurrentCultureInfo(facade).ToTitleCase(MonthName(language, date.Month())));
	// The texts are numbered from 1 to 7 and rotated by the language's first day. With firstOfWeek
	// = 1 the columns get #advent_2 to #advent_7 and then #advent_1, since (6 + 1) % 7 + 1 = 1.
	for (int i = 0; i < days_of_week; ++i)
		dayNames[std::size_t(i)].SetText(
			ToLocalized(Format("#advent_{0}", (i + firstOfWeek) % days_of_week + 1), facade));

	for (const Node& old : grid.Children())
		old.Destroy();
	// These refer to the cells destroyed above, so they have to go with them.
	days.clear();
	// Goes back to the 1st: on the 17th it subtracts 16 days. Only the weekday of the result is
	// used.
	const Date first = date - Days(date.Day() - 1);
	// Empty cells push the 1st under its weekday. With weekday 0 and a week that starts at 1 there
	// are (0 + 7 - 1) % 7 = 6 of them. Adding 7 keeps the remainder from going below zero.
	for (int day = (first.DayOfWeek() + days_of_week - firstOfWeek) % days_of_week; day > 0; --day)
		Instantiate(emptyDay, grid);
	for (int day = 1; day <= DaysInMonth(date.Year(), date.Month()); ++day)
	{
		// Day n lands at index n - 1, which RefreshDay relies on. The empty cells are not in this
		// list.
		days.push_back(Instantiate(instanceDay, grid).Get<Day_Calendar>());
		days.back()->button.OnTap([this, day] { mediator->OnDaySelected(day); });
	}
}

void Window_Calendar::ShowSeason(const std::string& name) const
{
	const std::string look = LookOf(name);
	season.SetText(look);
	// Built from the look and not from the season's name, so that a season shown with the default
	// pictures also gets the default's hint. If that text is empty, the general one is used.
	const std::string own = ToLocalized("#calendar_scratch_" + Culture().ToLower(look));
	scratchHint.SetText(own.empty() ? ToLocalized("#calendar_scratch") : own);
}

// Each fade is stopped before its alpha is set, otherwise one still running for the former day
// would go on changing the value. Whether the card is seen at all is decided by SetSelectedDay,
// which switches the groups.
void Window_Calendar::ResetScratch()
{
	scratch->ResetSurface();
	scratch->GetNode().SetBlocksTouches(true);
	KillTweens(scratchInfo);
	scratchInfo.SetAlpha(1);
	KillTweens(scratchSuccess);
	scratchSuccess.SetAlpha(0);
	KillTweens(availableGroup);
	availableGroup.SetAlpha(0);
	FadeTo(availableGroup, 1, card_seconds);
}

Mediator_Calendar_Window::Mediator_Calendar_Window(Window_Calendar& window, Facade& facade)
	: Screen_Mediator(window, facade)
{
	// An advert may bring back another day.
	Hear(Proxy_Player_Playthrough_Progress::NewDay, WhileOpen([this] {
		// Selects the same day once more, because its state may have changed with the new day.
		// OnDaySelected would ignore this, as the number is the same.
		SetSelectedDay(_selectedDay);
		RefreshCalendar();
	}));
	// A window that lay on this one may have changed what the player owns.
	Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, WhileOpen([this] { RefreshCounters(); }));
	// The grid and the selected day belong to the month that has ended.
	Hear(Proxy_Calendar::CalendarMonthStarted, WhileOpen([this] { Close({}); }));
	// A claimed day hands the selection to the next best one, while a day that was brought back
	// stays selected and becomes a scratch card. The whole grid is redrawn, because the advert
	// icons on the other missed days depend on adsAvailable.
	Hear(Proxy_Calendar::CalendarRewardStateChanged, [this](const int& day) {
		if (!_window->GetNode().IsActive())
			return;
		const auto& calendar = Get<Proxy_Calendar>(this->facade);
		const bool isTaken = calendar.GetRewardState(day) == State::Claimed;
		if (day == _selectedDay)
			SetSelectedDay(isTaken ? calendar.GetBestShowDay() : day);
		RefreshCalendar();
	});
}

void Mediator_Calendar_Window::Show()
{
	auto& calendar = Get<Proxy_Calendar>(facade);
	// The icon is updated once a second, so it may be tapped after the end.
	if (!calendar.HasPresents())
		return;
	// From here on the month needs no announcement, which is why the promo window checks
	// needShowPromo before it opens.
	calendar.FinishPromo();
	_window->ShowSeason(calendar.GetTemplate());
	_window->ShowMonth(calendar.today(), facade);
	SetSelectedDay(calendar.GetBestShowDay());
	RefreshCalendar();
	RefreshCounters();
	// Comes last, so that the window appears with its contents already filled in.
	Open();
}

void Mediator_Calendar_Window::RefreshCalendar()
{
	const auto& calendar = Get<Proxy_Calendar>(facade);
	for (int day = 1; day <= int(_window->days.size()); ++day)
		RefreshDay(day);
	// Stays as long as some day is missed, even while the next advert has to wait. Its fill, set
	// in Renew, shows how far that wait is.
	_window->missedDayOffer.SetActive(calendar.FindFirstMissedDay().has_value());
}

// Expects a day from 1 to the number of cells. "Special" is not a state of its own: it replaces
// the look of a pending day only, and once the day has come its real state is shown.
void Mediator_Calendar_Window::RefreshDay(int day) const
{
	const auto& calendar = Get<Proxy_Calendar>(facade);
	const State state = calendar.GetRewardState(day);
	const bool isSpecial = state == State::Pending && calendar.IsSpecial(day);
	_window->days[std::size_t(day - 1)]->Show(day, isSpecial ? "Special" : EnumName(state), day == _selectedDay,
		state == State::Missed && calendar.adsAvailable());
}

void Mediator_Calendar_Window::SetSelectedDay(int day)
{
	const auto& calendar = Get<Proxy_Calendar>(facade);
	const State state = calendar.GetRewardState(day);
	// The new number must be stored before the cells are redrawn, since RefreshDay compares with
	// _selectedDay to draw the frame. The old number is 0 before the first selection, and a 31
	// left from an earlier month has no cell in a month of 30 days, hence the range check.
	const int before = std::exchange(_selectedDay, day);
	if (before > 0 && before <= int(_window->days.size()))
		RefreshDay(before);
	RefreshDay(day);
	_window->dayText.SetText(Format("{0} {1}", ToLocalized("#advent_daycount", facade), day));
	_window->ResetScratch();
	_window->availableGroup.SetActive(state == State::Available);
	_window->pendingGroup.SetActive(state == State::Pending);
	_window->missedGroup.SetActive(state == State::Missed);
	_window->claimedGroup.SetActive(state == State::Claimed);
	// The presents of a pending day stay hidden. A missed day shows them at half strength, a
	// claimed one fully.
	_window->rewards.SetActive(state != State::Pending);
	// A present that is still covered would shine through while the window fades.
	_window->rewards.SetAlpha(state == State::Available ? 0 : state == State::Missed ? 0.5f : 1);
	ShowRows<Reward_Tile>(_window->rewards, _window->reward, calendar.GetReward(day), ShowItem);
	if (state == State::Pending)
		ShowWait(day);
	Renew();
}

// Called for pending days. On the 10th, day 11 leaves 1 and gets a countdown to its date, while
// day 14 leaves 4 and gets the number with the matching form of the word for days. One of the two
// displays is always switched off.
void Mediator_Calendar_Window::ShowWait(int day) const
{
	const auto& calendar = Get<Proxy_Calendar>(facade);
	const int left = day - calendar.today().Day();
	const std::string_view unit =
		GetNumeralDeclensionForm(left, "#advent_timer_day", "#advent_timer_days_2_4", "#advent_timer_days_5_10");
	_window->countdown->GetNode().SetActive(left == 1);
	_window->countdown->Start(left == 1 ? calendar.GetDate(day) : Date());
	_window->daysLeft.SetActive(left > 1);
	_window->daysLeft.SetText(Format("{0} {1}", left, ToLocalized(unit, facade)));
}

void Mediator_Calendar_Window::RefreshCounters() const
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int tickets = Get<Proxy_Event_Ticket>(facade).GetTicketsAmount();
	_window->diamonds->amount.SetText(std::to_string(wallet.totalDiamonds()));
	_window->keys->amount.SetText(std::to_string(wallet.keys()));
	_window->flowers->amount.SetText(std::to_string(wallet.flowers()));
	_window->tickets->amount.SetText(std::to_string(tickets));
	// Tickets disappear at zero, whereas the other counters also show a 0.
	_window->tickets->GetNode().SetActive(tickets > 0);
}

void Mediator_Calendar_Window::Renew()
{
	const Time_Span wait = WaitForAd(facade);
	// The wait is measured against one full day: with 6 hours left, 0.25 of a day, the fill is
	// 0.75. Without a wait it is 1.
	const float part = float(1 - TotalDays(wait));
	_window->missedDayOfferFill.SetFill(part);
	_window->adsButton->Show(wait, part);
}

void Mediator_Calendar_Window::ClaimSelectedDay()
{
	// The presents already belong to the player when they are shown, so closing the window loses
	// nothing. An empty list means that there was nothing to take, and no window opens.
	const auto items = Get<Proxy_Calendar>(facade).ClaimReward(_selectedDay);
	if (!items.empty())
		ShowPresent(items, facade);
}

void Mediator_Calendar_Window::ActivateSelectedDay() const
{
	// The task gets its own copy of the number, so choosing another day during the advert doesn't
	// change which day is brought back.
	RunInScene(facade, Get<Proxy_Calendar>(facade).SetAvailable(_selectedDay));
}

void Window_Calendar_Promo::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("template", season);
	parts("month", month);
	// Opens the calendar at once, so that it is there when this window has faded out.
	parts.Call("OnConfirm", [this] {
		// The order matters for the report too: Close sends CalendarPromoSeenWindow only while
		// needShowPromo is set, and the calendar calls FinishPromo when it opens.
		mediator->Close({});
		OpenWindow<Mediator_Calendar_Window>(Facade::GetInstance());
	});
}

void Mediator_Calendar_Promo_Window::Show()
{
	const auto& calendar = Get<Proxy_Calendar>(facade);
	// The player may have opened the calendar meanwhile.
	if (!calendar.HasPresents() || !calendar.data.needShowPromo)
		return;
	const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	_window->season.SetText(LookOf(calendar.GetTemplate()));
	_window->month.SetText(GetCurrentCultureInfo(facade).ToTitleCase(MonthName(language, calendar.today().Month())));
	// Stands after the check above, so the entry is marked as new only together with a promo that
	// opens.
	Shop_Entries::SetNew("signInGiftList", true);
	Open();
}

void Mediator_Calendar_Promo_Window::Close(std::function<void()> onComplete)
{
	auto& calendar = Get<Proxy_Calendar>(facade);
	// Has to be read before FinishPromo, which settles the announcement.
	if (calendar.data.needShowPromo)
		SendNotification(Proxy_Calendar::CalendarPromoSeenWindow, calendar.today());
	calendar.FinishPromo();
	Window_Mediator::Close(std::move(onComplete));
}

void Window_Calendar_Promo_Missed::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("template", season);
	parts("confirmText", confirmText);
	parts("availableText", availableText);
	// Only leads to the first missed day; the advert starts from the button there. The day is
	// looked up at the tap, and if none is missed any more the window just closes.
	parts.Call("OnConfirm", [this] {
		Facade& facade = Facade::GetInstance();
		mediator->Close({});
		if (const auto day = Get<Proxy_Calendar>(facade).FindFirstMissedDay())
			Get<Mediator_Calendar_Window>(facade).SetSelectedDay(*day);
	});
}

Mediator_Calendar_Promo_Missed_Window::Mediator_Calendar_Promo_Missed_Window(
	Window_Calendar_Promo_Missed& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// The days offered here can be brought back only within their own month.
	Hear(Proxy_Calendar::CalendarMonthStarted, WhileOpen([this] { Close({}); }));
}

void Mediator_Calendar_Promo_Missed_Window::Show()
{
	_window->season.SetText(LookOf(Get<Proxy_Calendar>(facade).GetTemplate()));
	Open();
}

// Works out the wait anew each time, so the texts change from the remaining time to the offer
// while the window is open.
void Mediator_Calendar_Promo_Missed_Window::Renew()
{
	const Time_Span wait = WaitForAd(facade);
	const bool isThere = wait <= Time_Span();
	_window->confirmText.SetText(
		ToLocalized(isThere ? "#china_calendar_missed_collect" : "#china_calendar_missed_ok", facade));
	_window->availableText.SetText(
		isThere ? ToLocalized("#calendar_available_now", facade)
				: ReplaceAll(ToLocalized("#calendar_available_in", facade), "{time}", ConvertToShortTimerText(wait)));
}
