#pragma once

#include "lobby/covers/book_covers.h"
#include "lobby/covers/book_tags.h"
#include "net/book_packets.h"
#include "social/ranking_list.h"
#include "ui/widgets/countdown.h"

// The lobby's page of the books with the most flowers, in total or this week.

// A book on the podium or in the list below it.
class FlowersRankLoobyItem : public Template_Common_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;

	void SetBookInfo(const BookLeaderboardData& data, const Lobby_Book& ranked);
	// A place on the podium that no book has.
	void ShowFree() const;
	// On the podium, from 1.
	int rank = 0;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

private:
	Text bookName;
	Text bookAuthorName;
	Text bookFlowersAmount;
	Node BookInfoPanel;
	Node NotPanel;
	Text bookRank;
	Text bookPreviousRank;
	// Up, down and the same.
	Node RankUp;
	Node RankDown;
	Node RankSame;
	Ref<Layout_Book_Recommended_Tags> tagsLayout;
};

class FlowersRankLoobyPanel : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	// Asks for both rankings, while the player waits, and tells the badges that he has seen them.
	void Show();
	// Shows what is known now. A new week is announced once.
	void RefreshRank() const;
	bool IsSeen() const { return GetNode().IsActiveInTree(); }

private:
	struct Ranked_Book
	{
		BookLeaderboardData data;
		Lobby_Book book;
	};
	void FillList(std::vector<Ranked_Book> ranking) const;

	Toggle BtnWeeklyBooks;
	Node FlowerRankDesc;
	Ref<Countdown> timer;
	Ref<Ranking_List> books;
	Node NotBookDataPanel;
};
