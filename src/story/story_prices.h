#pragma once

#include "closet/looks.h"
#include "wallet/wallet.h"

#include <optional>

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

// When one of them begins or ends.
inline constexpr std::initializer_list<std::string_view> story_prices_changed = {
	"OnPassActivated", "OnPassFinished", "OnSubscriptionActivated", "OnSubscriptionExpired"};

// What the player pays for something that a story sells, in diamonds.
struct Story_Price
{
	int price = 0;
	std::optional<DiscountType> discount;
	// Takes the ticket, if one pays. False when it can't be had any more.
	std::function<bool(ConsumeCurrencyObjectId)> useDiscount = [](ConsumeCurrencyObjectId) { return true; };
};
Story_Price GetStoryPrice(ContentType content, int price, const Facade& facade);
// Takes the ticket, if one pays, and leaves the diamonds to the caller. False when the player can't pay: he is then
// offered what he lacks, with the top menu unless the screen has one.
bool AllowsPayment(const Story_Price& cost, ConsumeCurrencyObjectId purpose, bool showTopMenu, std::string source,
	Facade& facade);
