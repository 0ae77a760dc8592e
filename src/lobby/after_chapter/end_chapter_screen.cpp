/*
 * Runs the screen that follows a chapter: it first offers the reward, then an exclusive book if
 * there is one, then the next chapter, or the preview of a book that is fully read. Show has to
 * come first, as it stores the book and the reward that the other steps use. A claim goes through
 * GiveReward and the reward's own window back to OnRewardClaimed; the thanks button gets there
 * without giving anything. The listeners in the constructor tell by the active panels how far the
 * player has got, so switching a panel on or off is part of the control flow.
 */
#include "lobby/after_chapter/end_chapter_screen.h"

#include "assets/localization.h"
#include "books/book_to_play.h"
#include "core/runner_coroutine.h"
#include "lobby/after_chapter/recommendations_after_chapter.h"
#include "lobby/loading/load_covers.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/exclusive_popup.h"
#include "lobby/preview/open_book.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/currency_tip.h"
#include "shop/interstitial_ads.h"
#include "shop/member_windows.h"
#include "shop/rewarded_ads.h"
#include "social/flower_window.h"
#include "ui/effects/colors.h"
#include "ui/messages/message_panel.h"
#include "wallet/currency_reward_window.h"
#include "wallet/reward_items.h"
#include "wallet/top_menu.h"

static const Component_Class<Window_End_Chapter_Closable> panel;
static const Window_Class<Screen_UI_End_Chapter, Mediator_UI_End_Chapter_Screen> registered;

namespace
{
constexpr double FadeTime = 0.4;

std::string WithNumber(std::string_view key, int chapterNumber, const Facade& facade)
{
	return ReplaceAll(ToLocalized(key, facade), "${chapter}", std::to_string(chapterNumber));
}

// Stricter than IsFullyRead alone: a reader who has caught up with a book that isn't fully
// released has read it, yet it isn't over. He gets the end title in ApplyBook, but the description
// of an ordinary chapter and no book cover.
bool IsOver(const VO_Lobby_Book_Data& book)
{
	return book.bookManifest.isFullyReleased && Proxy_Loaded_Lobby_Books::IsFullyRead(book);
}

bool IsPreview(const Mediator_UI_Window& opened)
{
	return opened.mediatorName == Mediator_Play_Book_Preview_Window::Name ||
		   opened.mediatorName == Mediator_UI_Exclusive_Book_Preview_Window::Name;
}
}

void Window_End_Chapter_Closable::Parts(View_Parts& parts)
{
	// Asked for first, because it decides whether the four nodes below are looked up at all.
	parts.Value("isRewardFade", isRewardFade);
	// The place from the layout is the goal of FadeIn, so it has to be read before an animation
	// moves the panel. A panel at (0, 50) starts its way at (0, -1150).
	fadeInPosition = GetNode().AnchoredPosition();
	fadeOutPosition = fadeInPosition - Vec2{0, 1200};
	if (!isRewardFade)
		return;
	parts("words", words);
	parts("reward", reward);
	parts("rewardEffect", rewardEffect);
	parts("buttonPanel", buttons);
}

// Brings the panel to a known state for either fade: a running animation is dropped, and alpha
// goes back to 1 because FadeOut leaves it at 0. The panel takes no touches until a FadeIn has
// ended.
void Window_End_Chapter_Closable::Begin()
{
	running.Kill();
	GetNode().SetBlocksTouches(false);
	GetNode().SetActive(true);
	GetNode().SetAlpha(1);
	running = Sequence(GetNode());
	running.Unscaled();
}

void Window_End_Chapter_Closable::FadeInWithoutAnimation()
{
	// The full animation is built and then wound to its end, so the end state is described in one
	// place only.
	FadeIn();
	running.Complete(true);
}

void Window_End_Chapter_Closable::FadeIn(std::function<void()> onComplete)
{
	Begin();
	if (isRewardFade)
		Unfold();
	else
	{
		GetNode().SetAnchoredPosition(fadeOutPosition);
		running.Append(MoveTo(GetNode(), fadeInPosition, FadeTime).SetEase(Ease::in_out_sine));
	}
	// Touches come back before the caller's function runs. An empty std::function must be skipped,
	// as calling it would throw.
	running.OnComplete([this, onComplete] {
		GetNode().SetBlocksTouches(true);
		if (onComplete)
			onComplete();
	});
}

