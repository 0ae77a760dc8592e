/*
 * Sells packs of diamonds during a sale whose end is taken from a broadcast. ReadBroadcasts stores
 * that end, and every other question about the sale compares it with the server's time. The window
 * can open ahead of the other things in the lobby, in its turn once the store's prices are there,
 * or from the promotion icon. The first two ask IsNewToPlayer, and Show calls SetSeen, so the
 * window opens by itself at most once in a run. Each pack prepares a purchase and sends it off for
 * payment when it is tapped.
 */
#include "offers/sale_3x.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/loading/lobby_reload.h"
#include "lobby/promotions/promotion.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/piggy_bank.h"
#include "shop/product_grants.h"
#include "shop/store_prices.h"

static const Made_At_Start<Proxy_Sale_3_x> sale;
static const Component_Class<Product_UI_Sale_3_x> product;
static const Window_Class<Window_UI_Sale_3_x_September_20, Mediator_UI_Sale_3_x_September_20_Window> registered;
static const End_With_Lobby end({Mediator_UI_Sale_3_x_September_20_Window::Name});

namespace
{
// By then the player knows what diamonds are worth.
constexpr Time_Span requiredAge = std::chrono::days(7);

struct DTO_Sale_3_x_Broadcast
{
	std::string type;

	static void Fields(auto&& field, auto& payload) { field("type", payload.type); }
};

// Asks for the time of the sale only, so the answer is true even while no pack has a price yet.
const Piggy_Bank_Rests rests([](const Facade& facade) { return Get<Proxy_Sale_3_x>(facade).IsAnySaleStillActive(); });

// Returning true means that the window has taken over others and calls them when it closes. On
// false they are left untouched.
const First_In_Lobby first([](Facade& facade, std::function<void()> others) {
	if (!Get<Proxy_Sale_3_x>(facade).IsNewToPlayer())
		return false;
	auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Sale_3_x_September_20_Window>(facade);
	if (!window)
		return false;
	window->ShowBefore(std::move(others));
	return true;
});

// The store's prices may come later than the lobby.
const After_Prices step("sale_3x", [](Facade& facade, Lobby_Source) -> Task<> {
	// The test is inside the callback, so it is made when the window's turn comes. If the window
	// has been shown in the meantime, SetSeen has been called and it doesn't open twice.
	Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([&facade] {
		if (Get<Proxy_Sale_3_x>(facade).IsNewToPlayer())
			LoadWindow<Mediator_UI_Sale_3_x_September_20_Window>(facade).Show("popup");
	});
	co_return;
});

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& sale = Get<Proxy_Sale_3_x>(facade);
	if (!sale.IsForSale())
		return {};
	return {{
		.id = "sept20",
		.picture = "offers/mirror",
		.open = [&facade] { OpenWindow<Mediator_UI_Sale_3_x_September_20_Window>(facade); },
		.end = sale.GetEnd(),
	}};
});
}

// The order matters: Renew gives the first product to the first slot of the window, and so on.
// usualDiamonds is only displayed for comparison; what the pack holds comes from its purchase
// executor.
const std::vector<Proxy_Sale_3_x::Product>& Proxy_Sale_3_x::GetProducts()
{
	static const std::vector<Product> products = {
		{"com.orvane.quillmere.60_zuanshi_3x_sale", 20},
		{"com.orvane.quillmere.180_diamonds_3x_sale", 60},
		{"com.orvane.quillmere.360_zuanshi_3x_sale", 120},
	};
	return products;
}

void Proxy_Sale_3_x::ReadBroadcasts()
{
	// A running sale keeps its end, even if a later broadcast names another one.
	if (IsAnySaleStillActive())
		return;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	if (now - Get<Proxy_Player_Playthrough_Progress>(facade).GetFirstOpenDate() < requiredAge)
		return;
	for (const auto& broadcast : Get<Proxy_Broadcasts>(facade).GetBroadcasts(Names_Broadcast::Sale3XOffer))
	{
		const auto payload = Extensions_Broadcasts::TryParsePayload<DTO_Sale_3_x_Broadcast>(broadcast);
		const auto dates = Extensions_Broadcasts::TryToGetData(broadcast);
		// The first broadcast that fits wins, not the one that lasts longest. One without a
		// readable payload, without dates or with an end that has passed is skipped.
		if (payload && EqualsIgnoreCase(payload->type, EnumName(Sale3xType::sept20)) && dates && dates->endDate > now)
		{
			end = dates->endDate;
			return;
		}
	}
}

