#pragma once

#include "shop/premium_subscription.h"
#include "ui/window/window_mediator.h"
#include "wallet/book_passes.h"
#include "wallet/wallet.h"

#include <optional>

// Things that are paid for.
enum class ContentType
{
	Outfit,
	Hairstyle,
	StoryChoice,
	AudioCall,
	Decor,
	Bag
};

// What makes something in a story cheaper.
enum class DiscountType
{
	quantaofuzhuang_piao, // a ticket for outfits
	lifa_piao,            // for haircuts
	xuanze_piao,          // for choices
	HourPass,
	DayPass,
	Coupon_Sale_Book_Price,
	Coupon_Halloween,
	GoldenPass,
	Subscription
};

constexpr bool IsTicket(DiscountType discount)
{
	return discount <= DiscountType::xuanze_piao;
}

// The notifications after which prices in a story may be different.
inline constexpr std::initializer_list<std::string_view> story_prices_changed = {
	Proxy_Book_Passes_Storage::OnPassActivated, Proxy_Book_Passes_Storage::OnPassFinished,
	Proxy_Premium_Subscription::OnSubscriptionActivated, Proxy_Premium_Subscription::OnSubscriptionExpired,
	// Also sent when the player gets tickets.
	Command_Dravo_Recommendations_Add_Currency::AddCurrency, Mediator_UI_Window::OffersChanged};

// What the player pays for something that a story sells.
struct Story_Price
{
	// In diamonds: none when a ticket or a pass pays.
	int price = 0;
	std::optional<DiscountType> discount;

	bool IsByTicket() const { return discount && IsTicket(*discount); }
};

// The icon of the discount, or of a diamond when there is none.
Picture PictureOf(std::optional<DiscountType> discount);

// Knows what makes the current chapter cheaper. Only one thing does at a time: a pass comes before a ticket, then
// the coupon or the subscription, whichever saves more.
class Proxy_Discounts : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Discounts";
	explicit Proxy_Discounts(Facade& facade) : Proxy(Name, facade) {}

	std::optional<DiscountType> GetDiscountType(ContentType content) const;
	int GetDiscountedPrice(std::optional<DiscountType> discount, int price) const;

	// The discount goes from 0 to 1. Something is always left to pay.
	static int CalculatePriceWithDiscount(int price, float discount);
	static int CalculatePriceWithDiscountPercentsInt(int price, int discountPercent)
	{
		return CalculatePriceWithDiscount(price, float(discountPercent) / 100);
	}
};

// An offer that comes before the player pays for something in a story. Declare it beside its feature; it returns
// whether it has opened:
//	static const Offer_Before_Paying pack([](Facade& facade) { ... return true; });
class Offer_Before_Paying
{
public:
	using Open = bool (*)(Facade& facade);
	explicit Offer_Before_Paying(Open open);

	// To be called for each press on something premium, owned or not. Returns true when an offer has opened; the press
	// then buys nothing.
	static bool OpenOne(Facade& facade);
};

// What is free stays free.
Story_Price GetStoryPrice(ContentType content, int price, const Facade& facade);
// Sells something for `cost`, unless that is more than `said`, the price on the button: then all prices are refreshed.
// `writeDown` saves that the player has it, before the ticket or the diamonds are taken: so a game that is killed in
// between hasn't charged for nothing. Returns the spent diamonds for the reports, or null when nothing was sold. A
// player who can't pay is offered what he lacks; `showTopMenu` and `source` are passed on to that offer.
std::optional<VO_Spent_Diamonds> SellInStory(const Story_Price& cost, int said, ConsumeCurrencyObjectId purpose,
	bool showTopMenu, std::string source, Facade& facade, const std::function<void()>& writeDown);
