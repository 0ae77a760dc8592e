#pragma once

#include "events/calendar.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/widgets/scratch_surface.h"
#include "ui/window/screen_window.h"

// The calendar of the month as the player sees it: a grid of days, the scratch card of the chosen one, and two smaller
// windows that lead there.

// Opens the calendar for a player who asked for it, and reports that.
void OpenCalendar(Facade& facade);

// A day in the grid.
class Day_Calendar : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void Show(int day, std::string_view state, bool isSelected, bool hasFilm) const;

	Button button;

private:
	Text number;
	// Not visible. The view chooses the look of the day by this text, which is the name of its state.
	Text look;
	Node selectedObj;
	Node adsIcon;
};

// The button that starts an advert. Until the next advert is allowed, it is disabled, fills up and counts down. In the
// views: the type Timer_Film_Button.
class Button_Calendar_Ads : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// How much longer it waits, and how much of the wait is over, from 0 to 1.
	void Show(Time_Span wait, float part) const;

private:
	Image fill;
	Text timer;
};

class Mediator_Calendar_Window;

class Window_Calendar : public Window_View<Window_Calendar, Mediator_Calendar_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	void ShowMonth(const Date& date, const Facade& facade);
	void ShowSeason(const std::string& name) const;
	// Covers the scratch card again.
	void ResetScratch();

	// In the order of the month.
	std::vector<Ref<Day_Calendar>> days;
	Text dayText;
	Node rewards;
	Template reward;
	// What is seen of the card depends on the state of its day.
	Node availableGroup;
	Node pendingGroup;
	Node missedGroup;
	Node claimedGroup;
	// The time until the selected day: a countdown for tomorrow, the number of days for later ones.
	Ref<Countdown> countdown;
	Text daysLeft;
	Ref<Button_Calendar_Ads> adsButton;
	Node missedDayOffer;
	Image missedDayOfferFill;
	Ref<Currency_Chip> tickets;
	Ref<Currency_Chip> flowers;
	Ref<Currency_Chip> keys;
	Ref<Currency_Chip> diamonds;

private:
	Text season;
	Text month;
	std::vector<Text> dayNames;
	Node grid;
	Template emptyDay;
	Template instanceDay;
	Ref<Surface_Scratch> scratch;
	Node scratchInfo;
	Text scratchHint;
	// What lies under the surface.
	Node scratchSuccess;
};

class Mediator_Calendar_Window : public Screen_Mediator<Mediator_Calendar_Window, Window_Calendar>
{
public:
	static constexpr char Name[] = "Mediator_Calendar_Window";
	static constexpr Window_Source source{"Window_Calendar"};
	Mediator_Calendar_Window(Window_Calendar& window, Facade& facade);

	// Opens at the day that GetBestShowDay chooses.
	void Show();
	void Renew() override;
	void SetSelectedDay(int day);
	// A tap on the day that is selected already must not cover its scratch card again.
	void OnDaySelected(int day)
	{
		if (day != _selectedDay)
			SetSelectedDay(day);
	}
	void ClaimSelectedDay();
	void ActivateSelectedDay() const;

private:
	void RefreshCalendar();
	void RefreshDay(int day) const;
	void ShowWait(int day) const;
	void RefreshCounters() const;

	int _selectedDay = 0;
};

class Mediator_Calendar_Promo_Window;

// Tells the player that a new month has begun.
class Window_Calendar_Promo : public Window_View<Window_Calendar_Promo, Mediator_Calendar_Promo_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text season;
	Text month;
};

class Mediator_Calendar_Promo_Window : public Window_Mediator<Mediator_Calendar_Promo_Window, Window_Calendar_Promo>
{
public:
	static constexpr char Name[] = "Mediator_Calendar_Promo_Window";
	static constexpr Window_Source source{"Window_Calendar_Promo"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Close(std::function<void()> onComplete) override;
};

class Mediator_Calendar_Promo_Missed_Window;

// Tells the player that an advert brings back a missed day.
class Window_Calendar_Promo_Missed
	: public Window_View<Window_Calendar_Promo_Missed, Mediator_Calendar_Promo_Missed_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text season;
	Text confirmText;
	Text availableText;
};

class Mediator_Calendar_Promo_Missed_Window
	: public Window_Mediator<Mediator_Calendar_Promo_Missed_Window, Window_Calendar_Promo_Missed>
{
public:
	static constexpr char Name[] = "Mediator_Calendar_Promo_Missed_Window";
	static constexpr Window_Source source{"Window_Calendar_Promo_Missed"};
	Mediator_Calendar_Promo_Missed_Window(Window_Calendar_Promo_Missed& window, Facade& facade);

	void Show();
	void Renew() override;
};
