/*
 * Keeps the player's coupons, which are stored as one JSON text. A coupon gets its date when it is
 * added, is tied to a book when it is activated, and leaves the list when RemoveActiveCoupon()
 * takes it out. The list is sorted by discount, the highest first, and the lookups return the
 * first match, which is therefore the best one. So whatever adds to the list must sort it again.
 * Changes are saved before other parts of the game are told.
 */
#include "shop/coupons.h"

#include "assets/localization.h"
#include "books/chapter_manifest.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"

#include <algorithm>

static const Made_At_Start<Proxy_Coupon_Storage> coupons;
static const json::Known_As<Coupon_Generic, Coupon_Sale_Book_Price> saleBookPrice("Coupon_Sale_Book_Price");
static const json::Known_As<Coupon_Generic, Coupon_Halloween> halloween("Coupon_Halloween");

namespace
{
Coupon FindOrNull(const std::vector<Coupon>& coupons, const auto& condition)
{
	// Gives the first match, or null when there is none.
	const auto coupon = std::ranges::find_if(coupons, condition);
	return coupon == coupons.end() ? nullptr : *coupon;
}
}

bool Coupon_Halloween::IsSupportedLanguage(const Facade& facade)
{
	constexpr std::string_view languages[] = {"en", "ru", "fr", "de", "cs", "pl"};
	return std::ranges::count(languages, Get<Proxy_Localization>(facade).GetCurrentLanguageCode()) > 0;
}

void VO_Coupon_Storage::BeforeWriting()
{
	data = json::Write(availableCoupons, json::Form::Full);
}

void VO_Coupon_Storage::AfterReading()
try
{
	// Emptied before parsing, so that a text that can't be read leaves no coupons from before.
	availableCoupons.clear();
	const json::Value list = json::Parse(data.empty() ? "[]" : data);
	for (const json::Value& coupon : list.Items())
		try
		{
			// Each coupon has its own handler: one that can't be read is logged and left out, and
			// the others are still loaded.
			availableCoupons.push_back(coupon.To<Coupon>());
		}
		catch (const std::exception& error)
		{
			Logger_Orvane::LogError(Format("A coupon can't be read: {0}", error.what()));
		}
	// The sort below and all the lookups read through the pointers, so no null may stay in the
	// list.
	std::erase(availableCoupons, nullptr);
	// Another phone may have added some.
	std::ranges::sort(availableCoupons, std::greater(), &Coupon_Generic::discount);
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError(Format("The coupons can't be read: {0}", error.what()));
}

void Proxy_Coupon_Storage::AddCoupon(Coupon coupon, AddCurrencyObjectId reason, std::optional<Date> date)
{
	auto& list = data.availableCoupons;
	// A broadcastId occurs only once in the list: a new coupon pushes out an older one with the
	// same id.
	if (std::erase_if(list, [&](const Coupon& other) { return other->broadcastId == coupon->broadcastId; }))
		Logger_Orvane::LogError(Format("Coupon {0} will replace already existing one", coupon->broadcastId));
	// Without a given date the coupon counts as bought now. The hours until its activation are
	// measured from here.
	coupon->boughtDate = date ? *date : Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	list.push_back(coupon);
	std::ranges::sort(list, std::greater(), &Coupon_Generic::discount);
	SaveAndTell(Command_Dravo_Recommendations_Add_Currency::AddCurrency,
		VO_Dravo_Recommendations_Add_Currency{Currency::Coupon, 1, reason});
	SendNotification(CouponStorageCouponAdded, coupon);
}

void Proxy_Coupon_Storage::AddBoughtCoupon(Coupon coupon, int purchase)
{
	const auto& list = data.availableCoupons;
	// A coupon with this purchase number shows that the purchase was already handled, so a
	// repeated report changes nothing.
	if (FindOrNull(list, [&](const Coupon& other) { return other->purchase == purchase; }))
		return;
	coupon->purchase = purchase;
	// AddCoupon() would replace a coupon with the same id. To keep both, the new one gets the
	// purchase number as well: "sale" from purchase 17 becomes "sale/17".
	if (FindOrNull(list, [&](const Coupon& other) { return other->broadcastId == coupon->broadcastId; }))
		coupon->broadcastId += Format("/{0}", purchase);
	AddCoupon(std::move(coupon), AddCurrencyObjectId::Purchase);
}

