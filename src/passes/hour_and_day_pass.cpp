/*
 * Sells an hour pass and a day pass for a book while a broadcast offers them, and remembers the
 * last one bought of each kind. Before the lobby, RefreshConfig takes the terms, id and end date
 * from the first broadcast, and the checks, prices and purchases then rely on them. A purchase
 * leaves with the book and the broadcast id in its payload and comes back through Deliver, which
 * activates the pass. Windows and buttons reach the proxy by topics that the mediator turns into
 * calls, and a tick each second ends the passes whose time is over.
 */
#include "passes/hour_and_day_pass.h"

#include "books/book_catalogue.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "passes/pass_windows.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/purchase_results.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "story/chapter/end_chapter.h"
#include "wallet/wallet.h"

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Book_Pass> bookPass;

// The full id of the book, and the broadcast that offered the pass. An earlier version left the broadcast out.
static std::pair<std::string, std::string> ReadPayload(const Executor_Purchase& purchase)
{
	// The first colon separates the two, so a book id mustn't contain one: "12:ab" gives "12" and
	// "ab". Without a colon, find returns npos, substr takes the whole text as the book, and the
	// broadcast stays empty.
	const std::size_t end = purchase.payload.find(':');
	return {purchase.payload.substr(0, end), end == std::string::npos ? "" : purchase.payload.substr(end + 1)};
}

static void DescribePass(const Executor_Purchase& purchase, Proxy_Rec_Sys_Events::Parameters& parameters)
{
	parameters["book_id"] = ReadPayload(purchase).first;
}
const Product_Kind hour_pass_product({.number = 9,
	.name = "HourPass",
	.source = "",
	.feature = "pass",
	.offers = {{13, "HourPass"}},
	.window = OfferWindow::HourPassInfo,
	.describe = DescribePass});
const Product_Kind day_pass_product({.number = 10,
	.name = "DayPass",
	.source = "",
	.feature = "pass",
	.offers = {{3, "DayPass"}},
	.window = OfferWindow::BookPreview,
	.describe = DescribePass});

namespace
{
using Type = VO_Book_Pass_Storage::Type;
using State = VO_Book_Pass_Storage::State;

class Mediator_Book_Pass : public Mediator
{
public:
	explicit Mediator_Book_Pass(Facade& facade) : Mediator("Mediator_Book_Pass", facade)
	{
		Hear(Command_Ticker::OneSecondHasPassed, [this] { Model().TryToFinishPasses(); });
		Hear(Proxy_Book_Pass::OnHourPassRejected,
			[this](const std::string& book) { Model().SetHourPassRejectedFor(book); });
		Hear(Proxy_Book_Pass::BuyHourPass, [this](const std::string& book) { Model().BuyProduct(Type::Hour, book); });
		Hear(Proxy_Book_Pass::BuyDayPass, [this](const std::string& book) { Model().BuyProduct(Type::Day, book); });
		Hear(Proxy_Book_Pass::ShowHourPassInfoWindow, [this](const std::string& book) {
			if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Hourly_Pass_Info_Window>(this->facade))
				window->Show(book);
		});
		Hear(Proxy_Book_Pass::ShowDayPassPromo, [this] {
			if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Daily_Pass_Promo_Window>(this->facade))
				window->Show();
		});
	}

private:
	Proxy_Book_Pass& Model() const { return Get<Proxy_Book_Pass>(facade); }
};

const Before_Lobby preparation("passes", [](Facade& facade) {
	// A pass that has ended makes room for a new offer.
	Get<Proxy_Book_Passes_Storage>(facade).CheckAllPassesAndDeactivateByTimerIfNeed();
	Get<Proxy_Book_Pass>(facade).RefreshConfig();
});

const After_Prices step("day_pass", [](Facade& facade, Lobby_Source) -> Task<> {
	// The check runs inside the callback, so it sees the state at the time of that call and not at
	// the time of queueing.
	Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn(
		[&facade] { Get<Proxy_Book_Pass>(facade).TryShowDayPassPromo(); });
	co_return;
});

