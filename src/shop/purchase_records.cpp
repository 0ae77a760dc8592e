#include "shop/purchase_records.h"

#include "shop/product_catalogue.h"
#include "shop/store_prices.h"

namespace
{
using Type = VO_Purchase_Item::Type;

constexpr std::pair<Type, int Executor_Purchase::*> contents[] = {{Type::Diamonds, &Executor_Purchase::diamonds},
	{Type::Keys, &Executor_Purchase::keys}, {Type::xuanze_piaos, &Executor_Purchase::choiceTickets},
	{Type::quantaofuzhuang_piaos, &Executor_Purchase::outfitTickets},
	{Type::lifa_piaos, &Executor_Purchase::haircutTickets}, {Type::DayPass, &Executor_Purchase::dayPasses},
	{Type::HourPass, &Executor_Purchase::hourPasses}, {Type::Flowers, &Executor_Purchase::flowers},
	{Type::Token, &Executor_Purchase::token}, {Type::FreeDayKey, &Executor_Purchase::freeDayKeys}};
}

std::vector<VO_Purchase_Item> Executor_Purchase::GetItems() const
{
	std::vector<VO_Purchase_Item> items;
	for (const auto& [type, amount] : contents)
		if (this->*amount > 0)
			items.push_back({type, this->*amount});
	return items;
}

void Executor_Purchase::Add(const VO_Purchase_Item& item)
{
	for (const auto& [type, amount] : contents)
		if (type == item.type && item.amount > 0)
			this->*amount += item.amount;
}

std::string Executor_Purchase::GetPurchaseSource() const
{
	using enum PurchasedProductType;
	switch (product)
	{
	case Diamonds:
	case Keys:
		return source;
	case Welcome1Offer:
	case Welcome2Offer:
		return "welcome_offer";
	case NovelFestivalDiamonds:
	case NovelFestivalDiamondsAndDiscount:
		return "novel_festival";
	case NeverendingSale:
		return "nes";
	case StarterPack:
		return "starter_pack";
	case Coupon_Sale_Book_Price:
		return "sbp";
	case Coupon_Halloween:
		return "halloween";
	case SpecialBankOffer:
		return "special_offer";
	case ChristmasOffer:
		return "cristmas";
	case LongTermOffer:
		return "longterm_offer";
	case ConversionPack:
		return "conversion_pack_promo";
	case WheelOfFortune:
		return "wheel_of_fortune";
	case TargetBundle:
		return "target_bundle";
	case ProgressOffer:
		return "progress_offer";
	case GoldenPass:
		return "golden_pass";
	case Subscription:
		return "premium_subscription";
	case LuckyOffer:
		return "lucky_offer";
	case ThemePack:
		return "theme_pack";
	case ThreeDayStarterPack:
		return "three_day_starter_pack";
	case SevenDayStarterPack:
		return "seven_day_starter_pack";
	case Flowers:
		return "BuyFlowers";
	default:
		return "";
	}
}

std::string Executor_Purchase::GetSkuWithMultiplier(const Facade& facade) const
{
	if (isSuccessPurchase)
		return successPaymentSku;
	if (Controller_Dravo::GetProductType(originalSku) == Product_Store::Type::subscription)
		return originalSku;
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnNewSku(originalSku);
}

float Executor_Purchase::GetRecSysMultiplier(const Facade& facade) const
{
	return isSuccessPurchase ? recSysMultiplier : Get<Proxy_Rec_Sys_Multiplier>(facade).Multiplier();
}
