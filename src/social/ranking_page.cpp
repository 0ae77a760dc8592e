/*
 * Fills the lobby page that ranks books by flowers, in total or for the current week. Show draws
 * what the server state already holds, then asks for both rankings again. RefreshRank reads the
 * toggle, sets the countdown, pairs each ranked entry with a loaded lobby book and passes the
 * pairs to FillList, which gives them to the podium and the rows. The items fetch nothing: they
 * show the entry and the book they are handed.
 */
#include "social/ranking_page.h"

#include "assets/localization.h"
#include "books/server_state.h"
#include "core/runner_coroutine.h"
#include "core/time/time_server.h"
#include "social/flower_window.h"
#include "ui/messages/bubble_notice.h"

using namespace std::chrono_literals;

static const Component_Class<FlowersRankLoobyItem> rankedBook;
static const Component_Class<FlowersRankLoobyPanel> page;

namespace
{
// After the end of a week, the server is still counting.
constexpr auto time_to_count = 2min;
// The places on the podium. With fewer books, no list is shown.
constexpr std::size_t MaxRankItems = 3;
constexpr std::size_t longest_list = 100;

void AnnounceNewWeek(Proxy_Books_Server_State& rankings)
{
	if (!rankings.HasSeenCurrentLoopWeeklyBookLeaderboard())
		return;
	rankings.SetWeeklyBookLeaderboardSeen();
	Get<Mediator_Bubble_Notice_Window>(Facade::GetInstance()).Toast(ToLocalized("#BRK_MPW_B"));
}
}

void FlowersRankLoobyItem::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts("bookName", bookName);
	parts("bookAuthorName", bookAuthorName);
	parts("bookFlowersAmount", bookFlowersAmount);
	parts.Value("rank", rank);
	parts.Optional("BookInfoPanel", BookInfoPanel);
	parts.Optional("NotPanel", NotPanel);
	parts.Optional("bookRank", bookRank);
	parts.Optional("bookPreviousRank", bookPreviousRank);
	parts.Optional("RankUp", RankUp);
	parts.Optional("RankDown", RankDown);
	parts.Optional("RankSame", RankSame);
	parts.Optional("tagsLayout", tagsLayout);
}

// Serves both the podium and the rows. It switches back everything that ShowFree switches off,
// since a place that was free may get a book at the next refresh.
void FlowersRankLoobyItem::SetBookInfo(const BookLeaderboardData& data, const Lobby_Book& ranked)
{
	Show(ranked);
	BookInfoPanel.SetActive(true);
	NotPanel.SetActive(false);
	GetNode().SetInteractable(true);
	bookFlowersAmount.SetText(std::to_string(data.Amount));
	bookRank.SetText(std::to_string(data.Rank));
	bookPreviousRank.SetText(std::to_string(data.RankChange()));
	RankUp.SetActive(data.Status() == BookRankStatus::UP);
	RankDown.SetActive(data.Status() == BookRankStatus::DOWN);
	RankSame.SetActive(data.Status() == BookRankStatus::SAME);
}

// Only switches panels. The texts of a former book stay as they were until the next SetBookInfo.
void FlowersRankLoobyItem::ShowFree() const
{
	BookInfoPanel.SetActive(false);
	NotPanel.SetActive(true);
	GetNode().SetInteractable(false);
}

void FlowersRankLoobyItem::Fill(const VO_Lobby_Book_Data& ofBook)
{
	bookName.SetText(TitleInOneLine(ofBook.bookManifest));
	bookAuthorName.SetText(ofBook.bookManifest.GetAuthorName());
	// The tags are an optional part of the template, so an item without them is fine.
	if (tagsLayout)
		tagsLayout->OnSetItem(ofBook.bookManifest.previewTags, 0);
}

void FlowersRankLoobyPanel::Parts(View_Parts& parts)
{
	parts("BtnWeeklyBooks", BtnWeeklyBooks);
	parts("FlowerRankDesc", FlowerRankDesc);
	parts("timer", timer);
	parts("books", books);
	parts("NotBookDataPanel", NotBookDataPanel);
	parts.Call("OpenRulePanel", [] { OpenWindow<Mediator_UI_Flower_RankRule_Window>(Facade::GetInstance()); });
}

