#pragma once

#include "books/loaded_books.h"
#include "social/flower_givers.h"
#include "social/ranking_list.h"
#include "ui/widgets/countdown.h"
#include "ui/window/screen_window.h"

// Who gave flowers to a book, in total and this week, and where the player stands among them.

class Mediator_UI_Flower_Ranking_Window;

class Window_UI_Flower_Ranking : public Window_View<Window_UI_Flower_Ranking, Mediator_UI_Flower_Ranking_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Toggle AllSelect;
	Toggle WeekSelect;
	Ref<Countdown> timer;
	Ref<Ranking_List> givers;
	Node NotPanel;
	Ref<Flower_Giver> myrankItemPrefab;
};

class Mediator_UI_Flower_Ranking_Window
	: public Screen_Mediator<Mediator_UI_Flower_Ranking_Window, Window_UI_Flower_Ranking>
{
public:
	static constexpr char Name[] = "Mediator_UI_Flower_Ranking_Window";
	static constexpr Window_Source source{"Window_UI_Flower_Ranking"};
	Mediator_UI_Flower_Ranking_Window(Window_UI_Flower_Ranking& window, Facade& facade);

	void Show(const Lobby_Book& book_Data);
	// Shows the selected ranking. The week's is loaded when its tab is selected for the first time after Show().
	void ReFreshData();
	void OnClickedOpenReward();

private:
	Task<> LoadWeek() const;
	void ShowRows() const;

	bool isFirstOpenWeek = true;
	Lobby_Book _bookData;
};

void ShowGivers(const Lobby_Book& book, Facade& facade);
