/*
 * Presents one book before it is played: the page fills in its texts, progress, passes, coupons
 * and likes, and the mediator opens, switches and closes the window around it. ShowWithBook fills
 * the page, registers the book's chapter as Proxy_Currently_Previewing_Book, and then slides the
 * window in; if it is open already, it stays and only changes its book. Close removes that proxy
 * again. The page holds the current book and the mediator reads it from there, so the page must be
 * filled before anything asks for the book. Taps on play and reset go from the window to its
 * mediator.
 */
#include "lobby/preview/book_preview.h"

#include "assets/localization.h"
#include "books/book_lists.h"
#include "books/book_to_play.h"
#include "books/server_state.h"
#include "core/runner_coroutine.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/book_coupons.h"
#include "lobby/preview/choose_body.h"
#include "lobby/preview/choose_key.h"
#include "lobby/preview/reset_book.h"
#include "passes/book_day_pass.h"
#include "passes/golden_pass.h"
#include "platform/data/text.h"
#include "platform/scene/tween.h"
#include "player/other_players.h"
#include "player/playthrough_profile.h"
#include "shop/currency_tip.h"
#include "ui/window/settings_window.h"
#include "wallet/wallet.h"

namespace
{
const Component_Class<Cover_Play_Book_Preview> pageClass;
const Component_Class<Cover_Exclusive_Book_Preview> exclusivePageClass;
const Component_Class<Panel_Book_Preview> panelClass;
const Window_Class<Window_Play_Book_Preview, Mediator_Play_Book_Preview_Window> windowClass;
const Window_Class<Window_UI_Exclusive_Book_Preview, Mediator_UI_Exclusive_Book_Preview_Window> exclusiveWindowClass;

constexpr double cover_switch_time = 0.25;
// How many lines of the description are seen at first.
constexpr std::size_t col = 4;

// A player who likes a book wants to find it on his shelf.
Task<> ToggleLike(std::string bookId)
{
	// The id is taken by value because the coroutine goes on after the tap that started it has
	// returned. A reference to the caller's temporary string would be dead after the first wait.
	Facade& facade = Facade::GetInstance();
	auto& likes = Get<Proxy_Books_Server_State>(facade);
	if (likes.HasLikeBook(bookId))
		co_return co_await likes.UnLike(bookId);
	co_await likes.Like(bookId);
	// The proxies are looked up again after the wait instead of being reused. Only a like that is
	// in effect by now puts the book on the shelf.
	auto* profile = Find<Proxy_Player_Playthrough_Progress>(facade);
	if (profile && Get<Proxy_Books_Server_State>(facade).HasLikeBook(bookId))
		profile->AddCollectBookList(bookId);
}
}

std::string GetProgressText(const VO_Lobby_Book_Data& book)
{
	if (!Proxy_Loaded_Lobby_Books::IsFullyRead(book))
		return ChapterProgressText(book);
	// With 7 chapters available and all of them read, the text is about chapter 8. A finished book
	// gives an empty text, and the page then hides the line.
	return book.bookManifest.isFullyReleased ? "" : ComingChapterText(book.bookManifest.availableChapters + 1);
}

std::string GetDescriptionText(const VO_Lobby_Book_Data& book)
{
	// A missing chapter info gives an empty description.
	const auto descriptionOf = [](const Chapter_Info& info) { return info ? info->description : ""; };
	const Manifest_Localized_Book& manifest = book.bookManifest;
	// The cases go from the nearest thing to read to the farthest: the present chapter, the next
	// chapter, the next book. Each test relies on the ones before it, so their order matters.
	if (!Proxy_Loaded_Lobby_Books::IsFullyRead(book))
		return descriptionOf(book.localizedChapterInfo);
	if (!manifest.isFullyReleased)
		return book.localizedNextChapterInfo ? descriptionOf(book.localizedNextChapterInfo)
											 : ToLocalized("#lobby_to_be_continued_chapter_description");
	if (!manifest.hasNextBook())
		return ToLocalized("#lobby_the_end_description");
	// The next book is held weakly. If it has expired, there is no book to point to, and the text
	// only promises a continuation.
	return ToLocalized(
		book.nextBookData.expired() ? "#lobby_to_be_continued_description" : "#lobby_next_book_description");
}