// Shows the parts one after another in three steps of 0.4, so 1.2 in all, with the effect switched
// on between the reward and the buttons. The parts are made invisible beforehand, since Begin has
// already made the panel as a whole visible.
void Window_End_Chapter_Closable::Unfold()
{
	words.SetScale({0, 0});
	reward.SetScale({0, 0});
	buttons.SetAlpha(0);
	running.Append(ScaleTo(words, 1, FadeTime))
		.Append(ScaleTo(reward, 1, FadeTime))
		.AppendCall([this] { rewardEffect.SetActive(true); })
		.Append(FadeTo(buttons, 1, FadeTime));
}

void Window_End_Chapter_Closable::FadeOut(bool isInstant, std::function<void()> onComplete)
{
	Begin();
	// The panel is inactive before onComplete runs, because what follows, such as OnRewardClaimed,
	// can lead to listeners that ask whether this panel is active.
	running.Append(FadeTo(GetNode(), 0, FadeTime)).OnComplete([this, onComplete] {
		GetNode().SetActive(false);
		if (onComplete)
			onComplete();
	});
	if (isInstant)
		running.Complete();
}

void Screen_UI_End_Chapter::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("background", background);
	parts("bookCover", bookCover);
	parts("cover", cover);
	parts("animatedOverlay", animatedOverlay);
	parts("starsParticle", starsParticle);
	parts("diamondsParent", diamonds);
	parts("rewardWindow", rewardWindow);
	parts("rewardTitle", rewardTitle);
	parts("rewardDescription", rewardDescription);
	parts("rewardText", rewardText);
	parts("TokenRewardText", TokenRewardText);
	parts("subscriptionBadge", subscriptionBadge);
	parts("claimText", claimText);
	parts("adRewardButton", adRewardButton);
	parts("WatchAdText", WatchAdText);
	parts("rewardButtonBackground", rewardButtonBackground);
	parts("chapterWindow", chapterWindow);
	parts("chapterTitle", chapterTitle);
	parts("chapterDescription", chapterDescription);
	parts("moreBooksInSeries", moreBooksInSeries);
	parts("chapterwan_anniu", playButton);
	parts("RewardBookRect", RewardBookRect);
	// Needed only by the pool below, so it isn't a field.
	Node list;
	parts("bookListsContent", list);
	parts("bookShelfCoverTemplate", bookShelfCoverTemplate);
	parts("moreButton", moreButton);
	recommended = {bookShelfCoverTemplate, list, 0};
	// The handlers read mediator when a tap comes, not while they are registered here.
	// ClaimDoubleReward is a coroutine that nobody waits for, hence Forget.
	parts.Call("ClaimReward", [this] { mediator->ClaimReward(); });
	parts.Call("ClaimDoubleReward", [this] { Forget(mediator->ClaimDoubleReward()); });
	parts.Call("OnThanksClick", [this] { mediator->OnCloseClick(); });
	parts.Call("PlayNextChapter", [this] { mediator->PlayNextChapter(); });
	parts.Call("OnFlowersPressed", [this] { mediator->OpenFlowers(); });
	parts.Call("OnDiamondsPressed",
		[] { LoadWindow<Mediator_UI_Currency_Tip_Window>(Facade::GetInstance()).Show(Currency::Diamonds); });
}

void Screen_UI_End_Chapter::ShowRecommended(const std::vector<Lobby_Book>& books)
{
	recommended.ReleaseAll();
	for (const Lobby_Book& book : books)
		recommended.GetFirstAvailable()->Show(book);
	// The covers come from a pool into the same row, so the button has to be moved behind them
	// again to stay the last item.
	moreButton.MoveToFront();
	// A fade begun by HideRecommended would otherwise go on and switch the new row off at its end.
	KillTweens(RewardBookRect);
	RewardBookRect.SetActive(!books.empty());
	RewardBookRect.SetAlpha(1);
	RewardBookRect.SetInteractable(false);
	// Starts one width of the view to the side: with a width of 1080 at x = 1080, or at -1080
	// where one reads from the right. From there it slides to 0.
	RewardBookRect.SetAnchoredPosition({GetNode().Size().x * (ReadsFromRight() ? -1 : 1), 0});
	MoveXTo(RewardBookRect, 0, FadeTime).Delay(0.5).Unscaled();
}

void Screen_UI_End_Chapter::HideRecommended() const
{
	RewardBookRect.SetInteractable(false);
	FadeTo(RewardBookRect, 0, FadeTime).Unscaled().OnComplete([row = RewardBookRect] { row.SetActive(false); });
}

