/*
 * Shows an exclusive book with its price and follows it until it is bought or the popup closes.
 * Show checks the book, stores it, fills the cover, and only then opens the window and reports it.
 * The buy button sends a request with the price on display; the popup stays open until the event
 * of a bought chapter comes back. Both ways of closing meet in CloseWindow, where the stored book
 * tells whether the popup is still open.
 */
#include "lobby/preview/exclusive_popup.h"

#include "assets/localization.h"
#include "books/book_lists.h"
#include "books/exclusive_event.h"
#include "core/logger.h"
#include "lobby/preview/unlock_chapter.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/currency_tip.h"
#include "wallet/top_menu.h"

namespace
{
const Component_Class<Cover_Exclusive_Popup> coverClass;
const Window_Class<Popup_UI_Exclusive_Collection, Mediator_UI_Exclusive_Collection_Popup> windowClass;

std::string GetPopupDescription(const VO_Lobby_Book_Data& book)
{
	if (!book.localizedChapterInfo)
		return "";
	std::string text = ConvertNewLinesFromHtml(book.localizedChapterInfo->popupDescription);
	// Passages in this one colour turn white and bold. The bold tag opens before the colour tag
	// and closes after it, so that the two stay properly nested.
	text = ReplaceAll(text, "<color=#FFF773>", "<b><color=#FFFFFF>");
	return ReplaceAll(ReplaceAll(text, "</color>", "</color></b>"), " • ", "");
}
}

void Cover_Exclusive_Popup::Parts(View_Parts& parts)
{
	Template_Common_Book_Cover::Parts(parts);
	parts("title", bookTitleText);
	parts("descriptionText", descriptionText);
	parts("titleImage", titleImage);
	parts("novelMark", novelMark);
	parts("tagText", tagText);
	parts("buyButton", buyButton);
	parts("eventTimer", eventTimer);
	parts("timer", timerText);
	parts("timerFillImage", timerFillImage);
}

void Cover_Exclusive_Popup::Fill(const VO_Lobby_Book_Data& ofBook)
{
	const Manifest_Localized_Book& manifest = ofBook.bookManifest;
	bookTitleText.SetText(ConvertNewLinesFromHtml(manifest.lobbyBookName));
	descriptionText.SetText(GetPopupDescription(ofBook));
	tagText.SetText(manifest.keyTag);
	novelMark.SetActive(manifest.isExclusiveNovel);
	titleImage.Show(ofBook.bookManifest.isExclusiveNovel
						? Picture()
						: Get<Proxy_Lobby_Group_Icons>(Facade::GetInstance())
							  .GetLobbyGroupIcon(Proxy_Lobby_Book_List::LobbyExclusiveCollectionGroup));
	// What can't be read can't be bought.
	buyButton->GetNode().SetInteractable(bool(ofBook.chapterManifest));
	// Sets the price as well as the countdown, so GetSaidPrice is right as soon as the cover is
	// filled.
	RefreshTimers();
}

void Cover_Exclusive_Popup::RefreshTimers()
{
	// The price is read again at each refresh, since it can change when an event ends. It is kept
	// because the purchase sends it along as the price the player was told.
	price = Get<Proxy_Exclusive_Collection_Event>(Facade::GetInstance()).GetPriceOf(GetBook()->bookManifest);
	eventTimer.SetActive(
		ShowExclusivePrice(GetBook()->bookManifest, buyButton->price, buyButton->oldPrice, timerText, timerFillImage));
}

void Popup_UI_Exclusive_Collection::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("panel", book);
	parts.Call("OnBuyButtonPressed", [this] { mediator->OnBuyButtonPressed(); });
}

Mediator_UI_Exclusive_Collection_Popup::Mediator_UI_Exclusive_Collection_Popup(
	Popup_UI_Exclusive_Collection& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Command_Unlock_And_Play_Chapter::OnChapterBoughtEvent, [this](const Chapter& chapter) {
		// The stored book is null while the popup is closed, so this test must come before its id
		// is read. A chapter with another id doesn't close the popup.
		if (!_currentBookData || chapter->GetFullId() != _currentBookData->GetFullId())
			return;
		// Has to be sent before CloseWindow, which clears the book that Report reads.
		SendNotification(VO_Analytics_Exclusive_Collection::BookBought, Report());
		CloseWindow(true, {});
	});
	// The player goes where he can earn what the book costs.
	Hear(Mediator_UI_Currency_Tip_Window::OnClosePanel, [this] { Close({}); });
}

void Mediator_UI_Exclusive_Collection_Popup::Show(const Lobby_Book& bookData, std::string source)
{
	if (!bookData->bookManifest.isExclusiveCollectionBook)
		return Logger_Orvane::LogError(
			"Showing exclusive popup for non-exclusive book is not available: " + bookData->GetFullId());
	_source = std::move(source);
	_currentBookData = bookData;
	_window->book->Show(bookData);
	Open();
	ShowTopMenu();
	SendNotification(VO_Analytics_Exclusive_Collection::PopupShown, Report());
}

void Mediator_UI_Exclusive_Collection_Popup::ShowTopMenu()
{
	const auto& menu = Get<Mediator_Top_Menu_Panel>(facade);
	// A menu that was already visible is not this popup's to hide, so the flag stays false and
	// closing leaves the menu alone.
	if (menu.IsActive())
		return;
	_shouldCloseTopPanelOnCloseWindow = true;
	menu.SetPanelActive(true, false);
}

VO_Analytics_Exclusive_Collection Mediator_UI_Exclusive_Collection_Popup::Report() const
{
	// A player who has bought the lower price in the novel festival gets nothing from the event.
	const std::string id = _currentBookData->GetFullId();
	const bool isEvent = Get<Proxy_Exclusive_Collection_Event>(facade).IsEventActiveFor(id) &&
						 !Get<Proxy_Player_Playthrough_Progress>(facade).IsNovelFestivalDiscountBought(id);
	return {.bookData = _currentBookData, .source = _source, .eventIsActive = isEvent};
}

void Mediator_UI_Exclusive_Collection_Popup::OnBuyButtonPressed() const
{
	SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
		Unlock_Chapter_Config{
			.chapterManifest = _currentBookData->chapterManifest, .saidPrice = _window->book->GetSaidPrice()});
}

void Mediator_UI_Exclusive_Collection_Popup::CloseWindow(bool bookWasBought, std::function<void()> onComplete)
{
	// Clearing the book first makes closing a one-time act: a second call, even one made during
	// the steps below, returns here without running its onComplete or sending the closing event
	// again.
	if (!std::exchange(_currentBookData, nullptr))
		return;
	if (std::exchange(_shouldCloseTopPanelOnCloseWindow, false))
		Get<Mediator_Top_Menu_Panel>(facade).SetPanelActive(false, false);
	Window_Mediator::Close(std::move(onComplete));
	SendNotification(OnWindowClosedEvent, bookWasBought);
}