// True tells that the info window has been asked for. TryOfferHourPassFor stands last because it
// sends that request itself, so the conditions before it must have held.
const Shortage_Help atShortage("hour_pass", [](Facade& facade, const VO_Not_Enough_Resource& lack) {
	const auto* playing = Find<Proxy_Current_Chapter_Manifest>(facade);
	// Once the chapter has ended, the diamonds that he lacks are for another book, which the pass doesn't open.
	return lack.type == ResourceType::Diamonds && playing && !facade.HasProxy(Proxy_Story_Ended::Name) &&
		   Get<Proxy_Book_Pass>(facade).TryOfferHourPassFor(*playing->chapter);
});

const Purchase_Result hourResult(
	{.view = "Pass_UI_Purchase_Completed_Window_Hourly", .products = {&hour_pass_product}});
const Purchase_Result dayResult({.view = "Pass_UI_Purchase_Completed_Window_Daily", .products = {&day_pass_product}});

// A product other than the hour pass counts as the day pass, which holds because Deliver is
// registered for just these two products.
void Deliver(Facade& facade, const Executor_Purchase& purchase)
{
	const auto [book, broadcast] = ReadPayload(purchase);
	Get<Proxy_Book_Pass>(facade).AddAndActivatePurchasedPassFor(
		purchase.product == hour_pass_product ? Type::Hour : Type::Day, book, purchase.internalId, broadcast);
}
const After_Purchase hourBought(hour_pass_product, Deliver);
const After_Purchase dayBought(day_pass_product, Deliver);

// Book "12" in broadcast "ab" gives "12_ab", so a rejection counts for one broadcast and the next
// may offer the pass for that book again.
std::string GetRejectBookId(std::string_view bookId, std::string_view broadcastId)
{
	return Format("{0}_{1}", bookId, broadcastId);
}
}

void Proxy_Book_Pass::OnRegister()
{
	facade.RegisterMediator(std::make_shared<Mediator_Book_Pass>(facade));
}

// Without a broadcast, the defaults apply. Their sku is empty, so CreateExecutor_PurchaseOrNull
// has nothing to sell. The reference may point into _broadcastConfig, so don't keep it across
// RefreshConfig.
const Config_Pass& Proxy_Book_Pass::Terms(Type type) const
{
	static const Config_Book_Pass usual;
	const Config_Book_Pass& config = _broadcastConfig ? *_broadcastConfig : usual;
	return type == Type::Hour ? config.hourPass : config.dayPass;
}

void Proxy_Book_Pass::RefreshConfig()
{
	// Cleared first, so that a broadcast that is gone or can't be parsed leaves no offer.
	// _broadcastEndDate keeps its old value, which is why it is read only when there is a config.
	_broadcastConfig.reset();
	_broadcastId.clear();
	if (const auto broadcasts = Get<Proxy_Broadcasts>(facade).GetBroadcasts(Names_Broadcast::BookPass);
		!broadcasts.empty())
	{
		// The payload is parsed only when the dates were found, so a config below implies that
		// dates has a value.
		const auto dates = Extensions_Broadcasts::TryToGetData(broadcasts.front());
		if (dates)
			_broadcastConfig = Extensions_Broadcasts::TryParsePayload<Config_Book_Pass>(broadcasts.front());
		if (_broadcastConfig)
		{
			_broadcastId = broadcasts.front().id;
			_broadcastEndDate = dates->endDate;
			if (IsDayPassAvailable())
				AddOrUpdateDayPassOfferIfNeed();
		}
	}
	// Done without a broadcast too, since a bought pass can outlast the broadcast that sold it.
	MigrateActivatedPassIfNeed(Type::Hour);
	MigrateActivatedPassIfNeed(Type::Day);
}

void Proxy_Book_Pass::AddOrUpdateDayPassOfferIfNeed()
{
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	const auto* present = passes.GetPassOrNull(Type::Day);
	// Only an offer is replaced when the end date has changed; a day pass in another state stays
	// as it is. This is worked out before RemovePass, after which present mustn't be read.
	const bool isMoved = present && present->IsOffer() && present->endDate != _broadcastEndDate;
	const bool isNew = data.dayPassOfferIsSavedInStorageForBroadcastId != _broadcastId;
	if (isMoved)
		passes.RemovePass(*present);
	if (isMoved || (isNew && !present))
		passes.AddPass(
			{Type::Day, State::Offer, "", Get<Proxy_Time_Server>(facade).GetUtcDateNow(), _broadcastEndDate});
	if (!isNew)
		return;
	// The id is saved even when a day pass was present and no offer was added, so this step is
	// done once for each broadcast.
	data.dayPassOfferIsSavedInStorageForBroadcastId = _broadcastId;
	Save();
}

