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

// When one of them begins or ends.
inline constexpr std::initializer_list<std::string_view> story_prices_changed = {
	Proxy_Book_Passes_Storage::OnPassActivated, Proxy_Book_Passes_Storage::OnPassFinished,
	Proxy_Premium_Subscription::OnSubscriptionActivated, Proxy_Premium_Subscription::OnSubscriptionExpired,
	// New tickets too.
	Command_Dravo_Recommendations_Add_Currency::AddCurrency, Mediator_UI_Window::OffersChanged};

// What the player pays for something that a story sells.
struct Story_Price
{
	// In diamonds: none when a ticket or a pass pays.
	int price = 0;
	std::optional<DiscountType> discount;

	bool IsByTicket() const { return discount && IsTicket(*discount); }
};

// The drawing of what pays: diamonds, unless something makes it cheaper.
Picture PictureOf(std::optional<DiscountType> discount);

// Knows what makes the present chapter cheaper. Only one thing does at a time: a pass comes before a ticket, then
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

// An offer that comes before the player pays for something in a story. It stands beside its feature, and says whether
// it has opened:
//	static const Offer_Before_Paying pack([](Facade& facade) { ... return true; });
class Offer_Before_Paying
{
public:
	using Open = bool (*)(Facade& facade);
	explicit Offer_Before_Paying(Open open);

	// For each press on something premium, owned or not. True when it has led to an offer, and pays nothing.
	static bool OpenOne(Facade& facade);
};

// What is free stays free.
Story_Price GetStoryPrice(ContentType content, int price, const Facade& facade);
// Sells it, unless it costs more than the button said: then all prices are shown anew. First it is written down that
// the player has it, then the ticket goes, or the diamonds, which it gives back for the reports. So a game that ends in
// between has not charged for nothing. None when the player can't pay: he is then offered what he lacks, with the top
// menu unless the screen has one.
std::optional<VO_Spent_Diamonds> SellInStory(const Story_Price& cost, int said, ConsumeCurrencyObjectId purpose,
	bool showTopMenu, std::string source, Facade& facade, const std::function<void()>& writeDown);
