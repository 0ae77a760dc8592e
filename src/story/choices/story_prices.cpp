/*
 * Works out what something premium costs in a story and takes the payment. GetStoryPrice asks
 * Proxy_Discounts for the one discount that applies and turns it into a price. SellInStory
 * compares that with the price the player was shown, checks that he can pay, lets the caller save
 * the purchase and only then charges. Offers that come before paying are kept in a separate list,
 * which fills as their objects are constructed.
 */
#include "story/choices/story_prices.h"

#include "core/made_at_start.h"
#include "shop/coupons.h"
#include "wallet/event_tickets.h"

#include <algorithm>
#include <cmath>

static const Made_At_Start<Proxy_Discounts> discounts;

namespace
{
// In the order of DiscountType.
constexpr std::string_view drawings[] = {"outfit_ticket", "haircut_ticket", "choice_ticket", "hour_pass", "day_pass",
	"coupon", "coupon", "gold_pass", "member"};

std::vector<Offer_Before_Paying::Open>& Offers()
{
	// Created on first use, because offers are static objects of other files and may be
	// constructed before the statics of this one.
	static std::vector<Offer_Before_Paying::Open> offers;
	return offers;
}

DiscountType GetTicketFor(ContentType content)
{
	switch (content)
	{
	case ContentType::Hairstyle:
	case ContentType::Decor:
	case ContentType::Bag:
		return DiscountType::lifa_piao;
	case ContentType::StoryChoice:
		return DiscountType::xuanze_piao;
	default:
		return DiscountType::quantaofuzhuang_piao;
	}
}

EventTicketType GetTicketType(DiscountType ticket)
{
	return ticket == DiscountType::lifa_piao     ? EventTicketType::HairstyleTicket
		   : ticket == DiscountType::xuanze_piao ? EventTicketType::xuanze_piao
												 : EventTicketType::quantaofuzhuang_piao;
}

DiscountType GetDiscountOf(VO_Book_Pass_Storage::Type pass)
{
	using Type = VO_Book_Pass_Storage::Type;
	return pass == Type::Gold  ? DiscountType::GoldenPass
		   : pass == Type::Day ? DiscountType::DayPass
							   : DiscountType::HourPass;
}
}

Picture PictureOf(std::optional<DiscountType> discount)
{
	// The enum's number is the index: GoldenPass is 7 and gives "gold_pass". A new DiscountType
	// needs its drawing at the same place.
	return LoadPicture("rewards/" + std::string(discount ? drawings[int(*discount)] : "diamond"));
}

Offer_Before_Paying::Offer_Before_Paying(Open open)
{
	Offers().push_back(open);
}

bool Offer_Before_Paying::OpenOne(Facade& facade)
{
	// Stops at the first offer that opens, so one press never opens two.
	return std::ranges::any_of(Offers(), [&facade](const Open open) { return open(facade); });
}

std::optional<DiscountType> Proxy_Discounts::GetDiscountType(ContentType content) const
{
	if (const auto* pass = Get<Proxy_Book_Passes_Storage>(facade).GetActivePassOrNullForCurrentBook())
		return GetDiscountOf(pass->type);
	if (Get<Proxy_Event_Ticket>(facade).GetTicketsAmount() > 0)
		return GetTicketFor(content);
	const auto& subscription = Get<Proxy_Premium_Subscription>(facade);
	const bool isMember = subscription.HasActiveSubscription();
	const Coupon coupon = Get<Proxy_Coupon_Storage>(facade).GetActiveCouponForCurrentBook();
	// A tie goes to the coupon. A coupon of 30 counts as 0.3: it beats a premium discount of 0.25
	// but loses to 0.4.
	if (coupon && (!isMember || float(coupon->discount) / 100 >= subscription.GetPremiumDiscount()))
		return coupon->couponType() == CouponType::Halloween ? DiscountType::Coupon_Halloween
															 : DiscountType::Coupon_Sale_Book_Price;
	if (isMember)
		return DiscountType::Subscription;
	return std::nullopt;
}

int Proxy_Discounts::GetDiscountedPrice(std::optional<DiscountType> discount, int price) const
{
	if (!discount)
		return price;
	switch (*discount)
	{
	case DiscountType::Coupon_Sale_Book_Price:
	case DiscountType::Coupon_Halloween:
		return CalculatePriceWithDiscountPercentsInt(
			price, Get<Proxy_Coupon_Storage>(facade).GetDiscountForCurrentBook());
	case DiscountType::Subscription:
		return CalculatePriceWithDiscount(price, Get<Proxy_Premium_Subscription>(facade).GetPremiumDiscount());
	// Passes and tickets cover the whole price. The ticket itself is taken in SellInStory.
	default:
		return 0;
	}
}

int Proxy_Discounts::CalculatePriceWithDiscount(int price, float discount)
{
	// A quarter off 10 leaves 7.5, which rounds to 8. With 0.9 off, 3 would round to 0 and is
	// raised to 1.
	return std::max(1, int(std::round(double((1 - discount) * float(price)))));
}

Story_Price GetStoryPrice(ContentType content, int price, const Facade& facade)
{
	const auto& discounts = Get<Proxy_Discounts>(facade);
	const auto discount = discounts.GetDiscountType(content);
	// Free things skip the calculation, which would raise them to 1 diamond.
	return {price > 0 ? discounts.GetDiscountedPrice(discount, price) : 0, discount};
}

std::optional<VO_Spent_Diamonds> SellInStory(const Story_Price& cost, int said, ConsumeCurrencyObjectId purpose,
	bool showTopMenu, std::string source, Facade& facade, const std::function<void()>& writeDown)
{
	// If the button said 0 thanks to a pass that has since ended, and the cost is now 20, nothing
	// is sold. A cost that has fallen goes through.
	if (cost.price > said)
	{
		facade.SendNotification(Mediator_UI_Window::OffersChanged);
		return std::nullopt;
	}
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	auto& tickets = Get<Proxy_Event_Ticket>(facade);
	if (!wallet.CanConsumeDiamonds(cost.price) || (cost.IsByTicket() && tickets.GetTicketsAmount() < 1))
	{
		// With a price of 30 and 12 in the wallet, 18 are missing. When only the ticket is
		// lacking, this is 0.
		const int missing = std::max(0, cost.price - wallet.totalDiamonds());
		facade.SendNotification(VO_Not_Enough_Resource::NotEnoughResource,
			VO_Not_Enough_Resource{ResourceType::Diamonds, missing, showTopMenu, std::move(source)});
		return std::nullopt;
	}
	writeDown();
	if (cost.IsByTicket())
		tickets.TrySpendTicket(GetTicketType(*cost.discount), purpose);
	// A sale without diamonds returns an empty record, not null, so the caller can tell it from a
	// refusal.
	return cost.price > 0 ? wallet.ConsumeDiamonds(cost.price, purpose) : VO_Spent_Diamonds();
}
