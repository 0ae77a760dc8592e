/*
 * Shows how a book stands in the flower rankings and offers ways to get and give flowers. Show
 * draws at once from what the proxies hold and then asks for newer rankings, which SetRanking
 * draws when a notification reports them. Changes of the wallet lead to SetBookInfo, and a new day
 * or a watched ad to SetWatchAdInfo, so each part of the window is refreshed on its own.
 * WaitForRankings covers the wait with a message, but only for a few seconds.
 */
#include "social/flower_window.h"

#include "assets/localization.h"
#include "books/server_state.h"
#include "core/app/game_state.h"
#include "core/runner_coroutine.h"
#include "lobby/covers/book_covers.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/pages/shop_window.h"
#include "platform/data/text.h"
#include "player/other_players.h"
#include "player/playthrough_profile.h"
#include "shop/rewarded_ads.h"
#include "social/flower_vote.h"
#include "social/givers_window.h"
#include "story/scene/ad_banner.h"
#include "ui/messages/bubble_notice.h"
#include "ui/messages/message_panel.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Window_Class<Window_UI_Flower_Reward, Mediator_UI_Flower_Reward_Window> registered;
static const Window_Class<Window_UI_Flower_Rule, Mediator_UI_Flower_Rule_Window> rules;
static const Window_Class<Window_UI_Flower_RankRule, Mediator_UI_Flower_RankRule_Window> rankingRules;

namespace
{
constexpr double longest_wait = 4;

// The game may be killed in between: then the player has the flower and may watch once more.
Task<> WatchAdForFlower(Facade& facade)
{
	// Without a reward from the ad, no flower is given and no view is counted.
	if (!co_await WatchAdForReward("FlowersReward", facade))
		co_return;
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// Read before the flower is added, because ShowReward is given the old balance.
	const int before = wallet.flowers();
	wallet.AddFlowers(1, "WatchFlowersAd", AddCurrencyObjectId::FlowersAd);
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// Midnight may have passed meanwhile.
	profile.TryToBeginDay();
	// Must come after TryToBeginDay, so that the view counts for the day that has begun and not
	// for the one before.
	++profile.data.FlowersAdNumberViews;
	profile.Save();
	co_await ShowReward(Currency::Flowers, before, {}, facade);
	facade.SendNotification(Proxy_Ad_Banner::ShowAdBanner);
}

std::string PlaceOf(const BookLeaderboardData& book)
{
	return book.Rank < 1 ? ToLocalized("#BRK_PLR_NN_T") : std::to_string(book.Rank);
}

// How far the book is from the next place up.
std::string WayUp(const BookLeaderboardData& book, const Facade& facade)
{
	// A book without a rank has no neighbour to be compared with.
	if (book.Rank < 1)
		return ToLocalized("#BRK_NONL_LK");
	// A book at rank 4 with 80 flowers, below one with 95, lacks 15. If no entry is found one rank
	// higher, the other text is used.
	const auto better = Get<Proxy_Books_Server_State>(facade).GetRewardedBookRankData(book.Rank - 1);
	return better ? Format(ToLocalized("#BRK_UR_D"), better->Amount - book.Amount) : ToLocalized("#BRK_GD_D");
}
}

Task<> WaitForRankings(std::vector<Any_Task> rankings, Facade& facade)
{
	// When all answers are already there, or none was asked for, the message would only flash up.
	if (std::ranges::all_of(rankings, &Any_Task::IsDone))
		co_return;
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(
		"#BRK_MP_TTL", false, "#BRK_MP_TTL", {}, true);
	// Ends with the last answer or after four seconds, whichever comes first, so a slow server
	// can't keep the player behind the message.
	co_await Any({All(std::move(rankings)), WaitUnscaled(longest_wait)});
	// A message that the player can close has taken its place meanwhile, such as one about flowers that didn't arrive.
	if (auto& panel = Get<Mediator_Common_Message_Panel>(facade); !panel.CanCloseNow())
		panel.ForceHidePanel();
}

void Window_UI_Flower_Reward::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("cover", cover);
	parts("BookName", BookName);
	parts("BookFlowersAmount", BookFlowersAmount);
	parts("BookRankingInfo", BookRankingInfo);
	parts("BookUpRankingDesc", BookUpRankingDesc);
	parts("ranking_Items", ranking_Items);
	parts("FlowersCurrentAmount", FlowersCurrentAmount);
	parts("ShopTipsPanel", ShopTipsPanel);
	parts("AdSlider", AdSlider);
	parts("AdBarSliderText", AdBarSliderText);
	parts("BtnFlowersAd", BtnFlowersAd);
	parts("BtnFlowersGrayAd", BtnFlowersGrayAd);
	parts.Call("OnClickedAd", [this] { mediator->SetFlowersAdNumberViews(); });
	parts.Call("OnClickedGrayAd",
		[] { Get<Mediator_Bubble_Notice_Window>(Facade::GetInstance()).Toast(ToLocalized("#BRK_ADE_F")); });
	// The book is asked for at the moment of the press, so it is the one from the latest Show.
	parts.Call("OnClickedVote", [this] { ShowFlowerVote(mediator->GetBook(), Facade::GetInstance()); });
	parts.Call("OnClickedOpenPlayerRank", [this] { ShowGivers(mediator->GetBook(), Facade::GetInstance()); });
	parts.Call("OnClickedFlowersRank", [] { ShowBookRanking(Facade::GetInstance()); });
	parts.Call("OnClickedRule", [] { OpenWindow<Mediator_UI_Flower_Rule_Window>(Facade::GetInstance()); });
	parts.Call("OnClickedShopPanel", [this] { ShopTipsPanel.SetActive(!ShopTipsPanel.IsActive()); });
	parts.Call("OnClickedGoShop", [this] { mediator->SetShopWindow(); });
}

