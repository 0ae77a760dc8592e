#pragma once

#include "books/loaded_books.h"
#include "platform/scene/tween.h"
#include "social/flower_givers.h"

// The flowers in a book's preview: its place among the books, and a panel with its greatest admirers that comes in from
// the edge and leaves after a while.
class Book_Admirers : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Shows what is known of the rankings. The rest appears when the server has answered.
	void SetBook(const Lobby_Book& newBook);
	void SetRankItem() const;
	void SetContributionPanel();
	void CloseContributionPanel();

private:
	void Slide(bool in);

	Lobby_Book book;
	Node ContributionPanel;
	Ref<Flowers_Ranking_Items> Ranking_Items;
	Text VoteFlowersAmount;
	Text bookRank;
	// The button that opens and closes the panel, with bookFlowersRank below it.
	Node FlowersRank;
	Text bookFlowersRank;
	float place = 0;
	bool isIn = false;
};
