/*
 * Registers every Product_Kind under its number when it is constructed, so that Of can find its
 * settings from a number alone. Sell begins a purchase with what recommendations need to know
 * about the kind and the offer.
 */
#include "shop/product_kinds.h"

#include "platform/data/text.h"
#include "reports/offer_names.h"

#include <map>

namespace
{
// Windows without a name in OfferWindow get this number plus that of their product.
constexpr int unnamed_windows = 1000;

// Being local, the map is made at the first call, so kinds in other source files can register at
// start in any order.
std::map<int, const Product_Kind::Settings*>& Kinds()
{
	static std::map<int, const Product_Kind::Settings*> kinds;
	return kinds;
}
}

Product_Kind::Product_Kind(Settings chosen) : settings(std::move(chosen))
{
	// The map keeps a pointer to the member, and nothing removes it, so a kind must live until the
	// program ends.
	if (const auto [kind, isNew] = Kinds().emplace(settings.number, &settings); !isNew)
		throw std::logic_error(Format("{0} has the number of {1}", settings.name, kind->second->name));
	for (const auto& [number, name] : settings.offers)
		NameOffer(OfferId(number), name);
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
	// Keys have no window of their own, for example, and get 1000 + 2 = 1002.
	purchase.dravoRecommendationsOfferWindow =
		settings.window == OfferWindow::Undefined ? OfferWindow(unnamed_windows + settings.number) : settings.window;
	purchase.dravoRecommendationsOfferType = OfferType::Offer;
	return purchase;
}

const Product_Kind::Settings& Product_Kind::Of(PurchasedProductType product)
{
	static const Settings unknown{.number = 0, .name = "Unknown", .source = "", .feature = "", .offers = {}};
	const auto kind = Kinds().find(int(product));
	return kind == Kinds().end() ? unknown : *kind->second;
}
