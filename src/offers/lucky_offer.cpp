#include "offers/lucky_offer.h"

#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/made_at_start.h"
#include "lobby/promotions/promotion.h"
#include "shop/after_purchase.h"
#include "shop/purchase_results.h"
#include "shop/product_catalogue.h"
#include "story/scene/story_menus.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Lucky_Offer> luckyOffer;
static const Window_Class<Window_UI_Lucky_Offer, Mediator_UI_Lucky_Offer_Window> registered;

namespace
{
// The variants of the offer, one for each payment group.
struct Config_Lucky_Offers
{
	std::vector<Config_Lucky_Offer> paymentGroups;

	static void Fields(auto&& field, auto& config) { field("paymentGroups", config.paymentGroups); }
};

bool IsSound(const Config_Lucky_Offer& offer)
{
	const auto lacksPrice = [](std::string_view sku) -> Payload_Fault {
		return {!Controller_Dravo::TryGetPriceForSku(sku), Format("Price for sku «{0}» is not found", sku)};
	};
	return Extensions_Broadcasts::IsSound(
		{
			{offer.sku.empty(), "Sku is not found"},
			lacksPrice(offer.sku),
			{offer.crossedSku.empty(), "Crossed sku is not found"},
			lacksPrice(offer.crossedSku),
			{offer.diamonds < 1, "Diamonds should be greater than zero"},
			{offer.discountPercent < 1, "Discount percent should be greater than zero"},
			{offer.minutesOfActivity <= 0, "Minutes of activity should be greater than zero"},
		},
		Proxy_Lucky_Offer::Name);
}

const After_Lobby step("lucky_offer", [](Facade& facade, Lobby_Source source) -> Task<> {
	if (source == Proxy_Lobby_Source::Source::Book)
		co_return;
	co_await Get<Proxy_Lucky_Offer>(facade).RefreshActivation();
	if (Get<Proxy_Lucky_Offer>(facade).IsActive())
		OpenWindowInTurn<Mediator_UI_Lucky_Offer_Window>(facade);
});

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& offer = Get<Proxy_Lucky_Offer>(facade);
	if (!offer.IsActive())
		return {};
	return {{
		.id = "Mediator_UI_Lucky_Offer_Icon",
		.picture = "offers/cat",
		.open = [&facade] { OpenWindow<Mediator_UI_Lucky_Offer_Window>(facade); },
		.start = offer.data.activationDate,
		.end = offer.GetEnd(),
		.isSeenIn = {Mediator_Lobby_Window::Name, Mediator_Story_Menu_Hiding::Name},
	}};
});

const Purchase_Result result(
	{.view = "Offer_UI_Purchase_Completed_Window_Lucky", .products = {PurchasedProductType::LuckyOffer}});
const After_Purchase bought(PurchasedProductType::LuckyOffer,
	[](Facade& facade, const Executor_Purchase&) { Get<Proxy_Lucky_Offer>(facade).OnOfferBought(); });
}

Date Proxy_Lucky_Offer::GetEnd() const
{
	return data.activationDate + Minutes(data.config.minutesOfActivity);
}

Task<> Proxy_Lucky_Offer::RefreshActivation()
{
	// One of an earlier run may be over.
	OnOneSecondHasPassed();
	const auto broadcasts = Get<Proxy_Broadcasts>(facade).GetPersonalizedBroadcasts(Names_Broadcast::LuckyOffer);
	if (IsActive() || broadcasts.empty())
		co_return;
	const auto offers = Extensions_Broadcasts::TryParsePayload<Config_Lucky_Offers>(broadcasts.front());
	if (!offers)
		co_return;
	const int group = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
	const auto offer = std::ranges::find(offers->paymentGroups, group, &Config_Lucky_Offer::groupNumber);
	if (offer == offers->paymentGroups.end() || !IsSound(*offer))
		co_return;
	co_await Get<Proxy_Broadcasts>(facade).ConsumePersonalizedMessages({broadcasts.front().id});
	data = {.isActive = true,
		.config = *offer,
		.paymentGroup = group,
		.activationDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow()};
	Report(VO_Analytics_Lucky_Offer::Activated);
	SaveAndSynchronize();
}

std::optional<Offer> Proxy_Lucky_Offer::GetOffer() const
{
	if (!IsActive())
		return std::nullopt;
	Offer offer{
		.oldSku = data.config.crossedSku, .discount = Format("−{0}%", data.config.discountPercent), .end = GetEnd()};
	offer.purchase.diamonds = data.config.diamonds;
	offer.purchase.product = PurchasedProductType::LuckyOffer;
	offer.purchase.dravoRecommendationsOfferId = OfferId::LuckyOffer;
	offer.purchase.dravoRecommendationsOfferType = OfferType::Offer;
	offer.purchase.originalSku = data.config.sku;
	offer.purchase.source = "lucky_offer";
	return offer;
}

void Proxy_Lucky_Offer::End()
{
	data.isActive = false;
	SaveAndSynchronize();
}

void Proxy_Lucky_Offer::OnOfferBought()
{
	End();
	Report(VO_Analytics_Lucky_Offer::Bought);
}

void Proxy_Lucky_Offer::Report(VO_Analytics_Lucky_Offer::Report what) const
{
	SendNotification(what, VO_Analytics_Lucky_Offer{Controller_Dravo::TryGetPriceForSku(data.config.sku).value_or(0),
							   data.config.diamonds, data.paymentGroup});
}
