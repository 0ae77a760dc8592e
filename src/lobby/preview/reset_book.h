#pragma once

#include "books/loaded_books.h"
#include "ui/window/window.h"

// Reading again: the whole book, or from one of the chapters that the player has reached. What he has bought stays his.

// Both are for the book that is being previewed.
class Command_Reset_Book : public Command<>
{
public:
	static constexpr Topic<> OnBookResetPressed{"OnBookResetPressed"};
	// With the chapter where he was.
	static constexpr Topic<Chapter> OnBookReset{"OnBookReset"};
	explicit Command_Reset_Book(Facade& facade) : Command(OnBookResetPressed, facade) {}

	void Execute() override;
};

class Command_Reset_Chapter : public Command<int>
{
public:
	// With the number of the chapter.
	static constexpr Topic<int> OnChapterResetPressed{"OnChapterResetPressed"};
	static constexpr Topic<Chapter> OnChapterReset{"OnChapterReset"};
	explicit Command_Reset_Chapter(Facade& facade) : Command(OnChapterResetPressed, facade) {}

	void Execute(const int& chapterNumber) override;
};

// A chapter in the list.
class BookResetItem : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	void UpdateItem(int index, int current, int last, std::function<void(int)> selectClick);

private:
	Text ContentText;
	// They change the look of the row.
	Node ResetIcon;
	Node NormalLockIcon;
	Node currentMark;
	Node firstMark;
	Node lastMark;
	std::function<void(int)> _SelectClick;
	int _selectIndex = 0;
	bool isReset = false;
};

class Mediator_UI_Book_Reset_Window;

class Window_UI_Book_Reset : public Window_View<Window_UI_Book_Reset, Mediator_UI_Book_Reset_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node ItemParent;
	Template ResetItem;
	// Asks before anything is lost.
	Ref<Window_Common_Closable> ConfirmAgainPanel;
	Text ConfirmAgainText;
};

class Mediator_UI_Book_Reset_Window : public Window_Mediator<Mediator_UI_Book_Reset_Window, Window_UI_Book_Reset>
{
public:
	static constexpr char Name[] = "Mediator_UI_Book_Reset_Window";
	static constexpr Window_Source source{"Window_UI_Book_Reset"};
	Mediator_UI_Book_Reset_Window(Window_UI_Book_Reset& window, Facade& facade);

	void Show(const VO_Lobby_Book_Data& book);
	// Asks whether to start again from this chapter. Without a number it is the whole book.
	void Ask(std::optional<int> chapterNumber);
	void CloseQuestion() const { _window->ConfirmAgainPanel->FadeOut(); }
	void OnConfirmResetBookClick();

private:
	std::optional<int> chapter;
};
