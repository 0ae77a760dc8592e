#pragma once

#include "books/loaded_books.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// For a day, the chapters of one book cost no key: the player buys the day, or spends one of the keys that are good for
// a day. What is for sale in the chapters costs as before; for that there is the day pass.

// Whether he can have it for this book now.
bool CanOpenForDay(const VO_Lobby_Book_Data& book, const Facade& facade);

// One of the ways: a key, which doesn't last for ever.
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
	// For who has no keys.
	Node DayPassNothingPanel;
	Ref<Price_Button> buyButton;
	Text DiscountText;
	// For who has some.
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
	// The key that ends then. None buys the day.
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

// It is open, and says how long still.
class Mediator_UI_Book_DayPassActive_Window
	: public Window_Mediator<Mediator_UI_Book_DayPassActive_Window, Window_UI_Book_DayPassActive>
{
public:
	static constexpr char Name[] = "Mediator_UI_Book_DayPassActive_Window";
	static constexpr Window_Source source{"UIBookDayPassActiveWindow"};
	using Window_Mediator::Window_Mediator;

	void Show(const std::string& bookId);
};