Mediator_UI_End_Chapter_Screen::Mediator_UI_End_Chapter_Screen(Screen_UI_End_Chapter& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	Hear(OnFullScreenUIWindowShown, [this](Mediator_UI_Window* const& shown) {
		// Whichever way a preview was opened, it takes the place of this screen: the menu is
		// brought up and the screen closes. For a finished book this is the usual end, since
		// ShowNextChapter only asks for the preview.
		if (!IsPreview(*shown) || !window->GetNode().IsActive())
			return;
		ShowMenu(true);
		Close({});
	});
	// After a finished book, its preview opens over this screen. The player may close it before it has slid in: then
	// nothing is left on this screen.
	Hear(OnFullScreenUIWindowHidden, [this](Mediator_UI_Window* const& hidden) {
		if (IsPreview(*hidden) && window->GetNode().IsActive() && !window->rewardWindow->GetNode().IsActive() &&
			!window->chapterWindow->GetNode().IsActive())
			Close({});
	});
	Hear(Proxy_Loaded_Lobby_Books::BookDataChanged, [this](const Lobby_Book& book) {
		if (book == _book && window->GetNode().IsActive())
			ShowCover();
	});
	// As long as the reward is shown, the top menu appears only together with a window that sells something.
	Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, [this] {
		const auto top = Get<Proxy_Current_Closable_Window_Stack>(this->facade).GetTopStackWindow();
		// With an empty stack the cast of a null pointer gives null, so sells is false and the
		// listener leaves below.
		const bool sells = dynamic_cast<const Selling_Window*>(top.get());
		// Any other window on top leaves the menu as it is. LeaveReward switches the diamonds off,
		// and from then on this listener leaves the menu to ShowMenu.
		if (!HasDiamondsActive() || (!sells && top.get() != this))
			return;
		// The menu appears at once for a selling window and is animated only when it goes.
		Get<Mediator_Top_Menu_Panel>(this->facade).SetPanelActive(sells, !sells);
	});
	Hear(Mediator_UI_Exclusive_Collection_Popup::OnWindowClosedEvent, [this](const bool& wasBought) {
		// The popup may also have been opened from the recommended books, before the player has taken his reward.
		if (!window->GetNode().IsActive() || window->rewardWindow->GetNode().IsActive())
			return;
		// A purchase ends the screen. Otherwise the next chapter follows, unless its panel is
		// already up: it would slide in a second time.
		if (wasBought)
			Close({});
		else if (!window->chapterWindow->GetNode().IsActive())
			ShowNextChapter();
	});
}

void Mediator_UI_End_Chapter_Screen::Show(const Chapter& chapter, int diamonds, int token)
{
	_completedManifest_Chapter = chapter;
	_book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(chapter->GetFullId());
	_reward = diamonds;
	_tokenReward = token;
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);

	window->rewardText.SetText(std::to_string(diamonds));
	window->TokenRewardText.SetText(std::to_string(token));
	ApplyBook(*chapter);
	// Decided once for each Show; Renew doesn't look at it again.
	window->adRewardButton.SetActive(
		!Get<Proxy_Interstitial_Ads>(facade).IsActive() && Get<Mediator_Video_Ads>(facade).IsAvailable());
	Renew();
	window->moreBooksInSeries->SetBookData(_book);
	// Close switches off only the window as a whole, so what an earlier chapter left switched on
	// has to be undone here. The close button comes back in ShowNextChapter.
	window->chapterWindow->GetNode().SetActive(false);
	window->closeButton.SetActive(false);
	SetDiamondsActive(true);
	window->GetNode().SetActive(true);
	window->GetNode().MoveToFront();
	window->background.SetAlpha(0);
	FadeTo(window->background, 1, 0.3).Unscaled();
	// The recommended books ignore taps until the reward is shown: a player who still taps to read on would open one of
	// them.
	window->rewardWindow->FadeIn([row = window->RewardBookRect] { row.SetInteractable(true); });
	Flash();
	FillRecommendedBooks();
}

// Brings up to date what depends on the membership or the balance. With a reward of 30, an advert
// gives a member 2 x 30 = 60 and others 30. _times and the captions must change together, because
// ClaimDoubleReward takes _times for what the button promised.
void Mediator_UI_End_Chapter_Screen::Renew()
{
	RefreshOldDiamonds();
	const bool isMember = Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription();
	_times = isMember ? 2 : 1;
	window->subscriptionBadge.SetActive(isMember);
	window->claimText.SetText(ToLocalized(isMember ? "#claim" : "#claim_with_subscription", facade));
	window->WatchAdText.SetText(ToLocalized(isMember ? "#button_double_reward" : "#RC_ADRW_CM_B", facade));
	window->playButton->RefreshButton(*_book);
}

void Mediator_UI_End_Chapter_Screen::RefreshOldDiamonds()
{
	oldDiamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	window->diamonds->amount.SetText(std::to_string(oldDiamonds));
}