// No flag has to be cleared when a sale ends: it is over at the very moment that the server's time
// reaches end.
bool Proxy_Sale_3_x::IsAnySaleStillActive() const
{
	return end > Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

bool Proxy_Sale_3_x::IsForSale() const
{
	const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	return IsAnySaleStillActive() &&
		   std::ranges::any_of(GetProducts(), [&](const Product& product) { return prices.HasPrice(product.sku); });
}

void Product_UI_Sale_3_x::Parts(View_Parts& parts)
{
	parts("quantityTextNew", quantityTextNew);
	parts("quantityTextOld", quantityTextOld);
	parts("priceText", priceText);
}

void Product_UI_Sale_3_x::Show(const Proxy_Sale_3_x::Product& product, const std::string& purchaseSource) const
{
	Facade& facade = Facade::GetInstance();
	const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	auto purchase = Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(product.sku, false);
	// A pack without an executor or without a price is hidden. Past the check below, purchase is
	// therefore not null.
	GetNode().SetActive(purchase && prices.HasPrice(product.sku));
	if (!GetNode().IsActive())
		return;
	// The tap sends this purchase as it is, so its source and offer id have to be set beforehand.
	purchase->source = purchaseSource;
	purchase->dravoRecommendationsOfferId = OfferId::Ignored;
	quantityTextNew.SetText(std::to_string(purchase->diamonds));
	quantityTextOld.SetText(std::to_string(product.usualDiamonds));
	priceText.SetText(prices.ApplyMultiplierAndReturnLocalizedPrice(product.sku));
	const Button button(GetNode());
	// Show runs again whenever the window is renewed. Without this, one tap would start a payment
	// for each earlier call.
	button.RemoveListeners();
	button.OnTap([&facade, purchase] { facade.SendNotification(Executor_Purchase::InitializePayment, *purchase); });
}

void Window_UI_Sale_3_x_September_20::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("countdown", countdown);
	parts("product", products);
}

void Mediator_UI_Sale_3_x_September_20_Window::Show(std::string_view openSource)
{
	auto& sale = Get<Proxy_Sale_3_x>(facade);
	// The sale may have ended since the icon was listed.
	if (!sale.IsForSale())
		return;
	sale.SetSeen();
	// Renew builds the purchase source from OpenSource, so it is set before the window opens.
	event.OpenSource = openSource;
	// When the time runs out, the window closes through the Close below, so the waiting others are
	// called then too.
	_window->countdown->Start(sale.GetEnd(), [this] { Close({}); });
	Open();
	SendNotification(Builder_Sale_3_x_Event::Shown, event);
}

void Mediator_UI_Sale_3_x_September_20_Window::Renew()
{
	const auto& products = Proxy_Sale_3_x::GetProducts();
	// Stops at the shorter list, as the number of slots comes from the window's layout. Opened
	// from the icon, each pack gets the source "offer_3x_icon_sept20".
	for (std::size_t i = 0; i < std::min(products.size(), _window->products.size()); ++i)
		_window->products[i]->Show(products[i], Format("offer_3x_{0}_{1}", event.OpenSource, EnumName(event.SaleType)));
}

void Mediator_UI_Sale_3_x_September_20_Window::ShowBefore(std::function<void()> newOthers)
{
	others = std::move(newOthers);
	Show("popup");
}

void Mediator_UI_Sale_3_x_September_20_Window::Close(std::function<void()> onComplete)
{
	Window_Mediator::Close(std::move(onComplete));
	// Emptied before the call, so that closing again, even from within that call, doesn't run them
	// a second time.
	if (const auto call = std::exchange(others, {}))
		call();
}
