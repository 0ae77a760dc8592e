/*
 * Runs a timed offer of a discount coupon, from the broadcast that starts it to the storing of the
 * bought coupon. Once the prices are there, TryActivate turns the first personalized broadcast
 * into a coupon with an end date, and the window opens. GetOffer decides whether the offer still
 * holds, and writes the coupon into the purchase's payload. The analytics parameters, the result
 * view and SetCouponBought read it back from there, so they deal with the coupon that was sold,
 * even if a newer one has replaced it in data.
 */
#include "offers/book_coupon.h"

#include "broadcasts/broadcasts.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/preview/book_coupons.h"
#include "lobby/promotions/promotion_column.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Sale_Book_Price> saleBookPrice;
static const Window_Class<Window_UI_Sale_Book_Price_Promo, Mediator_UI_Sale_Book_Price_Promo_Window> promo;

namespace
{
constexpr char log_channel[] = "Sale Book Price";

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& model = Get<Proxy_Sale_Book_Price>(facade);
	const auto offer = model.GetOffer();
	if (!offer)
		return {};
	Promotion forSale = MakeCouponIcon(std::make_shared<Coupon_Sale_Book_Price>(model.data.coupon), facade);
	// The start isn't stored, so it is counted back from the end. For 48 hours and an end at noon
	// on the 3rd, that is noon on the 1st, the moment of activation.
	forSale.start = offer->end - Hours(model.data.config.durationHours);
	forSale.end = offer->end;
	forSale.open = [&facade] { OpenWindow<Mediator_UI_Sale_Book_Price_Promo_Window>(facade); };
	return {std::move(forSale)};
});

const After_Prices step("sale_book_price", [](Facade& facade, Lobby_Source) -> Task<> {
	if (Get<Proxy_Sale_Book_Price>(facade).TryActivate())
		OpenWindowInTurn<Mediator_UI_Sale_Book_Price_Promo_Window>(facade);
	co_return;
});

const Product_Kind product({.number = 11,
	.name = "Coupon_Sale_Book_Price",
	.source = "sbp",
	.feature = "sbp",
	.offers = {{23, "Coupon_Sale_Book_Price"}},
	.window = OfferWindow::SaleBookPricePromo,
	.describe = [](const Executor_Purchase& purchase, auto& parameters) {
		parameters["coupons"] = 1;
		// If the payload can't be read, the discount is left out and the purchase is still
		// described.
		if (const auto coupon = json::ReadRecord<Coupon_Sale_Book_Price>(purchase.payload))
			parameters["discount_percent"] = coupon->discount;
	}});

const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase& purchase) {
	Get<Proxy_Sale_Book_Price>(facade).SetCouponBought(purchase);
});

const Purchase_Result result({.view = "Price_UI_Purchase_Completed_Window_Sale_Book",
	.products = {&product},
	.fill = [](View_Parts& view, const Executor_Purchase& purchase, bool isFailed, Facade&) {
		Ref<Icon_UI_Sale_Book_Price_Coupon> coupon;
		Ref<Animation_Coupon> animation;
		view("coupon", coupon);
		view("couponAnimation", animation);
		auto sold = json::ReadRecord<Coupon_Sale_Book_Price>(purchase.payload);
		if (!sold)
			return;
		// The payload was written before the purchase, when the coupon wasn't bought yet, so the
		// outcome is filled in here. This changes only the copy that is shown; SetCouponBought
		// saves the real one.
		sold->isBought = !isFailed;
		coupon->SetState(*sold);
		// The callback gets its own copy of the id, because the coupon read here is gone when this
		// function returns.
		if (isFailed)
			animation->Rest();
		else
			animation->Print([id = GetCouponIconId(*sold)] { return FindPromotionIcon(id); });
	}});
}

// Hands the coupons in the saved list over to the coupon storage, with their dates of purchase.
// The list must be cleared and saved afterwards, or the next call would add the same coupons
// again.
void Proxy_Sale_Book_Price::MoveOldCoupons()
{
	if (data.boughtCoupons.empty())
		return;
	for (const Coupon_Sale_Book_Price& coupon : data.boughtCoupons)
		Get<Proxy_Coupon_Storage>(facade).AddCoupon(
			std::make_shared<Coupon_Sale_Book_Price>(coupon), AddCurrencyObjectId::Ignored, coupon.boughtDate);
	data.boughtCoupons.clear();
	Save();
}

