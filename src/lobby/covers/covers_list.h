#pragma once

#include "lobby/covers/book_covers.h"
#include "platform/scene/recycling_list.h"

// Books side by side, or in rows below each other, which the finger moves. Only the covers in sight exist, however many
// books there are. In a list that fadesIn they appear one after the other as the player first comes to them.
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

	// From the first one on.
	void ShowBooks(std::vector<Lobby_Book> newBooks);
	// The same, but what the player has seen doesn't fade in again.
	void ChangeBooks(std::vector<Lobby_Book> newBooks);
	const std::vector<Lobby_Book>& GetBooks() const { return books; }
	// Those that exist, in no order. A cover that comes into sight is handed to the other function.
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
