/*
 * Fills the pass mark on a book and the pass buttons beside it from the stored passes and the
 * current offer. Each Show takes a book, updates the parts and remembers the id, which later taps
 * use. Pressing a button uses a pass that the player has, unless he is first asked about an
 * earlier book or another day pass is running; without a day pass in stock, the day button asks to
 * buy one.
 */
#include "passes/pass_marks.h"

#include "assets/localization.h"
#include "core/time/time_server.h"
#include "lobby/preview/earlier_book.h"
#include "passes/golden_pass.h"
#include "passes/hour_and_day_pass.h"
#include "platform/data/text.h"
#include "platform/scene/tween.h"
#include "shop/offer_action.h"
#include "ui/messages/bubble_notice.h"

#include <algorithm>

static const Component_Class<Book_Pass_Mark> markClass;
static const Component_Class<Book_Pass_Buttons> buttonsClass;

namespace
{
using Type = VO_Book_Pass_Storage::Type;

constexpr double fade_seconds = 0.3;

// Hours and minutes; in the last hour, minutes and seconds.
std::string GetTimeText(Time_Span left)
{
	// Time that has run out shows as zero instead of a negative number. 3725 seconds are 62
	// minutes and give "01:02"; 125 seconds give "02:05".
	const auto seconds = std::max<std::int64_t>(0, std::int64_t(TotalSeconds(left)));
	const auto minutes = seconds / 60, hours = minutes / 60;
	return hours > 0 ? Format("{0:D2}:{1:D2}", hours, minutes % 60) : Format("{0:D2}:{1:D2}", minutes, seconds % 60);
}

// Asked before a pass is activated, so that its time doesn't run while the player decides.
bool IsAskedWhereToBegin(const std::string& bookId, Facade& facade)
{
	// A book that the lobby hasn't loaded brings no question, so its pass is activated at once.
	// True means that the caller must stop.
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	return book && AskAboutEarlierBook(book, facade);
}
}

void Book_Pass_Mark::Parts(View_Parts& parts)
{
	parts("passIcon", passIcon);
	parts("passTime", passTime);
}

void Book_Pass_Mark::Created()
{
	// The id is read at the tap and not here, so the handler follows the book that was shown last.
	GetNode().Get<Button>().OnTap(
		[this] { Facade::GetInstance().SendNotification(Proxy_Golden_Pass::ShowGoldenPassInfo, _bookId); });
}

void Book_Pass_Mark::Show(const std::string& bookId)
{
	Facade& facade = Facade::GetInstance();
	const auto* pass = Get<Proxy_Book_Passes_Storage>(facade).GetActivePassOrNullForBook(bookId);
	// On a cover that the player has seen without it, the mark fades in.
	const bool isNew = std::exchange(_bookId, bookId) == bookId && !GetNode().IsActive();
	// Comes after isNew, which needs the node's earlier state. On the next call the node is active
	// already, so the fade doesn't start again each second.
	GetNode().SetActive(pass);
	if (!pass)
		return;
	if (isNew)
	{
		GetNode().SetAlpha(0);
		FadeTo(GetNode(), 1, fade_seconds);
	}
	const bool isGold = pass->type == Type::Gold;
	// Only the golden mark blocks touches, because the tap handler leads to the golden pass's
	// explanation.
	GetNode().SetBlocksTouches(isGold);
	passIcon.SetPicture(LoadPicture(isGold                    ? "rewards/gold_pass"
									: pass->type == Type::Day ? "rewards/day_pass"
															  : "rewards/hour_pass"));
	passTime.SetText(isGold ? "" : GetTimeText(pass->endDate - Get<Proxy_Time_Server>(facade).GetUtcDateNow()));
}

void Book_Pass_Buttons::Parts(View_Parts& parts)
{
	parts("dayPassButton", dayPassButton);
	parts("dayPassText", dayPassText);
	parts("hourPassButton", hourPassButton);
	parts("hourPassText", hourPassText);
	parts.Call("OnDayPassPressed", [this] { OnDayPassPressed(); });
	parts.Call("OnHourPassPressed", [this] { UsePass(Type::Hour); });
}

void Book_Pass_Buttons::Show(const std::string& bookId)
{
	Facade& facade = Facade::GetInstance();
	const auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	const auto& pass = Get<Proxy_Book_Pass>(facade);
	// With an active pass, both counts below become 0 and nothing is for sale, so both buttons are
	// hidden.
	const bool isFree = passes.PassIsActiveFor(bookId);
	// A day pass that the player has already is used before another one is sold.
	const int days = isFree ? 0 : passes.GetInStockPassesAmount(Type::Day);
	const bool isDayForSale = !isFree && days == 0 && pass.IsDayPassAvailable();
	// Compared before _bookId and the button change. Showing the same book again while the button
	// is visible doesn't report another view of the offer.
	const bool isNewOffer = isDayForSale && (!dayPassButton.IsActive() || _bookId != bookId);
	_bookId = bookId;
	dayPassButton.SetActive(isDayForSale || days > 0);
	if (days > 0)
		dayPassText.SetText(Format("{0} ({1})", Culture().ToUpper(ToLocalized("#redeem_dpass")), days));
	if (isDayForSale)
		dayPassText.SetText(Format("{0} | {1}", pass.GetLocalizedPrice(Type::Day), ToLocalized("#day_pass_button")));
	if (isNewOffer)
		facade.SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{
				pass.CreateExecutor_PurchaseOrNull(Type::Day, bookId), ActionType::View});
	// There is no sale here: the button appears only for hour passes that the player already has.
	const int hours = isFree ? 0 : passes.GetNotActiveHourPassesAmount();
	hourPassButton.SetActive(hours > 0);
	hourPassText.SetText(Format("{0} ({1})", Culture().ToUpper(ToLocalized("#redeem_hpass")), hours));
}

void Book_Pass_Buttons::OnDayPassPressed() const
{
	Facade& facade = Facade::GetInstance();
	// Counted again at the press, since the stock may have changed after the button was drawn.
	if (Get<Proxy_Book_Passes_Storage>(facade).GetInStockPassesAmount(Type::Day) > 0)
		UsePass(Type::Day);
	else
		facade.SendNotification(Proxy_Book_Pass::BuyDayPass, _bookId);
}

void Book_Pass_Buttons::UsePass(Type type) const
{
	Facade& facade = Facade::GetInstance();
	if (IsAskedWhereToBegin(_bookId, facade))
		return;
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	const auto isDayInUse = [](const VO_Book_Pass_Storage& pass) { return pass.type == Type::Day && pass.IsActive(); };
	// One day pass may run at a time, whichever book it is for. The player gets a notice and the
	// new pass stays in stock; hour passes aren't held back by this.
	if (type == Type::Day && std::ranges::any_of(passes.data.bookPasses, isDayInUse))
		return Get<Mediator_Bubble_Notice_Window>(facade).Toast(ToLocalized("#day_pass_waits"));
	// Activated before the synchronization is requested, so that the request follows the change.
	passes.ActivateInStockPass(_bookId, type);
	facade.SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}