void FlowersRankLoobyPanel::Created()
{
	BtnWeeklyBooks.OnChange([this](bool) {
		// Has to come before the refresh: FillList restores whatever position it finds, so the
		// other ranking would otherwise open where the player had scrolled to in this one.
		books->SetNormalizedPosition({0, 1});
		RefreshRank();
	});
}

void FlowersRankLoobyPanel::Show()
{
	Facade& facade = Facade::GetInstance();
	RefreshRank();
	auto& rankings = Get<Proxy_Books_Server_State>(facade);
	RunInScene(facade,
		WaitForRankings({rankings.GetWeeklyBookLeaderboards(false), rankings.GetBookLeaderboards(false)}, facade));
	rankings.SeenLeaderboard();
}

void FlowersRankLoobyPanel::RefreshRank() const
{
	const Facade& facade = Facade::GetInstance();
	auto& rankings = Get<Proxy_Books_Server_State>(facade);
	AnnounceNewWeek(rankings);
	const bool isWeek = BtnWeeklyBooks.IsOn();
	// An empty Date means that no end is known. With an end at 12:00, the countdown runs to 12:02:
	// at 12:01 it is still shown, at 12:02 sharp no longer.
	const Date end = rankings.NextWeeklyBookLeaderboardSettlementTime();
	const bool isRunning =
		isWeek && end != Date() && end + time_to_count > Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	FlowerRankDesc.SetActive(!isWeek);
	timer->GetNode().SetActive(isRunning);
	// The callback captures nothing and looks up the server state when it runs, so it holds no
	// reference from this call.
	timer->Start(isRunning ? end + time_to_count : Date(),
		[] { Forget(Get<Proxy_Books_Server_State>(Facade::GetInstance()).GetWeeklyBookLeaderboards(true)); });

	std::vector<Ranked_Book> ranking;
	const auto& loaded = Get<Proxy_Loaded_Lobby_Books>(facade);
	// Entries without a loaded book are skipped and don't count towards the limit. If 5 of the
	// first 105 have none, the 105th entry becomes the 100th in the list.
	for (const BookLeaderboardData& data :
		rankings.GetAllBookFlowersRankDatas(isWeek ? RankPageType::WeeklyBookRank : RankPageType::BookRank))
		// Some are in other languages only.
		if (const Lobby_Book book = loaded.GetDataForBookIdOrNull(data.BookId); book && ranking.size() < longest_list)
			ranking.push_back({data, book});
	NotBookDataPanel.SetActive(ranking.size() < MaxRankItems);
	FillList(std::move(ranking));
}

void FlowersRankLoobyPanel::FillList(std::vector<Ranked_Book> ranking) const
{
	// With 2 books there are no rows, and RefreshRank shows the notice instead. With 3 or more,
	// the count includes the books on the podium.
	const int rows = ranking.size() < MaxRankItems ? 0 : int(ranking.size());
	// Both callbacks share this one unchanging copy, which lives as long as either of them. A
	// later refresh makes its own, so older callbacks never see a half-changed list.
	const auto shown = std::make_shared<const std::vector<Ranked_Book>>(std::move(ranking));
	// Keeps the scroll position, as new numbers may arrive while the player reads.
	const Vec2 place = books->NormalizedPosition();
	books->Show(
		rows,
		[shown](const Node& podium) {
			// Place 1 takes index 0. A place left at rank 0 wraps round to a huge index and so is
			// shown as free. The number displayed is still the entry's own: if the book ranked 2
			// was skipped, place 2 shows the book ranked 3.
			for (const auto& place : podium.GetAllDown<FlowersRankLoobyItem>(true))
				if (const std::size_t index = std::size_t(place->rank) - 1; index < shown->size())
					place->SetBookInfo((*shown)[index].data, (*shown)[index].book);
				else
					place->ShowFree();
		},
		[shown](const Node& row, std::size_t index) {
			row.GetDown<FlowersRankLoobyItem>(true)->SetBookInfo((*shown)[index].data, (*shown)[index].book);
		});
	books->SetNormalizedPosition(place);
}
