#pragma once

#include "lobby/covers/covers_list.h"

// A row of books: the name of its group and the covers. The arrow opens the whole group.
class Template_Book_List : public Component
{
public:
	static constexpr Topic<std::string> ShowLobbyBooksGroup{"Command_Show_Lobby_Books_Group"};

	void Parts(View_Parts& parts) override;

	// The covers are made when the row appears.
	void Show(std::string group, std::vector<Lobby_Book> groupBooks);
	void Appear();
	// The same group with other books.
	void ShowBooks(std::vector<Lobby_Book> groupBooks);

	void ShowIcon(const Picture& icon) const;

	std::string groupName;
	Node viewAllButton;
	// How long the group stays. A row without words hides the place for them.
	Text TimerText;

private:
	Text bookListTitle;
	Image bookListImage;
	Ref<Covers_List> covers;
	std::vector<Lobby_Book> books;
	bool hasAppeared = false;
};

// A page that scrolls beneath the bar at the top. It has the book that the player is reading, and rows of books, each
// of which appears when he first comes to it. The lobby and the shelf have one.
class Books_Page : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Started() override;
	void LateUpdate() override;

	Ref<Cover_Lobby_Quick_Continue_Book> quickPlayBookCover;
	Ref<Scroll_View> scrollRect;
	Node bookListsContentParent;

	// In the order in which they stand on the page.
	void AddBookListToShowQueue(const Ref<Template_Book_List>& bookList);
	void ClearShowQueue() { BookListShowQueue.clear(); }

private:
	void OnScrollPositionChanged() const;

	std::vector<Ref<Template_Book_List>> BookListShowQueue;
	// Darkens the bar at the top as the page scrolls up beneath it.
	Node topOverlap;
	// When the page is pulled down, this grows, so that no gap appears above it.
	Node stretchedTop;
	float topHeight = 0;
};
