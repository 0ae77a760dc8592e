/*
 * Shows a book's flowers and rank, and slides a panel with its top givers in and out. SetBook
 * keeps the book, draws what the rankings proxy already holds and asks for newer data. SetRankItem
 * reads only from that proxy, so it can be called again whenever an answer has come. The button,
 * the timer and Slide share isIn, which tells where the panel is heading, not where it is.
 */
#include "social/book_admirers.h"

#include "assets/localization.h"
#include "books/server_state.h"
#include "lobby/pages/lobby_window.h"
#include "platform/data/text.h"
#include "social/flower_window.h"
#include "social/givers_window.h"

static const Component_Class<Book_Admirers> registered;

namespace
{
constexpr double slide_seconds = 0.2;
constexpr double seen_seconds = 10;
}

void Book_Admirers::Parts(View_Parts& parts)
{
	parts("ContributionPanel", ContributionPanel);
	parts("Ranking_Items", Ranking_Items);
	parts("VoteFlowersAmount", VoteFlowersAmount);
	parts("bookRank", bookRank);
	parts("FlowersRank", FlowersRank);
	parts("bookFlowersRank", bookFlowersRank);
	// The panel's resting position, from which Slide works out both ends of its way. It has to be
	// read before the panel is first moved.
	place = ContributionPanel.AnchoredPosition().x;
	parts.Call("OnOpenContributionPanel", [this] { isIn ? CloseContributionPanel() : SetContributionPanel(); });
	parts.Call("OnOpenFlowersRewardClick", [this] {
		if (auto* flowers = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Reward_Window>(Facade::GetInstance()))
			flowers->Show(book);
	});
	parts.Call("OnClickedOpenPlayerRank", [this] { ShowGivers(book, Facade::GetInstance()); });
	parts.Call("OnClickedBookRank", [] { ShowBookRanking(Facade::GetInstance()); });
}

void Book_Admirers::SetBook(const Lobby_Book& newBook)
{
	book = newBook;
	// A panel left open by the previous book must not stay for a book without chapters, for which
	// SetContributionPanel refuses to open it.
	if (book->bookManifest.availableChapters == 0)
		CloseContributionPanel();
	SetRankItem();
	auto& rankings = Get<Proxy_Books_Server_State>(Facade::GetInstance());
	// Neither request is awaited, so a slow server does not hold up the preview.
	Forget(rankings.GetUserLeaderboards(book->GetFullId(), false));
	Forget(rankings.GetBookLeaderboards(false));
}

void Book_Admirers::SetRankItem() const
{
	if (!book)
		return;
	const auto& rankings = Get<Proxy_Books_Server_State>(Facade::GetInstance());
	const std::string id = book->GetFullId();
	const BookLeaderboardData ranked = rankings.GetRewardedBookData(id).value_or(BookLeaderboardData());
	const std::string rank = ranked.Rank > 0 ? Format("No.{0}", ranked.Rank) : ToLocalized("#BRK_PLR_NN_T");
	Ranking_Items->Show(rankings.GetRewardedBookPlayerRankData(id).Leaderboards);
	VoteFlowersAmount.SetText(std::to_string(ranked.Amount));
	bookRank.SetText(rank);
	// The text for an unranked book goes to bookRank alone. Rank 3 puts "No.3" in both places.
	bookFlowersRank.SetText(ranked.Rank > 0 ? rank : "");
	FlowersRank.SetActive(book->bookManifest.availableChapters > 0);
}

void Book_Admirers::SetContributionPanel()
{
	if (book->bookManifest.availableChapters == 0)
		return;
	Slide(true);
	// Starts the ten seconds afresh. If the panel was opened at 0, closed at 3 and opened again at
	// 8, the old call would close it at 10, after two seconds.
	CancelCalls(*this);
	CallLater(*this, seen_seconds, [this] { CloseContributionPanel(); });
}

void Book_Admirers::CloseContributionPanel()
{
	if (isIn)
		Slide(false);
}

void Book_Admirers::Slide(bool in)
{
	isIn = in;
	const Node& panel = ContributionPanel;
	// One panel width and 100 units beyond the resting place, on the side where a line ends. A
	// place of 0 and a width of 300 give 400, or -400 when reading from the right.
	const float outside = place + (ReadsFromRight() ? -1 : 1) * (panel.Size().x + 100);
	// Only a hidden panel is put outside. One that is still moving turns round where it is.
	if (!panel.IsActive())
		panel.SetAnchoredPosition({outside, panel.AnchoredPosition().y});
	panel.SetActive(true);
	// A slide out that is still running would otherwise hide the panel at its end, although it is
	// now coming in.
	KillTweens(panel);
	MoveXTo(panel, in ? place : outside, slide_seconds).OnComplete([panel, in] { panel.SetActive(in); });
}