void Proxy_Coupon_Storage::TryActivateCouponForBook(const Coupon& coupon, const std::string& bookId)
{
	// A book can have only one active coupon at a time, and a coupon that is in use can't be moved
	// to another book. A refusal is only logged; the caller gets no result.
	if (!coupon || !coupon->IsRedeemable() || GetActiveCouponForBook(bookId))
		return Logger_Orvane::LogError(
			Format("Cannot redeem coupon {0} for book {1}", coupon ? coupon->broadcastId : "", bookId),
			"Coupon Storage");
	coupon->redeemedForBook = bookId;
	// A coupon bought at 10:00 and activated at 16:00 on the next day gives 30.
	coupon->hoursToActivate = TotalHours(Get<Proxy_Time_Server>(facade).GetUtcDateNow() - coupon->boughtDate);
	SaveAndTell(Command_Dravo_Recommendations_Consume_Currency::ConsumeCurrency,
		VO_Dravo_Recommendations_Consume_Currency{Currency::Coupon, 1, ConsumeCurrencyObjectId::Discount});
	SendNotification(CouponStorageCouponActivated, coupon, EnumName(coupon->couponType()));
}

Coupon Proxy_Coupon_Storage::RemoveActiveCoupon(std::string_view bookId)
{
	// A pointer of its own, because the coupon is still reported and returned after it has left
	// the list.
	const Coupon coupon = GetActiveCouponForBook(bookId);
	if (!coupon)
		return nullptr;
	std::erase(data.availableCoupons, coupon);
	SaveAndTell(CouponStorageCouponRemoved, coupon);
	return coupon;
}

Coupon Proxy_Coupon_Storage::GetRedeemableCoupon(std::optional<CouponType> type) const
{
	// Without a type, the best redeemable coupon of all types is returned.
	return FindOrNull(data.availableCoupons,
		[type](const Coupon& coupon) { return coupon->IsRedeemable() && (!type || coupon->couponType() == *type); });
}

std::vector<Coupon> Proxy_Coupon_Storage::GetRedeemableCoupons() const
{
	// At most one for each type, in the order of the enum, so the result as a whole isn't sorted
	// by discount.
	std::vector<Coupon> best;
	for (const CouponType type : EnumValues<CouponType>())
		if (Coupon coupon = GetRedeemableCoupon(type))
			best.push_back(std::move(coupon));
	return best;
}

std::vector<Coupon> Proxy_Coupon_Storage::GetCouponsOfType(CouponType type) const
{
	// Filters a copy, so the stored list stays whole. Coupons that are already in use are
	// included.
	std::vector<Coupon> list = data.availableCoupons;
	std::erase_if(list, [type](const Coupon& coupon) { return coupon->couponType() != type; });
	return list;
}

Coupon Proxy_Coupon_Storage::GetActiveCouponForBook(std::string_view bookId) const
{
	return FindOrNull(data.availableCoupons,
		[bookId](const Coupon& coupon) { return !coupon->IsRedeemable() && coupon->redeemedForBook == bookId; });
}

Coupon Proxy_Coupon_Storage::GetActiveCouponForCurrentBook() const
{
	const auto* chapter = Find<Proxy_Current_Chapter_Manifest>(facade);
	// The lookup uses the chapter's full id, so it finds only a coupon that was activated under
	// that same id. Without a current chapter there is none.
	return chapter ? GetActiveCouponForBook(chapter->chapter->GetFullId()) : nullptr;
}

int Proxy_Coupon_Storage::GetDiscountForBook(std::string_view bookId) const
{
	const Coupon coupon = GetActiveCouponForBook(bookId);
	// 0 stands for no active coupon, so callers needn't check for one.
	return coupon ? coupon->discount : 0;
}

int Proxy_Coupon_Storage::GetDiscountForCurrentBook() const
{
	const Coupon coupon = GetActiveCouponForCurrentBook();
	return coupon ? coupon->discount : 0;
}
