/*
 * Turns a catalogue product into the one this player is sold, and finds its price in the store's
 * list. RefreshMultiplier sets the factor, from the override or the server;
 * ApplyMultiplierAndReturnNewSku applies it to the catalogue's price and picks the closest
 * product, whose sku is then looked up in Proxy_Bank_Items.
 */
#include "shop/store_prices.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "net/client_request_records.h"
#include "platform/data/text.h"
#include "ui/window/window_mediator.h"
#include "wallet/product_catalogue.h"

#include <algorithm>
#include <cmath>

static const Made_At_Start<Proxy_Rec_Sys_Multiplier> multiplier;

const Store_Product* Proxy_Bank_Items::GetProductWithSkuOrNull(std::string_view sku) const
{
	const auto product = std::ranges::find(products, sku, &Store_Product::sku);
	if (product != products.end())
		return &*product;
	// With an empty list every sku would miss, so a miss is logged only when there are products.
	if (!products.empty())
		Logger_Orvane::LogError(Format("Product for sku «{0}» is not found", sku));
	return nullptr;
}

const Store_Product* FindProduct(std::string_view sku, const Facade& facade)
{
	const auto* store = Find<Proxy_Bank_Items>(facade);
	return store ? store->GetProductWithSkuOrNull(sku) : nullptr;
}

Task<> Proxy_Rec_Sys_Multiplier::RefreshMultiplier(std::string token)
try
{
	// The override goes through SetMultiplier like an answer, so it is saved and announced, but no
	// request is sent.
	if (_overridedMultiplier)
		co_return SetMultiplier(*_overridedMultiplier);
	Request_Qel_Pricing_Coef_Recommendations request;
	request.braskToken = std::move(token);
	const Info_Brask_Qel_Recommendation answer = co_await SendAsync(std::move(request));
	// With a multiplier of 0 or less, everything would be sold at the lowest price.
	UsedFallback = answer.error || answer.coefficient <= 0;
	// A refused answer leaves the multiplier from before in force.
	if (UsedFallback)
		Logger_Orvane::LogWarning("Loading multiplier error: " + json::Write(answer.rawData, json::Form::Full), Name);
	else
		SetMultiplier(answer.coefficient);
}
catch (const std::exception& error)
{
	// When the request throws, the multiplier stays too, and UsedFallback keeps its earlier value.
	Logger_Orvane::LogWarning(Format("Loading multiplier error: {0}", error.what()), Name);
}

void Proxy_Rec_Sys_Multiplier::SetMultiplier(double value)
{
	// Four decimals are kept: 1.23456 becomes 12346 / 10,000, which is 1.2346.
	data.dravoRecommendationsMultiplier = float(std::nearbyint(value * 10'000) / 10'000);
	SaveAndTell(Mediator_UI_Window::OffersChanged);
}

std::string Proxy_Rec_Sys_Multiplier::ApplyMultiplierAndReturnNewSku(std::string_view originalSku) const
{
	const auto price = Controller_Dravo::TryGetPriceForSku(originalSku);
	if (!price)
		throw std::runtime_error(Format("Price for sku «{0}» is not found", originalSku));
	// A price of 10 with a multiplier of 0.5 looks for the product closest to 5.
	return Controller_Dravo::FindProduct_StoreWithClosestPrice(*price * Multiplier()).sku;
}

bool Proxy_Rec_Sys_Multiplier::HasPrice(std::string_view sku) const
{
	const auto* store = Find<Proxy_Bank_Items>(facade);
	// Without the second check, ApplyMultiplierAndReturnNewSku would throw for a sku that the
	// catalogue lacks.
	if (!store || !Controller_Dravo::TryGetPriceForSku(sku))
		return false;
	// Searched directly, because GetProductWithSkuOrNull would log a miss.
	const auto product = std::ranges::find(store->products, ApplyMultiplierAndReturnNewSku(sku), &Store_Product::sku);
	return product != store->products.end() && !product->price.empty();
}

std::string Proxy_Rec_Sys_Multiplier::ApplyMultiplierAndReturnLocalizedPrice(std::string_view sku) const
{
	if (sku.empty())
		return "";
	// Most product ids come from broadcasts: a mistake there must not end a caller that only asks for a price.
	if (!Controller_Dravo::TryGetPriceForSku(sku))
	{
		Logger_Orvane::LogError(Format("Price for sku «{0}» is not found", sku));
		return "";
	}
	const Store_Product* product = FindProduct(ApplyMultiplierAndReturnNewSku(sku), facade);
	return product ? product->price : "";
}