void Mediator_UI_End_Chapter_Screen::FillRecommendedBooks() const
{
	std::vector<Lobby_Book> books;
	for (const std::string& id :
		Get<Proxy_End_Chapter_Recommended_Books>(facade).GetEndChapterRecommendedBroadcastInfo())
		if (const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id))
			books.push_back(book);
	window->ShowRecommended(books);
	// The start of the chapter may have interrupted the loading of the covers.
	if (std::ranges::any_of(books, [](const Lobby_Book& book) { return !book->covers || !book->covers->lobby; }))
		SendNotification(Command_Load_Book_Covers::LoadBookCovers);
}

void Mediator_UI_End_Chapter_Screen::ApplyBook(const Manifest_Chapter& chapter) const
{
	const bool isFullyRead = Proxy_Loaded_Lobby_Books::IsFullyRead(*_book);
	window->rewardTitle.SetText(isFullyRead ? ToLocalized("#story_the_end", facade)
											: WithNumber("#chapter_completed_format", chapter.chapterNumber, facade));
	window->rewardDescription.SetText(
		ToLocalized(IsOver(*_book) ? "#book_end_reward_description" : "#chapter_end_reward_description", facade));
	if (_book->bookManifest.isExclusiveNovel || _book->bookManifest.isExclusiveCollectionBook)
	{
		// A book that is both counts as a novel.
		const Color& color = _book->bookManifest.isExclusiveNovel ? UIColors::NovellBlue : UIColors::UiOrange;
		window->starsParticle.SetColor(color);
		window->rewardButtonBackground.SetColor(color);
		window->rewardButtonBackground.SetActive(true);
	}
	ShowCover();
}

// A quick reader gets here before the cover is loaded.
void Mediator_UI_End_Chapter_Screen::ShowCover() const
{
	// Without loaded covers this is an empty picture, and the book cover stays hidden until
	// BookDataChanged leads here again.
	const Picture cover = _book->covers ? _book->covers->loading : Picture();
	window->bookCover.SetActive(cover && IsOver(*_book));
	window->cover.Show(cover);
}

void Mediator_UI_End_Chapter_Screen::Flash() const
{
	const Image& light = window->animatedOverlay;
	// An earlier flash must not reach its end, where it would switch off the light of the new one.
	KillTweens(light);
	light.SetActive(true);
	light.SetAlpha(0);
	FadeTo(Node(light), 1, 1).SetEase(Ease::in_out_sine).Loops(2, true).Unscaled().OnComplete([light] {
		light.SetActive(false);
	});
}

void Mediator_UI_End_Chapter_Screen::ClaimReward()
{
	// The reward isn't touched on this path, so it can still be claimed after the subscription
	// window.
	if (!Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription())
		return OpenWindow<Mediator_UI_Subscription_Settings_Window>(facade);
	GiveReward(1, "end_chapter", AddCurrencyObjectId::EndChapter);
}

Task<> Mediator_UI_End_Chapter_Screen::ClaimDoubleReward()
{
	// What the button promised when it was tapped. If the membership has ended since, the number
	// falls from 2 to 1: Renew has then corrected the caption, and the player has to tap again to
	// accept it. A rise from 1 to 2 goes through.
	const int said = _times;
	Renew();
	// Kept in a local, because another Renew during the advert may change _times.
	const int times = _times;
	if (times < said)
		co_return;
	// Without a watched advert the reward stays unclaimed, and the player can try again.
	if (co_await Get<Mediator_Video_Ads>(facade).WatchRewardedAd("GiftBox") != VideoAdResult::REWARDED)
		co_return Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey("#no_ads", true, "#warning");
	// Has to be worked out before GiveReward, which sets _reward to 0.
	const int diamonds = times * _reward;
	GiveReward(times, "end_chapter_ad", AddCurrencyObjectId::EndChapterAd);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	SendNotification(EndChapterRewardedVideoReceived, diamonds);
}

