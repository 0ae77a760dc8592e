#pragma once

#include "books/loaded_books.h"
#include "platform/scene/scroll.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

// A strip with two items. The player drags one of them into the middle.
class Key_Strip : public Scroll_View
{
public:
	void Parts(View_Parts& parts) override;
	void DragEnded(const Touch& touch) override;

	// Halfway between the two, the first one still counts as chosen.
	bool IsSecondChosen() const;
	void ShowFirst();
	// Pulls it into the middle.
	void Choose(bool second);

private:
	// Where the content stands when the second one is in the middle.
	float secondPlace = 0;
};

class Mediator_UI_BookProp_Window;

// Which key should open the chapter: one that opens it for good, or one that opens the whole book for a while?
class Window_UI_BookProp : public Window_View<Window_UI_BookProp, Mediator_UI_BookProp_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	void ShowChoice() const;

	Ref<Key_Strip> ScrollRect;
	Text SureAmount;

private:
	Text Desc;
	Node Key;
	Node KeySelect;
	Node DayPass;
	Node DayPassSelect;
};

class Mediator_UI_BookProp_Window : public Window_Mediator<Mediator_UI_BookProp_Window, Window_UI_BookProp>
{
public:
	static constexpr char Name[] = "Mediator_UI_BookProp_Window";
	static constexpr Window_Source source{"UIBookPropWindow"};
	Mediator_UI_BookProp_Window(Window_UI_BookProp& window, Facade& facade);

	// For a player who has a free-day key.
	void Show(const Lobby_Book& bookdata);
	void OnPlayBookClick();

private:
	// When the free-day key expires.
	Date _endTime;
	Lobby_Book _bookData;
};