void Cover_Book_Preview::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts("coverFade", coverFade);
	parts("title", title);
	parts("bookDescription", description);
	parts("playButton", playButton);
	parts("resetBook", resetBook);
	parts("moreBooksInSeries", moreBooksInSeries);
}

void Cover_Book_Preview::SwitchTo(const Lobby_Book& newBook)
{
	// A fade left over from a quick earlier switch would go on lowering the alpha, and at its end
	// hide coverFade in the middle of the new fade.
	KillTweens(coverFade);
	// The old picture and its visibility must be copied before Show puts the new book into cover.
	coverFade.SetPicture(cover.GetPicture());
	coverFade.SetActive(cover.IsActive());
	coverFade.SetAlpha(1);
	FadeTo(Node(coverFade), 0, cover_switch_time).OnComplete([old = coverFade] { old.SetActive(false); });
	Show(newBook);
}

void Cover_Book_Preview::Fill(const VO_Lobby_Book_Data& ofBook)
{
	title.SetText(ofBook.bookManifest.previewBookName);
	description.SetText(GetDescriptionText(ofBook));
	playButton->RefreshButton(ofBook);
	// What hasn't begun can't begin again.
	resetBook.SetActive(ofBook.chapterManifest && !ofBook.chapterProgress.IsUnread());
}

void Cover_Play_Book_Preview::Parts(View_Parts& parts)
{
	Cover_Book_Preview::Parts(parts);
	parts("newFlag", newFlag);
	parts("tagsLayout", tagsLayout);
	parts("BtnWarning", BtnWarning);
	parts("WarningPanel", WarningPanel);
	parts("WarningText", WarningText);
	parts("progressText", progressText);
	parts("bookProgressSlider", bookProgressSlider);
	parts("BookCompletedText", BookCompletedText);
	parts("BookTotalReadTimer", BookTotalReadTimer);
	parts("LikeIcon", LikeIcon);
	parts("LikeAmountText", LikeAmountText);
	parts("passButtons", passButtons);
	parts("DayPassIcon", DayPassIcon);
	parts.Call("OnDayPassBookClick",
		[this] { LoadWindow<Mediator_UI_Book_DayPass_Window>(Facade::GetInstance()).Show(GetBook()); });
	parts("saleBookPriceButton", saleBookPriceButton);
	parts("saleBookPriceText", saleBookPriceText);
	parts.Call("OnSaleBookPricePressed", [this] {
		// Looked for again at the tap, since the coupon on the button may have been used or have
		// run out since FillPasses. The front one is also the one whose discount the button names.
		Facade& facade = Facade::GetInstance();
		const auto coupons = FindCouponsToUse(*GetBook(), facade);
		if (!coupons.empty())
			OpenCouponInfo(coupons.front(), facade);
	});
	parts("GoldenPassIcon", GoldenPassIcon);
	parts("GoldenPassDiscount", GoldenPassDiscount);
	parts("dailyFreeKeyTag", dailyFreeKeyTag);
	parts.Call("OnClickGoldenPass", [this] {
		Facade::GetInstance().SendNotification(Proxy_Golden_Pass::ShowGoldenPassOffer, GetBook()->GetFullId());
	});
	parts("chooseBody", chooseBody);
	parts("bodyText", bodyText);
	parts("isHalfBody", halfBody);
	parts.Call("OnWarningClick", [this] { WarningPanel.SetActive(!WarningPanel.IsActive()); });
	parts("BtnDescArrowUp", BtnDescArrowUp);
	parts("BtnDescArrowDown", BtnDescArrowDown);
	parts.Call("OnArrowDescClick", [this] { SetRefreshDescText(); });
	parts.Call("OnClickOpenChooseBodyPopup", [this] {
		Facade& facade = Facade::GetInstance();
		const bool isHalfBody = Get<Proxy_Player_Playthrough_Progress>(facade).IsHalfBody();
		LoadWindow<Mediator_UI_Choose_Body_Window>(facade).Show(
			isHalfBody, [&facade, preview = Ref(this)](bool isHalf) {
				// The answer comes when the player has chosen, and the page may be gone by then.
				// The choice is stored in any case; only the redrawing depends on the Ref still
				// being valid.
				Get<Proxy_Player_Playthrough_Progress>(facade).OnSetBodyState(isHalf);
				if (preview)
					preview->ShowBodyState();
			});
	});
	// The tap doesn't wait for the like to go through. The mediator refreshes the page when
	// LikeBookChanged arrives.
	parts.Call("OnLikeBookClick", [this] { Forget(ToggleLike(GetBook()->GetFullId())); });
}

