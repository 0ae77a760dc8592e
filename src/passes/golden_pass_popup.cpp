/*
 * Runs one popup in two modes, an offer with a price or a notice about the pass, each started by
 * its own notification. ShowOffer notes in _bookId and _isBeforeChapter whether a chapter is
 * waiting. ContinueChapter clears both and starts that chapter, whether the player closed the
 * offer, had opted out before or has just closed the result of his purchase.
 */
#include "passes/golden_pass_popup.h"

#include "books/book_to_play.h"
#include "core/app/game_state.h"
#include "core/logger.h"
#include "lobby/preview/open_book.h"
#include "passes/golden_pass.h"
#include "player/playthrough_profile.h"
#include "shop/offer_action.h"

namespace
{
const Window_Class<Popup_UI_Golden_Pass_Offer, Mediator_UI_Golden_Pass_Offer_Popup> registered;

// The profile remembers under these names that the player has seen the offer, and that he doesn't want it again.
constexpr char offer_id[] = "Proxy_Golden_Pass_";
constexpr char opt_out_id[] = "Proxy_Golden_Pass__OptOut";
}

void Popup_UI_Golden_Pass_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("cover", cover);
	parts("offerGroup", offerGroup);
	parts("passButton", buyButton);
	parts("allPaidDiamonds", allPaidDiamonds);
	parts("infoGroup", infoGroup);
	parts("optOut", optOut);
	parts("optOutToggle", optOutToggle);
	parts.Call("OnBuyPressed", [this] { mediator->OnBuyPressed(); });
}

Mediator_UI_Golden_Pass_Offer_Popup::Mediator_UI_Golden_Pass_Offer_Popup(
	Popup_UI_Golden_Pass_Offer& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// Listens by the topic's name to get the whole notification, because ShowOffer needs its type
	// as well as the book's id.
	Hear(Proxy_Golden_Pass::ShowGoldenPassOffer.name,
		[this](const Notification& offer) { ShowOffer(offer.Body<std::string>(), offer.type); });
	Hear(Proxy_Golden_Pass::ShowGoldenPassInfo, [this](const std::string& bookId) { ShowInfo(bookId); });
	// Uses the base's Close, as the override in this class would go on to ContinueChapter.
	Hear(Proxy_Book_Passes_Storage::OnPassActivated, [this](const std::string& bookId) {
		// Doesn't continue the chapter yet: that happens when the player has closed the purchase's result.
		if (bookId == _bookId)
			Window_Mediator::Close({});
	});
}

void Mediator_UI_Golden_Pass_Offer_Popup::ShowOffer(const std::string& bookId, std::string_view type)
{
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	if (!book)
		return Logger_Orvane::LogError("There is no book for the golden pass: " + bookId);
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	_bookId = bookId;
	_isBeforeChapter = type == Proxy_Golden_Pass::AutoShow;
	// Opting out only stops offers that open by themselves.
	if (_isBeforeChapter && profile.IsPromoWindowViewed(opt_out_id))
		return ContinueChapter();
	if (!Get<Proxy_Current_Game_State>(facade).IsChapter())
		SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);

	_window->optOutToggle.SetOn(false);
	// The choice to opt out appears from the second offer on. This must be read before offer_id is
	// set below, or it would appear the first time too.
	_window->optOut.SetActive(_isBeforeChapter && profile.IsPromoWindowViewed(offer_id));
	Show(*book, true);
	profile.SetPromoWindowViewed(offer_id);
	SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
		VO_Dravo_Recommendations_Offer_Action{sold, ActionType::View});
}

void Mediator_UI_Golden_Pass_Offer_Popup::Renew()
{
	// A notice has no price to renew. Show sets the groups before it calls Open, so the check sees
	// the present mode.
	if (!_window->offerGroup.IsActive())
		return;
	auto& pass = Get<Proxy_Golden_Pass>(facade);
	const bool isCheaper = !pass.GetOldSku(_bookId).empty();
	// Made together with the price on the button. OnBuyPressed and the report in ShowOffer send
	// what the last Renew left here.
	sold = pass.CreateExecutor_Purchase(_bookId);
	_window->buyButton->price.SetText(pass.GetLocalizedPrice(_bookId));
	_window->buyButton->oldPrice.SetText(isCheaper ? pass.GetLocalizedPrice(_bookId, true) : "");
	_window->buyButton->oldPrice.SetActive(isCheaper);
	_window->allPaidDiamonds.SetText(pass.GetWorth(_bookId));
}

void Mediator_UI_Golden_Pass_Offer_Popup::ShowInfo(const std::string& bookId)
{
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	if (!book)
		return Logger_Orvane::LogError("There is no book for the golden pass: " + bookId);
	_bookId = bookId;
	if (!Get<Proxy_Current_Game_State>(facade).IsChapter())
		SendNotification(Command_Open_Book_Preview::OpenBookPreview, book);
	// Also keeps Close from storing an opt-out, since it heeds the toggle only while this node is
	// active.
	_window->optOut.SetActive(false);
	Show(*book, false);
}

void Mediator_UI_Golden_Pass_Offer_Popup::Show(const VO_Lobby_Book_Data& book, bool isOffer)
{
	_window->cover.Show(book.covers ? book.covers->lobby : Picture());
	_window->offerGroup.SetActive(isOffer);
	_window->infoGroup.SetActive(!isOffer);
	Open();
}

void Mediator_UI_Golden_Pass_Offer_Popup::OnBuyPressed() const
{
	SendNotification(Executor_Purchase::InitializePayment, sold);
}

void Mediator_UI_Golden_Pass_Offer_Popup::Close(std::function<void()> onComplete)
{
	if (_window->optOut.IsActive() && _window->optOutToggle.IsOn())
		Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(opt_out_id);
	// The chapter waits until the base has closed the window and the caller's own callback, if
	// there is one, has run.
	Window_Mediator::Close([this, onComplete = std::move(onComplete)] {
		if (onComplete)
			onComplete();
		ContinueChapter();
	});
}

void Mediator_UI_Golden_Pass_Offer_Popup::ContinueChapter()
{
	// Both fields are taken and cleared before the notification goes out, so a second call starts
	// nothing. After a notice, or an offer outside a chapter, the flag is false and only the id is
	// cleared.
	const std::string bookId = std::exchange(_bookId, {});
	if (std::exchange(_isBeforeChapter, false))
		SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{bookId});
}
