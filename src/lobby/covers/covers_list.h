#pragma once

#include "lobby/covers/book_covers.h"
#include "platform/scene/recycling_list.h"

// A scrolling list of covers, in one row or in several. Only the visible covers exist, however many books there are.
// With fadesIn, each one fades in when the player first comes to it.
//   Scroll_View {
//   	scroller: "Covers_List"
//   	property int columns: 3
//   	property real cellLength: 526
//   	Template { objectName: "cell"; Row { Book_Tile {} Book_Tile {} Book_Tile {} } }
//   }
class Covers_List : public Recycling_List, private List_Source
{
public:
	void Parts(View_Parts& parts) override;

	// Shows these books from the beginning of the list. With fadesIn, all of them fade in again.
	void ShowBooks(std::vector<Lobby_Book> newBooks);
	// The same, but cells that the player has already seen don't fade in again.
	void ChangeBooks(std::vector<Lobby_Book> newBooks);
	const std::vector<Lobby_Book>& GetBooks() const { return books; }
	// The covers that exist now, in no particular order. onCoverShown is called for each cover that comes into sight.
	std::vector<Ref<Template_Common_Book_Cover>> Covers() const;
	std::function<void(Template_Common_Book_Cover&)> onCoverShown;

private:
	int CellCount() override;
	float CellSize(int) override { return cellLength; }
	Node FillCell(Recycling_List& list, int index) override;

	std::vector<Lobby_Book> books;
	Template cell;
	// How many covers a cell has.
	int columns = 1;
	float cellLength = 0;
	bool fadesIn = false;
	int seenCells = 0;
};

// How covers and rows of books appear.
void FadeBookCover(const Node& cover);