void Cover_Play_Book_Preview::Show(const Lobby_Book& newBook)
{
	Cover_Book_Preview::Show(newBook);
	GetNode().Get<Book_Admirers>()->SetBook(newBook);
	// Measures the text, so it must come after the new description has been set. It also folds up
	// a description that was unfolded for the book before.
	SetDescTextWithEllipsis();
	// Called from here and not from Fill, so that a mere refresh neither opens nor closes the
	// warning under the player's hands.
	ShowWarning(newBook->bookManifest);
}

void Cover_Play_Book_Preview::Fill(const VO_Lobby_Book_Data& ofBook)
{
	const std::string before = description.GetText();
	Cover_Book_Preview::Fill(ofBook);
	// A refresh with the same text leaves the description alone. One that the player has unfolded
	// then stays unfolded, for instance after a like.
	if (description.GetText() != before)
		SetDescTextWithEllipsis();
	const Manifest_Localized_Book& manifest = ofBook.bookManifest;
	newFlag.SetActive(manifest.isNew);
	// The tags are laid out anew only if they differ from those shown last.
	if (shownTags != manifest.previewTags)
	{
		shownTags = manifest.previewTags;
		tagsLayout->OnSetItem(shownTags, 0);
	}
	BtnWarning.SetActive(!manifest.warningTags.empty());
	WarningText.SetText(manifest.warningTags.empty() ? "" : ToLocalized(manifest.warningTags));
	progressText.SetText(GetProgressText(ofBook));
	progressText.SetActive(!progressText.GetText().empty());
	bookProgressSlider.SetValue(ChapterProgress(ofBook));
	// The book, not what the player has read of it: he may wait for the next chapter.
	BookCompletedText.SetText(ToLocalized(manifest.isCompleted ? "#MYBOOKS_SST_ED" : "#MYBOOKS_SST_OG"));
	BookTotalReadTimer.SetText(ofBook.chapterProgress.TotalReadTimeStr());
	RefreshBookLikeState();
	FillPasses(ofBook);
	chooseBody.SetActive(manifest.bodyType == 0);
	ShowBodyState();
}

void Cover_Play_Book_Preview::FillPasses(const VO_Lobby_Book_Data& ofBook) const
{
	// Nobody pays for a book that has nothing to read yet.
	const bool hasChapters = ofBook.bookManifest.availableChapters > 0;
	passButtons->GetNode().SetActive(hasChapters);
	DayPassIcon.SetActive(hasChapters && CanOpenForDay(ofBook, Facade::GetInstance()));
	GoldenPassIcon.SetActive(hasChapters);
	// The key tag's own Show isn't reached on this path, so the tag is hidden here.
	if (!hasChapters)
		return dailyFreeKeyTag->GetNode().SetActive(false);
	dailyFreeKeyTag->Show(ofBook);
	const std::string id = ofBook.GetFullId();
	auto& golden = Get<Proxy_Golden_Pass>(Facade::GetInstance());
	passButtons->Show(id);
	const auto coupons = FindCouponsToUse(ofBook, Facade::GetInstance());
	saleBookPriceButton.SetActive(!coupons.empty());
	// The first coupon is the one that a tap on this button explains. If its discount is 30%, the
	// text ends in "(−30%)".
	if (!coupons.empty())
		saleBookPriceText.SetText(Format(
			"{0} (−{1})", Culture().ToUpper(ToLocalized("#redeem_coupon")), coupons.front()->formattedDiscount()));
	// Having chapters isn't enough: the pass must also be available for this very book.
	GoldenPassIcon.SetActive(golden.HasGoldenPassAvailable(id));
	// The discount counts only where an old SKU exists. With data.discount at 20 the text is
	// "−20%"; without an old SKU the value is 0 and the text stays empty.
	const int discount = golden.GetOldSku(id).empty() ? 0 : golden.data.discount;
	GoldenPassDiscount.SetText(discount > 0 ? Format("−{0}%", discount) : "");
}

