#pragma once

#include "lobby/covers/book_covers.h"
#include "ui/widgets/pool_template.h"

// A small cover in the strip of a series, which says all that one in the lobby does. An exclusive book also has its
// price, or a mark that it is the player's.
class Template_More_Books_In_Series_Cover : public Template_Lobby_Book_Cover
{
public:
	enum class State
	{
		Default,
		NotBoughtExclusive,
		BoughtExclusive,
		NotBoughtNovel,
		BoughtNovel
	};

	void Parts(View_Parts& parts) override;
	void RefreshTimers() override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

private:
	State state = State::Default;
	// One for each state, in their order.
	std::vector<Node> stateGroups;
	Text exclusivePriceText;
	Text novelPriceText;
	// While an exclusive book costs less: its usual price, and how long the lower one lasts.
	Text crossedPriceText;
	Node timerContainer;
	Text timerText;
	Image timerFillImage;
	// The genre of an exclusive book, whose genreText says that it is exclusive.
	Text tagText;
	// Visible while the book has no chapters, in place of sideIconsRoot.
	Node lockPanel;
	Node sideIconsRoot;
};

// A strip with all books of a series, for wherever one of them is shown. In the views: the type Series_Strip. When
// there is no other book, it says whether the series goes on.
//	parts("moreBooksInSeries", moreBooksInSeries);
//	moreBooksInSeries->SetBookData(book);
class Series_More_Books_In : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void SetBookData(const Lobby_Book& book);

private:
	void SetBooksList(const std::vector<Lobby_Book>& books);
	void RefreshHelpBubble(const VO_Lobby_Book_Data& book, std::size_t booksNum) const;

	Pool_Template<Template_More_Books_In_Series_Cover> _coversPool;
	Node scrollRectContent;
	Node heading;
	Node helpBubble;
	Text helpTitleText;
	Text helpDescriptionText;
	// Shows only the exclusive books of the series, and no text when there are no others.
	bool isExclusive = false;
};