void Mediator_UI_End_Chapter_Screen::GiveReward(int times, std::string_view source, AddCurrencyObjectId reason)
{
	using Reward = Mediator_UI_Currency_Reward_Animation::Reward;
	// The exchange empties the field while reading it, so a second call for the same chapter
	// counts 0. Two times 30 diamonds and 5 tokens make 60 and 10.
	const int diamonds = times * std::exchange(_reward, 0);
	const int token = times * std::exchange(_tokenReward, 0);
	// Both in one call, so that a game that is killed can't give only one of them.
	GiveItems({.id = "end_chapter/" + device::NewGuid(), .source = std::string(source), .reason = reason},
		{ItemOf(Currency::Diamonds, diamonds), ItemOf(Currency::Token, token)}, facade);
	// The player may have left the chapter before the advert was over.
	if (window)
		LeaveReward({});
	// The reward's window outlives the chapter, so it must look this screen up again.
	const auto goOn = [&facade = facade] {
		// Null if the screen is gone by then. The reward has already been given, so only the next
		// step falls away.
		if (auto* screen = Find<Mediator_UI_End_Chapter_Screen>(facade))
			screen->OnRewardClaimed();
	};
	const std::vector<Reward> rewards = {{Currency::Diamonds, diamonds}, {Currency::Token, token}};
	LoadWindow<Mediator_UI_Currency_Reward_Animation>(facade).Show(rewards, goOn, true);
}

// Gives nothing: the reward's fields keep their values until the next Show overwrites them. No
// other window stands in between here, so the next step follows as soon as the panel has faded
// out.
void Mediator_UI_End_Chapter_Screen::OnCloseClick()
{
	LeaveReward([this] { OnRewardClaimed(); });
}

void Mediator_UI_End_Chapter_Screen::LeaveReward(std::function<void()> onComplete) const
{
	SetDiamondsActive(false);
	window->HideRecommended();
	window->rewardWindow->FadeOut(false, std::move(onComplete));
}

void Mediator_UI_End_Chapter_Screen::OnRewardClaimed()
{
	if (const Lobby_Book offered =
			Get<Proxy_Loaded_Lobby_Books>(facade).TryGetExclusivePopupAfterChapter(*_completedManifest_Chapter))
		RunInScene(facade, OfferExclusiveBook(offered));
	else
		ShowNextChapter();
}

// If the player doesn't want it, the next chapter follows.
Task<> Mediator_UI_End_Chapter_Screen::OfferExclusiveBook(Lobby_Book offered) const
{
	// The book is taken by value, since the caller's own variable is gone once this wait begins.
	co_await NextFrame();
	LoadWindow<Mediator_UI_Exclusive_Collection_Popup>(facade).Show(
		offered, Mediator_UI_Exclusive_Collection_Popup::SourceEndChapter);
}

// Shows the top menu, with the keys because the next chapter costs one, and with the way back.
void Mediator_UI_End_Chapter_Screen::ShowMenu(bool shouldTween) const
{
	auto& menu = Get<Mediator_Top_Menu_Panel>(facade);
	menu.SetKeysActive(true);
	if (!menu.IsShown())
		menu.SetPanelActive(true, shouldTween);
	// Needed even if the menu was shown already, since Show moved this screen to the front.
	menu.PutOnTop();
}

void Mediator_UI_End_Chapter_Screen::ShowNextChapter()
{
	ShowMenu(false);
	window->closeButton.SetActive(true);
	// This only asks for the preview. The chapter's panel stays inactive, and the listeners in the
	// constructor close the screen when the preview opens or is closed again.
	if (Proxy_Loaded_Lobby_Books::IsFullyRead(*_book))
		return SendNotification(Command_Open_Book_Preview::OpenBookPreview, _book);
	// The number comes from the player's progress, so it is that of the chapter to read next. The
	// reward's title used that of the chapter just finished.
	window->chapterTitle.SetText(WithNumber("#chapter_number_format", _book->chapterProgress.chapterNumber, facade));
	window->chapterDescription.SetText(_book->localizedChapterInfo ? _book->localizedChapterInfo->description : "");
	window->chapterWindow->FadeIn();
}

void Mediator_UI_End_Chapter_Screen::OpenFlowers() const
{
	LoadWindow<Mediator_UI_Flower_Reward_Window>(facade).Show(_book);
}

void Mediator_UI_End_Chapter_Screen::PlayNextChapter() const
{
	// Like ClaimDoubleReward, this holds to what the button told the player: if the chapter costs
	// more by now, nothing is sent.
	if (window->playButton->CostsNoMoreThanSaid(*_book))
		SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{_book->GetFullId()});
}

// When no other window is open, Mediator_UI_Story then leaves the story for the lobby.
void Mediator_UI_End_Chapter_Screen::Close(std::function<void()> onComplete)
{
	LeaveStack();
	// The function holds the node and not this, so the end of the fade doesn't need the mediator.
	// Alpha goes back to 1 because Show fades in only the background, and it does so after the
	// node is inactive, so that the screen doesn't flash up again.
	FadeTo(window->GetNode(), 0, FadeTime).Unscaled().OnComplete([view = window->GetNode(), onComplete] {
		view.SetActive(false);
		view.SetAlpha(1);
		if (onComplete)
			onComplete();
	});
}
