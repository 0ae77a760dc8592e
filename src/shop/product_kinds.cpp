#include "shop/product_kinds.h"

#include "platform/data/enum_name.h"
#include "platform/data/text.h"

#include <map>

namespace
{
std::map<int, const Product_Kind::Settings*>& Kinds()
{
	static std::map<int, const Product_Kind::Settings*> kinds;
	return kinds;
}
}

Product_Kind::Product_Kind(Settings chosen) : settings(std::move(chosen))
{
	if (const auto [kind, isNew] = Kinds().emplace(settings.number, &settings); !isNew)
		throw std::logic_error(Format("{0} has the number of {1}", settings.name, kind->second->name));
}

Executor_Purchase Product_Kind::Sell(std::string_view offer) const
{
	Executor_Purchase purchase;
	purchase.product = *this;
	for (const auto& [number, name] : settings.offers)
		if (offer.empty() || offer == name)
		{
			purchase.dravoRecommendationsOfferId = OfferId(number);
			break;
		}
	purchase.dravoRecommendationsOfferWindow = settings.window;
	purchase.dravoRecommendationsOfferType = OfferType::Offer;
	return purchase;
}

const Product_Kind::Settings& Product_Kind::Of(PurchasedProductType product)
{
	static const Settings unknown{.number = 0, .name = "", .source = "", .feature = "", .offers = {}};
	const auto kind = Kinds().find(int(product));
	return kind == Kinds().end() ? unknown : *kind->second;
}

std::string Product_Kind::GetOfferName(OfferId offer)
{
	for (const auto& [product, kind] : Kinds())
		for (const auto& [number, name] : kind->offers)
			if (offer == OfferId(number))
				return name;
	return EnumName(offer);
}
