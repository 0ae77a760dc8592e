#pragma once

#include "core/storage/storage_file.h"
#include "lobby/covers/series_strip.h"
#include "lobby/preview/offered_book.h"
#include "ui/window/window.h"

struct Config_Standby_Mode_Recommend_Book
{
	// Whether the books come from a broadcast. Otherwise they are defaultBooks.
	bool isBroadcast = false;
	std::vector<std::string> books;

	static void Fields(auto&& field, auto& config)
	{
		field("isBroadcast", config.isBroadcast);
		field("books", config.books);
	}
};

// The books that are recommended when nobody touches the lobby for a while.
class Proxy_Standby_Mode_Recommend_Book : public Proxy_Storage_File<Config_Standby_Mode_Recommend_Book>
{
public:
	static constexpr char Name[] = "Proxy_Standby_Mode_Recommend_Book";
	static const std::vector<std::string> defaultBooks;
	explicit Proxy_Standby_Mode_Recommend_Book(Facade& facade)
		: Proxy_Storage_File(Name, facade, {.file = "StandbyModeRecommendBook"})
	{}

	Config_Standby_Mode_Recommend_Book GetStandbyModeRecommendBooksBroadcastInfo() const;
};

class Mediator_UI_Standby_Mode_Recommend_Book_Window;

class Window_UI_Standby_Mode_Recommend_Book
	: public Window_View<Window_UI_Standby_Mode_Recommend_Book, Mediator_UI_Standby_Mode_Recommend_Book_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Cover_Offered_Book> recommendedBookCover;
	Ref<Series_More_Books_In> moreBooksInSeries;
	Text recommendText;
	Text readNumberText;
};

// Counts the seconds in which nobody touches the lobby. After 20 minutes it recommends a book, each time the next one
// on the list. A press on any button closes the window.
class Mediator_UI_Standby_Mode_Recommend_Book_Window
	: public Window_Mediator<Mediator_UI_Standby_Mode_Recommend_Book_Window, Window_UI_Standby_Mode_Recommend_Book>
{
public:
	static constexpr char Name[] = "Mediator_UI_Standby_Mode_Recommend_Book_Window";
	static constexpr Window_Source source{"Window_UI_Standby_Mode_Recommend_Book"};
	static constexpr int showPopupTime = 20 * 60;
	Mediator_UI_Standby_Mode_Recommend_Book_Window(Window_UI_Standby_Mode_Recommend_Book& window, Facade& facade);

	// Each time the lobby has been shown. Announced books stay until the game is closed.
	void GetBroadcastsBooks();
	void OnResetState();
	void OnSetKeepTimeState(bool isStart) { isStartKeepTime = isStart; }
	void OpenDetail();

	// The first book that the player has not begun, else the first one that he has not finished, by its full id.
	std::string GetAssignBook(const std::vector<std::string>& books) const;
	static std::string GetOtherAssignBook(const std::vector<Lobby_Book>& books);

private:
	void OnSecond();
	void Recommend(const Lobby_Book& book);
	// Cycles through the books, skipping those that the lobby lacks. Null when there are none.
	Lobby_Book NextBook() const;

	Config_Standby_Mode_Recommend_Book configInfo;
	int keepTime = 0;
	bool isStartKeepTime = false;
	Lobby_Book currentBook;
};