void Cover_Play_Book_Preview::RefreshTimers()
{
	// A hidden page is left as it is.
	if (!GetNode().IsActiveInTree())
		return;
	// Passes and coupons depend on time, so what is on offer can change while the player looks at
	// the page.
	FillPasses(*GetBook());
	// The chapter may cost a key from now on, or none.
	playButton->RefreshButton(*GetBook());
}

void Cover_Play_Book_Preview::ShowBodyState() const
{
	const bool isHalfBody = Get<Proxy_Player_Playthrough_Progress>(Facade::GetInstance()).IsHalfBody();
	halfBody.SetActive(isHalfBody);
	bodyText.SetText(ToLocalized(isHalfBody ? "#portrait_style_1" : "#portrait_style_2"));
}

void Cover_Play_Book_Preview::ShowWarning(const Manifest_Localized_Book& manifest) const
{
	const std::string id = manifest.GetFullId();
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(Facade::GetInstance());
	// When the panel opens by itself, the book goes onto the profile's hint list. Otherwise the
	// panel is closed, which also puts away one left open for the book before. The player can
	// still toggle it with the warning button.
	const bool opensByItself = !manifest.warningTags.empty() && profile.IsShowWarningTags(id);
	WarningPanel.SetActive(opensByItself);
	if (opensByItself)
		profile.AddWarningTagsHintList(id);
}

void Cover_Play_Book_Preview::SetDescTextWithEllipsis() const
{
	// Without a height it isn't shortened, and all its lines count.
	description.SetFit(false, false);
	description.SetHeight(0);
	// A text of 4 lines is shown whole and gets no arrow. One of 5 lines is cut and gets
	// BtnDescArrowUp.
	const bool isLong = description.LineStarts().size() > col;
	BtnDescArrowUp.SetActive(isLong);
	BtnDescArrowDown.SetActive(false);
	ShowWholeDescription(!isLong);
}

void Cover_Play_Book_Preview::SetRefreshDescText() const
{
	// There is no separate flag: BtnDescArrowUp being active means that the text is cut. It must
	// therefore be read before the arrows are switched.
	const bool isCut = BtnDescArrowUp.IsActive();
	BtnDescArrowUp.SetActive(!isCut);
	BtnDescArrowDown.SetActive(isCut);
	ShowWholeDescription(isCut);
}

void Cover_Play_Book_Preview::ShowWholeDescription(bool isWhole) const
{
	// With the fit on, the text takes the height it needs. Otherwise it gets the share of its
	// first 4 lines: 10 lines with a preferred height of 300 give 300 * 4 / 10 = 120.
	description.SetFit(false, isWhole);
	if (!isWhole)
		description.SetHeight(description.PreferredHeight() * col / float(description.LineStarts().size()));
}

float Cover_Play_Book_Preview::CalculateMaxDescriptionHeight(const std::vector<std::string>& descriptions) const
{
	const auto longest = std::ranges::max_element(descriptions, {}, &std::string::size);
	const std::string shown = description.GetText();
	const int size = description.FontSize();
	description.SetFontSize(size + 10);
	description.SetText(longest == descriptions.end() ? "" : *longest);
	const float height = description.PreferredHeight();
	description.SetFontSize(size);
	description.SetText(shown);
	return height;
}

void Cover_Play_Book_Preview::RefreshBookLikeState() const
{
	const auto& likes = Get<Proxy_Books_Server_State>(Facade::GetInstance());
	const bool isLiked = likes.HasLikeBook(GetBook()->GetFullId());
	LikeIcon.SetActive(isLiked);
	// Never less than "1k": a likeAmount of 0 or 1 gives "1k", and 12 gives "12k".
	LikeAmountText.SetText(Format("{0}k", std::max(1, GetBook()->likeAmount)));
}

