#pragma once

#include "books/loaded_books.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// For a day, the chapters of one book cost no keys: the player buys the day, or uses one of his free-day keys. Things
// for sale in the chapters still cost diamonds; a pass makes them free (hour_and_day_pass.h, golden_pass.h).

// Whether the player can open this book for a day now.
bool CanOpenForDay(const VO_Lobby_Book_Data& book, const Facade& facade);

// A row for the free-day keys that expire at the same time.
class DayPassItem : public Countdown
{
public:
	void Parts(View_Parts& parts) override;

	Button button;
	Node HaveDayPassSelect;
};

class Mediator_UI_Book_DayPass_Window;

class Window_UI_Book_DayPass : public Window_View<Window_UI_Book_DayPass, Mediator_UI_Book_DayPass_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Image cover;
	// For a player without such keys.
	Node DayPassNothingPanel;
	Ref<Price_Button> buyButton;
	Text DiscountText;
	// For a player who has some.
	Node HaveDayPassPanel;
	Text TotalDayPassText;
	Node buyWay;
	Node HaveBookSelect;
	Text HavePriceText;
	Text HaveDiscountText;
	Node DayPassItemTransform;
	Template item;
	Text DescriptionText;
	Ref<Price_Button> actButton;
};

class Mediator_UI_Book_DayPass_Window : public Window_Mediator<Mediator_UI_Book_DayPass_Window, Window_UI_Book_DayPass>
{
public:
	static constexpr char Name[] = "Mediator_UI_Book_DayPass_Window";
	static constexpr Window_Source source{"UIBookDayPassWindow"};
	Mediator_UI_Book_DayPass_Window(Window_UI_Book_DayPass& window, Facade& facade);

	void Show(const Lobby_Book& book);
	void Renew() override;
	void OnPayDayPassClick() const;
	void OnPayAndActiveClick();
	// Selects the keys that expire at this date. The zero date selects buying the day.
	void SetSelectInfo(const Date& key);

private:
	void SetInitInfo();

	Lobby_Book _bookData;
	Date _endTime;
};

class Mediator_UI_Book_DayPassActive_Window;

class Window_UI_Book_DayPassActive
	: public Window_View<Window_UI_Book_DayPassActive, Mediator_UI_Book_DayPassActive_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Image BookCover;
	Ref<Countdown> BookTimer;
};

// Tells the player that the book is open, and for how long.
class Mediator_UI_Book_DayPassActive_Window
	: public Window_Mediator<Mediator_UI_Book_DayPassActive_Window, Window_UI_Book_DayPassActive>
{
public:
	static constexpr char Name[] = "Mediator_UI_Book_DayPassActive_Window";
	static constexpr Window_Source source{"UIBookDayPassActiveWindow"};
	using Window_Mediator::Window_Mediator;

	void Show(const std::string& bookId);
};
