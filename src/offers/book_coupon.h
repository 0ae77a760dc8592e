#pragma once

#include "offers/offer_window.h"
#include "shop/coupon_views.h"

struct Config_Sale_Book_Price
{
	struct Coupon_Template
	{
		std::string sku;
		int discount = 0;

		static void Fields(auto&& field, auto& coupon)
		{
			field("sku", coupon.sku);
			field("discount", coupon.discount);
		}
	};

	float durationHours = 0;
	// The index is the payment group.
	std::vector<Coupon_Template> couponsByPaymentGroup;

	static void Fields(auto&& field, auto& config)
	{
		field("durationHours", config.durationHours);
		field("couponsByPaymentGroup", config.couponsByPaymentGroup);
	}
};

struct VO_Sale_Book_Price
{
	Config_Sale_Book_Price config;
	// The coupon that is for sale, or the last one that was. It has no id before the first one.
	Coupon_Sale_Book_Price coupon;
	// Written by earlier versions. MoveOldCoupons moves them to Proxy_Coupon_Storage.
	std::vector<Coupon_Sale_Book_Price> boughtCoupons;
	Stored_Date endDate;

	static void Fields(auto&& field, auto& record)
	{
		field("config", record.config, in_snapshot_as("sale_book_price_config"));
		field("coupon", record.coupon, in_snapshot_as("sale_book_price_available_coupon"));
		field("boughtCoupons", record.boughtCoupons, in_snapshot_as("sale_book_price_bought_coupons"));
		field("endDateTicks", record.endDate, in_snapshot_as("sale_book_price_end_ticks"));
	}
};

// Sells a coupon for one book, which the player then chooses himself. The makers send this offer to individual players,
// for some hours.
class Proxy_Sale_Book_Price : public Proxy_Storage_File<VO_Sale_Book_Price>
{
public:
	static constexpr char Name[] = "Proxy_Sale_Book_Price";
	static constexpr Topic<> ShowSaleBookPriceStarted{"ShowSaleBookPriceStarted"};
	explicit Proxy_Sale_Book_Price(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "slbkprc"}) {}

	// Returns true when another coupon is for sale from now on.
	bool TryActivate();
	std::optional<Offer> GetOffer() const;
	void SetCouponBought(const Executor_Purchase& purchase);

private:
	void MoveOldCoupons();
};

class Mediator_UI_Sale_Book_Price_Promo_Window;

class Window_UI_Sale_Book_Price_Promo
	: public Window_View<Window_UI_Sale_Book_Price_Promo, Mediator_UI_Sale_Book_Price_Promo_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Icon_UI_Sale_Book_Price_Coupon> coupon;
	Text description;
};

class Mediator_UI_Sale_Book_Price_Promo_Window
	: public Offer_Window<Mediator_UI_Sale_Book_Price_Promo_Window, Window_UI_Sale_Book_Price_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Sale_Book_Price_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Sale_Book_Price_Promo"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Sale_Book_Price>(facade).GetOffer(); }
	void Fill(const Offer& offer) override;
};