void Cover_Exclusive_Book_Preview::Parts(View_Parts& parts)
{
	Cover_Book_Preview::Parts(parts);
	parts("titleImage", titleImage);
	parts("novelMark", novelMark);
	parts("tagText", tagText);
}

void Cover_Exclusive_Book_Preview::Fill(const VO_Lobby_Book_Data& ofBook)
{
	Cover_Book_Preview::Fill(ofBook);
	tagText.SetText(ofBook.bookManifest.keyTag);
	novelMark.SetActive(ofBook.bookManifest.isExclusiveNovel);
	// A novel gets an empty picture instead of the icon of the exclusive group, so that no icon
	// from another book stays behind.
	titleImage.Show(ofBook.bookManifest.isExclusiveNovel
						? Picture()
						: Get<Proxy_Lobby_Group_Icons>(Facade::GetInstance())
							  .GetLobbyGroupIcon(Proxy_Lobby_Book_List::LobbyExclusiveCollectionGroup));
}

void Window_Book_Preview::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("lobbyPlayFrame", lobbyPlayFrame);
	parts("shield", shield);
	parts.Call("OnPlayPressed", [this] { mediator->OnPlayPressed(); });
	parts.Call("OnToggleResetBookPanel", [this] { mediator->OpenResetWindow(); });
}

void Window_Book_Preview::Destroyed()
{
	// A window can be destroyed without having been closed, and the stack would then still list a
	// mediator whose view is gone. The field is null until GetMediator has run.
	if (mediator)
		mediator->LeaveStack();
}

Mediator_Book_Preview::Mediator_Book_Preview(std::string name, Window_Book_Preview& view, Facade& facade)
	: View_Mediator(std::move(name), view, facade)
{
	// Another preview, above or below this one, removes the registered chapter when it closes. Then this one registers
	// its own again.
	Hear(OnFullScreenUIWindowHidden, [this](Mediator_UI_Window*) {
		// The test for the proxy keeps this mediator from replacing the chapter of a preview that
		// is still open.
		if (isOpen && !this->facade.HasProxy(Proxy_Currently_Previewing_Book::Name))
			OfferChapter();
	});
}

void Mediator_Book_Preview::ShowWithBook(const Lobby_Book& book, bool withAnimation)
{
	auto& page = *window->lobbyPlayFrame;
	// Marks the window as open and tells in the same step whether it was open already. On a first
	// opening the page isn't asked for its book, so before is null and serves as the flag for the
	// rest of the method.
	const Lobby_Book before = std::exchange(isOpen, true) ? GetBook() : nullptr;
	if (before)
		ComeToFront();
	// The list of the series depends on bookId alone, so it is left as it is when the same book is
	// shown again.
	if (!before || before->bookManifest.bookId != book->bookManifest.bookId)
		page.moreBooksInSeries->SetBookData(book);
	// An open page fades from the old cover to the new one. A page that is just opening has no old
	// cover to fade from.
	if (before)
		page.SwitchTo(book);
	else
		page.Show(book);
	// Must come after the page has the new book, from which the chapter is taken, and before a
	// coupon is explained, because the coupon code finds the present book through this proxy.
	OfferChapter();
	// Shown doesn't run again for a window that is open already, so a new coupon is explained
	// here. On a first opening this is left to Shown.
	if (before)
		ShowNewCoupon(*book, facade);
	else
	{
		Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(*this);
		Opens();
		// The shield is up only while the window comes in. Both branches below end in Shown, which
		// takes it away.
		window->shield.SetActive(true);
		window->MoveToFront();
		if (withAnimation)
			window->closableWindow->SlideIn([this] { Shown(); });
		else
		{
			window->closableWindow->SlideInWithoutAnimation();
			Shown();
		}
	}
	SendNotification(Mediator_Lobby_Window::SetActivePromotionIconsLayout, mediatorName);
}