// For records from before Proxy_Book_Passes_Storage existed.
void Proxy_Book_Pass::MigrateActivatedPassIfNeed(Type type)
{
	VO_Bought_Pass& bought = BoughtPass(type);
	// Equal ids mean that the storage has the pass already. A pass that is over, or was never
	// bought, has no time left and isn't copied.
	if (bought.storedBroadcastId == bought.broadcastId || GetPassTimeLeft(type) <= 0s)
		return;
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	// A day pass record, such as an offer, gives way to the bought pass. Hour passes are added
	// beside those already there.
	if (const auto* present = passes.GetPassOrNull(type); present && type == Type::Day)
		passes.RemovePass(*present);
	// The original start is kept, so the move doesn't lengthen the pass: one of 24 hours begun at
	// 10:00 still ends at 10:00 the next day.
	passes.AddPass({type, State::IsActive, bought.book, bought.start, bought.start + Hours(bought.terms.duration)});
	bought.storedBroadcastId = bought.broadcastId;
	Save();
}

// Zero without a config and negative once the broadcast has ended, so callers must compare with
// zero rather than test for equality.
Time_Span Proxy_Book_Pass::GetOfferTimeLeft() const
{
	return _broadcastConfig ? _broadcastEndDate - Get<Proxy_Time_Server>(facade).GetUtcDateNow() : Time_Span();
}

bool Proxy_Book_Pass::IsOfferAvailable() const
{
	return GetOfferTimeLeft() > 0s;
}

bool Proxy_Book_Pass::IsDayPassAvailable() const
{
	// The broadcast id of the last day pass stays in the record after the pass ends, and this
	// keeps the same broadcast from selling a second one. An empty price means that the store
	// doesn't sell it.
	return IsOfferAvailable() && GetPassTimeLeft(Type::Day) <= 0s && data.day.broadcastId != _broadcastId &&
		   !GetLocalizedPrice(Type::Day).empty();
}

bool Proxy_Book_Pass::IsHourPassAvailableFor(const Manifest_Chapter& chapter) const
{
	const std::string bookId = chapter.GetFullId();
	// IsOfferAvailable comes first because it is true only with a config, and _broadcastConfig is
	// dereferenced below.
	if (!IsOfferAvailable() || data.hour.broadcastId == _broadcastId ||
		Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(bookId) ||
		Contains(data.rejectedHourPassBooks, GetRejectBookId(bookId, _broadcastId)))
		return false;
	const auto* book = Get<Proxy_Books_List>(facade).GetManifestForBookOrNull(bookId);
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const Config_Hour_Pass& terms = _broadcastConfig->hourPass;
	// With 10 available chapters, chapter number 8 passes and 9 doesn't. With the default terms,
	// 19 diamonds pass and 20 don't, while payment group 3 passes and 2 doesn't.
	return book && chapter.chapterNumber < book->availableChapters - 1 &&
		   Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() > 0 &&
		   wallet.totalDiamonds() < terms.maxDiamonds &&
		   wallet.CalculateCurrentPaymentGroup() >= terms.minPaymentGroup && !GetLocalizedPrice(Type::Hour).empty();
}

bool Proxy_Book_Pass::TryOfferHourPassFor(const Manifest_Chapter& chapter) const
{
	if (!IsHourPassAvailableFor(chapter))
		return false;
	SendNotification(ShowHourPassInfoWindow, chapter.GetFullId());
	return true;
}

void Proxy_Book_Pass::SetHourPassRejectedFor(const std::string& bookId)
{
	if (AddIfNotPresent(data.rejectedHourPassBooks, GetRejectBookId(bookId, _broadcastId)))
		SaveAndTell(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant());
}

bool Proxy_Book_Pass::IsDayPassPromoSeen() const
{
	return Get<Proxy_Player_Playthrough_Progress>(facade).IsPromoWindowViewed(_broadcastId);
}