bool Proxy_Sale_Book_Price::TryActivate()
{
	MoveOldCoupons();
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	const auto messages = Get<Proxy_Broadcasts>(facade).GetPersonalizedBroadcasts(Names_Broadcast::SaleBookPrice);
	// The coupon keeps its broadcast's id after it has run out or been bought, so the same
	// broadcast can't start the offer twice. Only the first message is looked at.
	if (GetOffer() || messages.empty() || data.coupon.broadcastId == messages.front().id)
		return false;
	const auto config = Extensions_Broadcasts::TryParsePayload<Config_Sale_Book_Price>(messages.front());
	const auto dates = Extensions_Broadcasts::TryToGetData(messages.front());
	if (!config || !dates || dates->endDate <= now)
		return false;
	const int group = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
	// The payment group is the index into the list: with four coupons, groups 0 to 3 have one and
	// group 4 ends here.
	if (group >= std::ssize(config->couponsByPaymentGroup))
	{
		Logger_Orvane::LogError(Format("Cannot find coupon for payment group {0}", group), log_channel);
		return false;
	}
	const auto& [sku, discount] = config->couponsByPaymentGroup[std::size_t(group)];
	const bool isSound = Extensions_Broadcasts::IsSound(
		{
			{discount < 1 || discount > 99, "Discount should be between 1 and 99"},
			{config->durationHours <= 0, "Duration should be greater than zero"},
		},
		log_channel);
	// Without a price the coupon isn't shown, and its time would run out unseen.
	if (!isSound || !Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(sku))
		return false;
	// Nothing in data changes before all the checks have passed, so a refused broadcast can still
	// start the offer at a later call.
	data.config = *config;
	data.coupon = Coupon_Sale_Book_Price(messages.front().id, discount, sku);
	// The time runs from the activation. A broadcast with one hour left still gives a 48-hour
	// offer its full 48 hours.
	data.endDate = now + Hours(config->durationHours);
	SaveAndSynchronize();
	SendNotification(ShowSaleBookPriceStarted);
	return true;
}

std::optional<Offer> Proxy_Sale_Book_Price::GetOffer() const
{
	// An offer whose end is exactly now is already over. A missing price only hides the offer,
	// which comes back with the price if there is time left.
	if (data.coupon.isBought || data.endDate <= Get<Proxy_Time_Server>(facade).GetUtcDateNow() ||
		!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(data.coupon.sku))
		return std::nullopt;
	Offer offer{.purchase = product.Sell(), .end = data.endDate};
	offer.purchase.payload = json::WriteRecord(data.coupon);
	offer.purchase.originalSku = data.coupon.sku;
	return offer;
}

void Proxy_Sale_Book_Price::SetCouponBought(const Executor_Purchase& purchase)
{
	auto sold = json::ReadRecord<Coupon_Sale_Book_Price>(purchase.payload);
	// Keeps a purchase that is reported twice from being stored twice, as long as its coupon is
	// still the current one.
	if (!sold || data.coupon.purchase == purchase.internalId)
		return;
	sold->isBought = true;
	sold->purchase = purchase.internalId;
	Get<Proxy_Coupon_Storage>(facade).AddBoughtCoupon(
		std::make_shared<Coupon_Sale_Book_Price>(*sold), purchase.internalId);
	// By now a newer broadcast may have put another coupon here, which must not be marked as
	// bought. If it is the same one, isBought ends the offer in GetOffer.
	if (data.coupon.broadcastId == sold->broadcastId)
		data.coupon = *sold;
	SaveAndSynchronize();
}

void Window_UI_Sale_Book_Price_Promo::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("coupon", coupon);
	parts("description", description);
}

void Mediator_UI_Sale_Book_Price_Promo_Window::Fill(const Offer&)
{
	// The offer itself isn't needed, since GetOffer writes its payload from this same coupon.
	const Coupon_Sale_Book_Price& coupon = Get<Proxy_Sale_Book_Price>(facade).data.coupon;
	_window->coupon->SetState(coupon);
	_window->description.SetText(GetCouponText(coupon, "#coupon_message"));
}
