#pragma once

#include "core/storage/storage_file.h"
#include "platform/data/text.h"
#include "reports/recommendations.h"

// A coupon lowers all prices in one book until the player has finished it. He gets the coupon first and chooses the
// book later.

enum class CouponType
{
	SaleBookPrice,
	Halloween,
	GoldenPass
};

struct Coupon_Generic
{
	virtual ~Coupon_Generic() = default;
	virtual CouponType couponType() const = 0;

	// The id of the broadcast that it came with, with a suffix when the player already had a coupon from it.
	std::string broadcastId;
	// In percent.
	int discount = 0;
	// When the player got it.
	Stored_Date boughtDate;
	// The full id of the book; empty until the player has chosen one.
	std::string redeemedForBook;
	// How long he took to choose.
	double hoursToActivate = 0;
	// The internalId of the purchase in which he bought the coupon.
	int purchase = 0;

	bool IsRedeemable() const { return redeemedForBook.empty(); }
	// As in "30%".
	std::string formattedDiscount() const { return Format("{0}%", discount); }

	static void Fields(auto&& field, auto& coupon)
	{
		field("broadcastId", coupon.broadcastId);
		field("discount", coupon.discount);
		field("boughtDateTicks", coupon.boughtDate);
		field("redeemedForBook", coupon.redeemedForBook);
		field("hoursToActivate", coupon.hoursToActivate);
		field("purchase", coupon.purchase);
		field("couponType", computed<&Coupon_Generic::couponType>);
		field("formattedDiscount", computed<&Coupon_Generic::formattedDiscount>);
	}

protected:
	Coupon_Generic() = default;
	Coupon_Generic(std::string broadcastId, int discount) : broadcastId(std::move(broadcastId)), discount(discount) {}
};
using Coupon = std::shared_ptr<Coupon_Generic>;

// Sold in the store.
struct Coupon_Sale_Book_Price : Coupon_Generic
{
	Coupon_Sale_Book_Price() = default;
	Coupon_Sale_Book_Price(std::string broadcastId, int discount, std::string sku)
		: Coupon_Generic(std::move(broadcastId), discount), sku(std::move(sku))
	{}
	CouponType couponType() const override { return CouponType::SaleBookPrice; }

	std::string sku;
	bool isBought = false;

	static void Fields(auto&& field, auto& coupon)
	{
		Coupon_Generic::Fields(field, coupon);
		field("sku", coupon.sku);
		field("isBought", coupon.isBought);
	}
};

// Won in the quiz.
struct Coupon_Halloween : Coupon_Generic
{
	Coupon_Halloween() = default;
	Coupon_Halloween(std::string broadcastId, int discount) : Coupon_Generic(std::move(broadcastId), discount) {}
	CouponType couponType() const override { return CouponType::Halloween; }
	// Only some languages have the quiz and its coupon.
	static bool IsSupportedLanguage(const Facade& facade);

	static void Fields(auto&& field, auto& coupon) { Coupon_Generic::Fields(field, coupon); }
};

struct VO_Coupon_Storage
{
	// The list as JSON, in which each coupon names its class.
	std::string data;
	// The largest discount first.
	std::vector<Coupon> availableCoupons;

	void BeforeWriting();
	void AfterReading();
	static void Fields(auto&& field, auto& record)
	{
		field("data", record.data, in_snapshot_as("coupon_storage_available_coupons"));
		field("availableCoupons", record.availableCoupons, not_stored);
	}
};

class Proxy_Coupon_Storage : public Proxy_Storage_File<VO_Coupon_Storage>
{
public:
	static constexpr char Name[] = "Proxy_Coupon_Storage";
	static constexpr Topic<Coupon> CouponStorageCouponAdded{"CouponStorageCouponAdded"};
	// With the name of its type, as in "Halloween".
	static constexpr Topic<Coupon> CouponStorageCouponActivated{"CouponStorageCouponActivated"};
	static constexpr Topic<Coupon> CouponStorageCouponRemoved{"CouponStorageCouponRemoved"};

	explicit Proxy_Coupon_Storage(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "cpns"}) {}

	// Replaces a coupon of the same broadcast. Its boughtDate is now, unless another date is given.
	void AddCoupon(Coupon coupon, AddCurrencyObjectId reason, std::optional<Date> date = {});
	// Adds a coupon that was paid for. Each purchase counts once, but a player who has paid for a coupon twice gets
	// two.
	void AddBoughtCoupon(Coupon coupon, int purchase);
	// One coupon per book and one book per coupon: anything else is logged and changes nothing.
	void TryActivateCouponForBook(const Coupon& coupon, const std::string& bookId);
	// Null when there is none, here and below.
	Coupon RemoveActiveCoupon(std::string_view bookId);

	// The best one that has no book yet; of any type when none is given.
	Coupon GetRedeemableCoupon(std::optional<CouponType> type = {}) const;
	// The best one of each type.
	std::vector<Coupon> GetRedeemableCoupons() const;
	std::vector<Coupon> GetCouponsOfType(CouponType type) const;
	Coupon GetActiveCouponForBook(std::string_view bookId) const;
	// The coupon for the book whose chapter is being played.
	Coupon GetActiveCouponForCurrentBook() const;
	// In percent; 0 without a coupon.
	int GetDiscountForBook(std::string_view bookId) const;
	int GetDiscountForCurrentBook() const;

protected:
	// The cloud save holds only the JSON text, so the list has to be read from it.
	void OnReplaced() override { data.AfterReading(); }
};