void Mediator_Book_Preview::ComeToFront()
{
	auto& stack = Get<Proxy_Current_Closable_Window_Stack>(facade);
	if (stack.IsTopStackWindow(*this))
		return;
	// Leaving and entering again moves the window to the top of the stack instead of listing it
	// twice.
	LeaveStack();
	stack.AddWindowToStack(*this);
	TellFullScreenShown();
	window->MoveToFront();
}

void Mediator_Book_Preview::Shown()
{
	window->shield.SetActive(false);
	TellFullScreenShown();
}

void Mediator_Book_Preview::OfferChapter() const
{
	// The chapter is null for a book that is only announced. The proxy is registered all the same,
	// as its presence tells others that a preview is open.
	facade.RegisterProxy(std::make_shared<Proxy_Currently_Previewing_Book>(GetBook()->chapterManifest, facade));
}

void Mediator_Book_Preview::Close(std::function<void()> onComplete)
{
	// Done before the test of isOpen, so the window leaves the stack even if it was closed
	// already.
	LeaveStack();
	if (!std::exchange(isOpen, false))
		return;
	// Removed before the window is reported as hidden. Another open preview hears that report and
	// registers its own chapter only if it finds none. This mediator doesn't answer it, since
	// isOpen is false by now.
	facade.RemoveProxy(Proxy_Currently_Previewing_Book::Name);
	TellFullScreenHidden();
	window->closableWindow->SlideOut(std::move(onComplete));
	// Runs at once, while the window is still sliding out. Only onComplete is handed over to the
	// slide.
	Closed();
}

void Mediator_Book_Preview::SetWindowActive(bool active)
{
	window->GetNode().SetActive(active);
	// Another window may have set its own layout for the icons while this one was hidden, so it is
	// set again on return.
	if (active)
		SendNotification(Mediator_Lobby_Window::SetActivePromotionIconsLayout, mediatorName);
}

void Mediator_Book_Preview::OnPlayPressed()
{
	// Stops the tap if the chapter would cost more than the button has told the player.
	if (!window->lobbyPlayFrame->playButton->CostsNoMoreThanSaid(*GetBook()))
		return;
	// The choice of a key is offered only if there is a free-day key and the chapter has to be
	// bought. An exempt book skips it while the player has an ordinary key; without one, the
	// choice opens for that book too.
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// A book of the limited group requires an ordinary key, but doesn't use it up. A free-day key would be wasted.
	const bool takesNoKey =
		wallet.HasKeys() && Get<Proxy_Player_Playthrough_Progress>(facade).IsExempt(GetBook()->GetFullId());
	// A player with free-day keys chooses which kind to use.
	if (!wallet.data.freeDayKeys.empty() && !takesNoKey && IsChapterNeedsToBeBought(*GetBook(), facade))
		return LoadWindow<Mediator_UI_BookProp_Window>(facade).Show(GetBook());
	SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{GetBook()->GetFullId()});
}

void Mediator_Book_Preview::OpenResetWindow() const
{
	LoadWindow<Mediator_UI_Book_Reset_Window>(facade).Show(*GetBook());
}

void Panel_Book_Preview::Parts(View_Parts& parts)
{
	Window_Common_Closable::Parts(parts);
	parts("playButton", button);
}

void Panel_Book_Preview::SlideIn(std::function<void()> onComplete, Vec2 direction)
{
	Window_Common_Closable::SlideIn(std::move(onComplete), direction);
	const Settings_Settings_Window& settings = Settings_Settings_Window::Shared();
	const double delay = settings.fadeButtonDoneDelay, seconds = settings.fadeButtonDoneDuration;
	// Tweens from an earlier slide may still be waiting out their delay, and would work against
	// the start values set below.
	KillTweens(button);
	// The button comes in after the panel. It starts invisible and shifted by
	// fadeInButtonPositionY, and after the delay both tweens bring it to alpha 1 and to its place
	// at the same time.
	button.SetAlpha(0);
	button.SetAnchoredPosition({0, settings.fadeInButtonPositionY});
	FadeTo(button, 1, seconds).Delay(delay).Unscaled();
	MoveTo(button, {}, seconds).SetEase(Ease::out_back).Delay(delay).Unscaled();
}

