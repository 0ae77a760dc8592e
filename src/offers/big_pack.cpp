/*
 * Offers the big pack when a player from payment group 5 upwards lacks diamonds. The shortage goes
 * through ShowFor into lack and stays there while the window is open. A purchase takes it out, and
 * Close passes on what is left to the smaller offer.
 */
#include "offers/big_pack.h"

#include "core/made_at_start.h"
#include "lobby/loading/lobby_reload.h"
#include "shop/instant_offer.h"
#include "shop/product_grants.h"
#include "shop/store_bridge.h"
#include "shop/store_prices.h"

static const Window_Class<Panel_UI_Big_Pack_Offer, Mediator_UI_Big_Pack_Offer> registered;
static const End_With_Lobby end({Mediator_UI_Big_Pack_Offer::Name});

namespace
{
constexpr int MinPayGroupToShowBigPack = 5;
constexpr char sku[] = "com.orvane.quillmere.2400_zuanshi";

const Shortage_Help help("big_pack", [](Facade& facade, const VO_Not_Enough_Resource& lack) {
	if (lack.type != ResourceType::Diamonds ||
		Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup() < MinPayGroupToShowBigPack)
		return false;
	// Without a price FindOffer has nothing to sell, so the window isn't opened at all.
	if (!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(sku))
		return false;
	LoadWindow<Mediator_UI_Big_Pack_Offer>(facade).ShowFor(lack);
	return true;
});
}

Mediator_UI_Big_Pack_Offer::Mediator_UI_Big_Pack_Offer(Panel_UI_Big_Pack_Offer& window, Facade& facade)
	: Offer_Window(window, facade)
{
	Hear(std::string_view(Mediator_Dravo_Controller::PurchaseSuccess), [this] {
		// Emptying lack before Close runs is what stops the smaller offer. If lack is already
		// empty, the purchase doesn't close anything.
		if (std::exchange(lack, {}))
			Close({});
	});
}

std::optional<Offer> Mediator_UI_Big_Pack_Offer::FindOffer() const
{
	if (!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(sku))
		return std::nullopt;
	auto purchase = Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(sku, false);
	if (!purchase)
		return std::nullopt;
	purchase->source = "big_pack_offer_popup";
	purchase->dravoRecommendationsOfferWindow = OfferWindow::BigPackOffer;
	return Offer{.purchase = *purchase};
}

void Mediator_UI_Big_Pack_Offer::ShowFor(const VO_Not_Enough_Resource& newLack)
{
	lack = newLack;
	Show();
	SendNotification(BigPackOfferOpenedEvent, newLack.source);
}

void Mediator_UI_Big_Pack_Offer::Close(std::function<void()> onComplete)
{
	Offer_Window::Close(std::move(onComplete));
	// Taken out before the smaller window opens, so a second Close can't offer it again for the
	// same shortage.
	const auto unanswered = std::exchange(lack, {});
	auto* smaller = LoadAndRegisterWindowIfNotPresent<Mediator_Instant_Purchase_Offer_Panel>(facade);
	if (unanswered && smaller)
		smaller->Show(*unanswered);
}