void Proxy_Book_Pass::TryShowDayPassPromo()
{
	if (!IsDayPassAvailable() || IsDayPassPromoSeen())
		return;
	// Marked under the broadcast's id, the same key that IsDayPassPromoSeen asks for, so a
	// broadcast with another id has its own promotion.
	Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(_broadcastId);
	SendNotification(ShowDayPassPromo);
	SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant());
}

std::string Proxy_Book_Pass::GetLocalizedPrice(Type type) const
{
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(Terms(type).sku);
}

std::optional<Executor_Purchase> Proxy_Book_Pass::CreateExecutor_PurchaseOrNull(
	Type type, const std::string& bookId) const
{
	if (Terms(type).sku.empty())
		return std::nullopt;
	Executor_Purchase purchase = (type == Type::Hour ? hour_pass_product : day_pass_product).Sell();
	purchase.originalSku = Terms(type).sku;
	// ReadPayload splits this text again on delivery, so the order and the colon must match it.
	// The broadcast id travels along because another broadcast may be current by then.
	purchase.payload = Format("{0}:{1}", bookId, _broadcastId);
	return purchase;
}

void Proxy_Book_Pass::BuyProduct(Type type, const std::string& bookId)
{
	const auto purchase = CreateExecutor_PurchaseOrNull(type, bookId);
	if (!purchase)
		return Logger_Orvane::LogError("There is no pass for sale");
	SendNotification(Executor_Purchase::InitializePayment, *purchase);
	// Set as soon as the payment is requested, whatever comes of it, so that the promotion doesn't
	// advertise a pass that the player has already tried to buy.
	if (type == Type::Day)
		Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(_broadcastId);
}

void Proxy_Book_Pass::AddAndActivatePurchasedPassFor(
	Type type, const std::string& bookId, int purchaseId, const std::string& broadcastId)
{
	auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
	// The player has paid, so he gets it before anything else.
	if (!passes.AddAndActivatePurchasedPass(bookId, type, purchaseId))
		return;
	// Reached only when the storage has accepted the purchase; otherwise the record of the last
	// pass stays untouched.
	VO_Bought_Pass& bought = BoughtPass(type);
	// A pass that is delivered late mustn't make the current offer available again if the player has already used it.
	const bool hasUsedOffer = !_broadcastId.empty() && bought.broadcastId == _broadcastId;
	// Say that "B" is current and a pass from "A" arrives. If the last pass was bought in "B", the
	// record keeps "B" and the offer stays used; if not, it takes "A" and the offer of "B" remains
	// open. A payload without a broadcast takes "B".
	const std::string offeredBy = broadcastId.empty() || hasUsedOffer ? _broadcastId : broadcastId;
	// Both ids are equal, so MigrateActivatedPassIfNeed won't add the pass to the storage a second
	// time.
	bought = {.book = bookId,
		.broadcastId = offeredBy,
		.storedBroadcastId = offeredBy,
		.start = Get<Proxy_Time_Server>(facade).GetUtcDateNow(),
		.terms = {.duration = int(passes.GetDurationByType(type)), .sku = Terms(type).sku}};
	Save();
	if (type == Type::Hour)
		SendNotification(CloseHourPassInfoWindow);
}

Time_Span Proxy_Book_Pass::GetPassTimeLeft(Type type) const
{
	const VO_Bought_Pass& bought = type == Type::Hour ? data.hour : data.day;
	if (bought.book.empty())
		return {};
	// May be negative: a pass of 1 hour begun at 14:00 has 20 minutes left at 14:40 and minus 10
	// at 15:10. A record without a book gives zero, so both count as over.
	return bought.start + Hours(bought.terms.duration) - Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

void Proxy_Book_Pass::TryToFinishPasses()
{
	for (const Type type : {Type::Hour, Type::Day})
	{
		VO_Bought_Pass& bought = BoughtPass(type);
		if (bought.book.empty() || GetPassTimeLeft(type) > 0s)
			continue;
		// An empty book makes the next tick skip this record, so an ended pass is saved once and
		// not each second. The broadcast id is left alone, because the availability checks still
		// need it.
		bought.book.clear();
		if (type == Type::Hour)
			data.rejectedHourPassBooks.clear();
		else
			SendNotification(CloseDailyPassPromoWindow);
		SaveAndSynchronize();
	}
}