Mediator_UI_Flower_Reward_Window::Mediator_UI_Flower_Reward_Window(Window_UI_Flower_Reward& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// SetRanking reads _book, which has no value until Show has set it.
	Hear({Proxy_Books_Server_State::BookLeaderboardChanged, Proxy_Books_Server_State::UserLeaderboardChanged.name},
		WhileOpen([this] { SetRanking(); }));
	// Replaces only names and pictures. Ranks and amounts stay as they were drawn.
	Hear(Proxy_User_Metadata_Cache::SyncUserInfoChanged, [this] { RefreshGivers(_window->GetNode()); });
	// This notification is sent for each change of the wallet, not only of diamonds.
	Hear(Proxy_Player_Monetary_Data::DiamondsQuantityChanged, WhileOpen([this] { SetBookInfo(); }));
	// Needs only the profile and no book, so it may run at any time.
	Hear(Proxy_Player_Playthrough_Progress::NewDay, [this] { SetWatchAdInfo(); });
	Hear(Mediator_UI_Shop_Window::StoreClosed, WhileOpen([this] {
		// At the end of a chapter, the shop has brought the lobby's bar to the front.
		if (!Get<Proxy_Current_Game_State>(this->facade).IsChapter())
			return;
		// The order matters, as each call puts its window in front: the vote window comes second,
		// or it would end up behind this one.
		_window->MoveToFront();
		// The player may have come to the shop from the vote window, because he lacked flowers.
		if (const auto* vote = Find<Mediator_UI_Flower_Vote_Window>(this->facade))
			vote->PutOnTop();
	}));
}

void Mediator_UI_Flower_Reward_Window::Show(const Lobby_Book& bookData)
{
	// Comes first, because the methods below take the book from here.
	_book = bookData;
	_window->ShopTipsPanel.SetActive(false);
	// Everything is filled in before Open, so the window doesn't appear with the previous book's
	// data.
	SetBookInfo();
	SetRanking();
	SetWatchAdInfo();
	Open();
	auto& rankings = Get<Proxy_Books_Server_State>(facade);
	// The rankings appear as soon as they arrive.
	RunInScene(facade,
		WaitForRankings(
			{rankings.GetUserLeaderboards(_book->GetFullId(), false), rankings.GetBookLeaderboards(false)}, facade));
}

void Mediator_UI_Flower_Reward_Window::SetBookInfo() const
{
	// A book without covers gets an empty picture, so the previous book's cover doesn't remain.
	_window->cover.Show(_book->covers ? _book->covers->lobby : Picture());
	_window->BookName.SetText(TitleInOneLine(_book->bookManifest));
	const int flowers = Get<Proxy_Player_Monetary_Data>(facade).flowers();
	_window->FlowersCurrentAmount->amount.SetText(Format(ToLocalized("#BRK_FLC_C"), flowers));
}

void Mediator_UI_Flower_Reward_Window::SetRanking() const
{
	const auto& rankings = Get<Proxy_Books_Server_State>(facade);
	const std::string id = _book->GetFullId();
	// A book that the rankings don't know is treated like an unranked one: PlaceOf and WayUp turn
	// a rank below 1 into words.
	const BookLeaderboardData book = rankings.GetRewardedBookData(id).value_or(BookLeaderboardData());
	_window->BookFlowersAmount.SetText(std::to_string(book.Amount));
	_window->BookRankingInfo.SetText(PlaceOf(book));
	_window->BookUpRankingDesc.SetText(WayUp(book, facade));
	_window->ranking_Items->Show(rankings.GetRewardedBookPlayerRankData(id).Leaderboards);
}

void Mediator_UI_Flower_Reward_Window::SetWatchAdInfo() const
{
	const int views = Get<Proxy_Player_Playthrough_Progress>(facade).data.FlowersAdNumberViews;
	// Exactly one of the two buttons is active. The grey one takes over as soon as the limit is
	// reached, and pressing it only brings up a short message.
	_window->BtnFlowersAd.SetActive(views < MaxNumberOfViews);
	_window->BtnFlowersGrayAd.SetActive(views >= MaxNumberOfViews);
	_window->AdBarSliderText.SetText(Format("{0}/{1}", views, MaxNumberOfViews));
	// The cast keeps the fraction: if the maximum were 5, 3 views would give 0.6.
	_window->AdSlider.SetValue(float(views) / MaxNumberOfViews);
}

void Mediator_UI_Flower_Reward_Window::SetFlowersAdNumberViews() const
{
	// Captures nothing and takes the facade as a parameter. Captures would be lost with the lambda
	// when this method returns, while the coroutine is still waiting for the ad.
	const auto watch = [](Facade& game) -> Task<> {
		co_await WatchAdForFlower(game);
		// The window may have gone while the ad was playing, so it is looked up again and not
		// reached through this.
		if (const auto* window = Find<Mediator_UI_Flower_Reward_Window>(game))
			window->SetWatchAdInfo();
	};
	RunInScene(facade, watch(facade));
}

void Mediator_UI_Flower_Reward_Window::SetShopWindow() const
{
	// The hint has served its purpose once the shop opens, and would otherwise still be there when
	// the player comes back.
	_window->ShopTipsPanel.SetActive(false);
	OpenShop(facade, "shop", ShopItemType::Flowers);
}
