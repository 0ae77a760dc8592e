/*
 * Offers packs of whatever the player has just run short of. The shortage handler passes the lack
 * to Show, which gets the packs from ChoosePacks, gives up if none has a price, and otherwise
 * keeps the lack and opens the window. Renew chooses again from currentLack, so that has to be set
 * before the cards are filled.
 */
#include "shop/instant_offer.h"

#include "assets/localization.h"
#include "core/logger.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "reports/offers.h"
#include "shop/premium_subscription.h"
#include "shop/product_grants.h"
#include "shop/store_bridge.h"
#include "shop/store_prices.h"
#include "ui/effects/settings_animation.h"

static const Window_Class<Panel_Instant_Purchase_Offer, Mediator_Instant_Purchase_Offer_Panel> registered;

namespace
{
constexpr char purchase_source[] = "instant_offer_popup";

const Shortage_Help help("instant_offer", [](Facade& facade, const VO_Not_Enough_Resource& lack) {
	// ChoosePacks would treat these two like diamonds, so they are turned away here.
	if (lack.type == ResourceType::Token || lack.type == ResourceType::Tickets)
		return false;
	auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_Instant_Purchase_Offer_Panel>(facade);
	return window && window->Show(lack);
});

std::string GetMessage(const VO_Not_Enough_Resource& lack, const Facade& facade)
{
	// Only the text for diamonds names the amount. The handler lets no token or tickets through,
	// so the default case means diamonds.
	switch (lack.type)
	{
	case ResourceType::Keys:
		return ToLocalized("#keys_instant_purchase_offer_v2", facade);
	case ResourceType::Flowers:
		return ToLocalized("#RSNE_FLW_TTL", facade);
	default:
		return ReplaceAll(
			ToLocalized("#instant_offer_diamonds_top_v2", facade), "${diamonds}", std::to_string(lack.amount));
	}
}
}

void Panel_Instant_Purchase_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("caption", caption);
	parts("pack", packs);
	parts("offer", offer);
	parts("jumpToShop", jumpToShop);
	parts.Call("SetJumpToShop", [this] { mediator->SetJumpToShop(); });
}

Mediator_Instant_Purchase_Offer_Panel::Mediator_Instant_Purchase_Offer_Panel(
	Panel_Instant_Purchase_Offer& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(std::string_view(Mediator_Dravo_Controller::PurchaseSuccess), WhileOpen([this] { Close({}); }));
}

bool Mediator_Instant_Purchase_Offer_Panel::Show(const VO_Not_Enough_Resource& lack)
{
	const std::vector<Executor_Purchase> packs = ChoosePacks(lack);
	const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	// One pack with a price is enough to open the window.
	if (std::ranges::none_of(packs, [&](const auto& pack) { return prices.HasPrice(pack.originalSku); }))
		return false;
	// True only when even the largest pack falls short, since ChoosePacks returns that one as a
	// last resort. The offer still goes ahead.
	if (lack.type == ResourceType::Diamonds && packs.front().usualAmount < lack.amount)
		Logger_Orvane::LogWarning(
			Format("You're trying to spend more diamonds ({0}) than in 550 instant offer pack. If you've added items "
				   "with higher prices, you should maybe reconsider instant offer logic.",
				lack.amount));
	currentLack = lack;
	for (const auto& card : _window->packs)
		card->Forget();
	_window->caption.SetText(GetMessage(lack, facade));
	_window->jumpToShop.SetActive(lack.type == ResourceType::Flowers);
	_window->offer->Forget();
	Open();
	_window->caption.SetAlpha(0);
	FadeTo(Node(_window->caption), 1, Settings_Animation::Shared().offerScreenFadeDuration).Unscaled();
	// The event has places for two packs, so a default purchase fills the second when there is
	// only one.
	const Executor_Purchase second = packs.size() > 1 ? packs[1] : Executor_Purchase();
	SendNotification(VO_Instant_Offer_Opened::InstantOfferOpenedEvent,
		VO_Instant_Offer_Opened{packs[0].diamonds, second.diamonds, packs[0].keys, second.keys});
	return true;
}

std::vector<Executor_Purchase> Mediator_Instant_Purchase_Offer_Panel::ChoosePacks(
	const VO_Not_Enough_Resource& lack) const
{
	// An unknown product gives a default purchase instead of none, so the lists below are never
	// empty and Show can use the first pack without a check.
	const auto pack = [this](const char* product) {
		const std::string sku = Format("com.orvane.quillmere.{0}", product);
		Executor_Purchase found =
			Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(sku, false).value_or(Executor_Purchase());
		found.source = purchase_source;
		found.dravoRecommendationsOfferWindow = OfferWindow::InstantOffer;
		return found;
	};
	if (lack.type == ResourceType::Flowers)
		return {pack("100_flowers"), pack("1500_flowers")};
	if (lack.type == ResourceType::Keys)
	{
		if (Get<Proxy_Player_Playthrough_Progress>(facade).HasBoughtSomething())
			return {pack("15_keys"), pack("50_keys")};
		return {pack("15_keys")};
	}

	const Executor_Purchase small = pack("60_zuanshi");
	const Executor_Purchase middle = pack("250_zuanshi");
	const Executor_Purchase large = pack("550_zuanshi");
	// The smallest pack that covers the lack comes first. With packs of 60, 250 and 550, a lack of
	// 60 gives the small one, 61 the middle one and 251 the large one. Only the small pack can
	// bring a second one with it.
	if (small.usualAmount >= lack.amount)
	{
		// The membership takes the place of a second pack.
		const bool hasSecond = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup() > 0 &&
							   !Get<Proxy_Premium_Subscription>(facade).ShouldShowWidgets();
		return hasSecond ? std::vector{small, middle} : std::vector{small};
	}
	return {middle.usualAmount >= lack.amount ? middle : large};
}

void Mediator_Instant_Purchase_Offer_Panel::Renew()
{
	const std::vector<Executor_Purchase> packs = ChoosePacks(currentLack);
	// Cards and packs meet by sku, so a chosen pack without a card in the window doesn't appear,
	// and cards of other packs are hidden.
	for (const auto& card : _window->packs)
		if (const auto pack = std::ranges::find(packs, card->bundleId, &Executor_Purchase::originalSku);
			pack != packs.end())
			card->Show(*pack);
		else
			card->Hide();
	std::vector<Shop_Card> offers;
	if (auto offer = Instant_Pack::Find(currentLack.type, facade))
		offers.push_back(std::move(*offer));
	// Gives the offer the same source as the packs, so that a purchase from either names this
	// window.
	for (Shop_Card& card : offers)
		if (card.offer)
			card.offer->purchase.source = purchase_source;
	_window->offer->Show(offers, OfferWindow::InstantOffer);
}

// Opens the flowers without looking at the lack, because Show reveals the button only when flowers
// are short.
void Mediator_Instant_Purchase_Offer_Panel::SetJumpToShop()
{
	Close({});
	OpenShop(facade, "shop", ShopItemType::Flowers);
}