void Window_Play_Book_Preview::Parts(View_Parts& parts)
{
	Window_Book_Preview::Parts(parts);
	parts("mainScrollRect", mainScrollRect);
	parts("scenery", scenery);
}

void Window_Play_Book_Preview::Created()
{
	// The picture moves along with the text, so that the text never covers a face.
	mainScrollRect->OnChange(
		[this](Vec2) { scenery.SetAnchoredPosition({0, mainScrollRect->content.AnchoredPosition().y}); });
}

void Window_Play_Book_Preview::ShowInitialAnimation()
{
	CallLater(*this, 0.5, [this] {
		mainScrollRect->SetScrollPositionToLast();
		CallLater(*this, 1.5, [this] { mainScrollRect->SetScrollPositionToFirst(); });
	});
}

std::shared_ptr<Mediator> Window_Play_Book_Preview::GetMediator(Facade& facade)
{
	// The mediator is also kept in the window's field, through which the taps and Destroyed reach
	// it.
	return mediator = std::make_shared<Mediator_Play_Book_Preview_Window>(*this, facade);
}

Mediator_Play_Book_Preview_Window::Mediator_Play_Book_Preview_Window(Window_Play_Book_Preview& view, Facade& facade)
	: Mediator_Book_Preview(Name, view, facade)
{
	Hear(Mediator_UI_Currency_Tip_Window::OnClosePanel, [this] { Close({}); });
	// Likes can change before the first book has been shown, and the page then has nothing to
	// refresh.
	Hear({Proxy_Books_Server_State::LikeBookChanged}, [this] {
		if (window->lobbyPlayFrame->GetBook())
			window->lobbyPlayFrame->Refresh();
	});
	Hear({Proxy_Books_Server_State::BookLeaderboardChanged, Proxy_Books_Server_State::UserLeaderboardChanged.name,
			 Proxy_User_Metadata_Cache::SyncUserInfoChanged},
		[this] { GetAdmirers().SetRankItem(); });
	// A coupon can arrive while another window lies above the preview, so its explanation is left
	// to a routine that waits for the preview to be on top.
	Hear(Proxy_Coupon_Storage::CouponStorageCouponAdded, [this](const Coupon&) {
		if (window->GetNode().IsActive())
			StartRoutine(*window, ExplainNewCoupon());
	});
}

Task<> Mediator_Play_Book_Preview_Window::ExplainNewCoupon()
{
	// The wait comes before the first test, so there is one pause even if the preview is on top
	// already. After that the stack is asked again after every pause.
	do
		co_await Wait(1);
	while (!Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(*this));
	// The book is read only now, since the player may have switched to another one during the
	// wait.
	ShowNewCoupon(*window->lobbyPlayFrame->GetBook(), facade);
}

void Mediator_Play_Book_Preview_Window::Opens()
{
	// A reopened window would otherwise keep the scroll position from the book before. The cast to
	// a reference throws for another type of window, but the constructor takes only this one.
	dynamic_cast<Window_Play_Book_Preview&>(*window).mainScrollRect->SnapToFirst();
}

void Mediator_Play_Book_Preview_Window::Shown()
{
	Mediator_Book_Preview::Shown();
	GetAdmirers().SetContributionPanel();
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	if (!profile.HasSeenBookPreviewV2InitialAnimation())
		profile.SetSeenBookPreviewV2InitialAnimation();
	// After a tap on a cover's coupon, that one is being explained already.
	if (Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(*this))
		ShowNewCoupon(*window->lobbyPlayFrame->GetBook(), facade);
}

void Mediator_Play_Book_Preview_Window::Closed()
{
	// The panel is closed before others hear that the preview has closed.
	GetAdmirers().CloseContributionPanel();
	SendNotification(OnPreviewWindowClosed);
}

std::shared_ptr<Mediator> Window_UI_Exclusive_Book_Preview::GetMediator(Facade& facade)
{
	return mediator = std::make_shared<Mediator_UI_Exclusive_Book_Preview_Window>(*this, facade);
}
