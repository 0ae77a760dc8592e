/*
 * Sells one bundle at a time, at a level that follows the player's payment group. At the start of
 * a run TryToActivate keeps, replaces or starts a bundle, and FindCard turns the running one into
 * a card for the shop and the window. Purchases come back through two handlers: the bundle's own
 * purchase closes it and starts a rest, while other purchases extend it or note a new level in
 * pendingOffer. The saved record carries all this from run to run; activeOffer stays set after
 * expiry, which is how the next run knows which level to step down from.
 */
#include "offers/target_bundles.h"

#include "broadcasts/broadcasts.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/store_prices.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Target_Bundles> targetBundles;
static const Window_Class<Window_UI_Target_Bundle, Mediator_UI_Target_Bundle_Window> registered;

namespace
{
// The titles of the bundles by level. Any higher levels have the last title and picture.
constexpr const char* names[] = {
	"#pack_professional", "#pack_advanced", "#pack_superior", "#pack_diamond", "#pack_luxury"};

// TryToActivate also returns true for a bundle that still runs from an earlier run, so the window
// opens for that one too.
const After_Prices step("target_bundles", [](Facade& facade, Lobby_Source) -> Task<> {
	if (Get<Proxy_Target_Bundles>(facade).TryToActivate())
		OpenWindowInTurn<Mediator_UI_Target_Bundle_Window>(facade);
	co_return;
});

const Shop_Cards card([](Facade& facade) -> std::vector<Shop_Card> {
	const auto card = Get<Proxy_Target_Bundles>(facade).FindCard("Target_bundles_shop");
	return card ? std::vector{*card} : std::vector<Shop_Card>();
});

const Product_Kind product({.number = 20,
	.name = "TargetBundle",
	.source = "target_bundle",
	.feature = "target_offer",
	.offers = {{54, "TargetBundle"}},
	.window = OfferWindow::TargetBundlesInfo});
const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase& purchase) {
	Get<Proxy_Target_Bundles>(facade).OnOfferBought(purchase);
});
const After_Purchase boughtAnything([](Facade& facade, const Executor_Purchase& purchase) {
	if (auto* bundles = Find<Proxy_Target_Bundles>(facade))
		bundles->OnAnyPurchaseCompleted(purchase);
});
}

// The list is kept once read, so levels mean the same packs for as long as this object lives.
const std::vector<VO_Target_Bundle_Pack>& Proxy_Target_Bundles::Packs() const
{
	if (!config)
		config = Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<Config_Target_Bundles>(
			"target_bundles");
	return config->packs;
}

// Takes the first pack whose maxPaygroup reaches the group, so the order of the packs matters.
// With limits 1, 3 and 5, group 2 gives level 1, and group 9, which no pack reaches, gives the
// last, level 2. The check for an empty list must come first, as there would be no last pack to
// fall back on.
int Proxy_Target_Bundles::GetLevelForPaymentGroup() const
{
	const int group = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
	if (group == 0 || Packs().empty())
		return -1;
	const auto fits =
		std::ranges::find_if(Packs(), [&](const VO_Target_Bundle_Pack& pack) { return pack.maxPaygroup >= group; });
	return int(std::min(fits, Packs().end() - 1) - Packs().begin());
}

// The smallest one stays for as long as the player counts as one who pays.
Date Proxy_Target_Bundles::FindEnd() const
{
	if (data.activeOffer == 0)
		return Get<Proxy_Player_Monetary_Data>(facade).GetDateOfZeroPaymentGroup();
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Hours(Packs()[std::size_t(data.activeOffer)].durationHours);
}

bool Proxy_Target_Bundles::IsActive() const
{
	// A saved level can lie beyond a list that has since become shorter; HasLevel makes it count
	// as none.
	return HasLevel(data.activeOffer) && data.offerEnd >= Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

bool Proxy_Target_Bundles::TryToActivate()
{
	// In the first session the attempt isn't used up, because the exchange isn't reached. After
	// that, a call that fails further down uses it up as well.
	if (Get<Proxy_Player_Playthrough_Progress>(facade).isFirstSession() ||
		std::exchange(activationAttemptedThisSession, true))
		return false;
	const int fitting = GetLevelForPaymentGroup();
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	if (fitting < 0 || data.cooldownEnd > now)
		return false;
	// A pending level goes before everything else, even a bundle that is still running.
	int next = data.pendingOffer;
	if (!HasLevel(next))
	{
		if (IsActive())
			return true;
		// An expired bundle of level 3 is followed by level 2, and level 0 by level 0 again.
		// Without an earlier bundle the payment group decides.
		next = HasLevel(data.activeOffer) ? std::max(data.activeOffer - 1, 0) : fitting;
	}
	// A bundle that isn't for sale isn't started, or its time would run out unseen.
	const Executor_Purchase bundle = CreateExecutor_Purchase(next);
	// Level 0 needs no duration, since FindEnd takes its end from the payment group.
	const bool lacksDuration = next > 0 && Packs()[std::size_t(next)].durationHours <= 0;
	if (!Extensions_Broadcasts::IsSound(
			{LacksContent(bundle.GetItems()), {lacksDuration, "A bundle needs a duration"}}, Name) ||
		!IsForSale(bundle, facade))
		return false;
	// Must be set before FindEnd is called, which picks the end by it.
	data.activeOffer = next;
	data.pendingOffer = -1;
	data.offerStart = now;
	data.offerEnd = FindEnd();
	SaveAndSynchronize();
	return true;
}

Executor_Purchase Proxy_Target_Bundles::CreateExecutor_Purchase(int level) const
{
	const VO_Target_Bundle_Pack& pack = Packs()[std::size_t(level)];
	Executor_Purchase purchase = product.Sell();
	purchase.diamonds = pack.diamondsNum;
	purchase.keys = pack.keysNum;
	purchase.originalSku = pack.sku;
	return purchase;
}

std::optional<Shop_Card> Proxy_Target_Bundles::FindCard(std::string_view source) const
{
	if (!IsActive())
		return std::nullopt;
	const std::size_t level = std::size_t(data.activeOffer);
	Offer offer{.purchase = CreateExecutor_Purchase(data.activeOffer),
		.discount = Format("+{0}%", Packs()[level].bonus),
		.end = data.offerEnd};
	if (!IsForSale(offer.purchase, facade))
		return std::nullopt;
	offer.purchase.source = source;
	// Comes back with the purchase, where OnOfferBought compares it with the current start.
	offer.purchase.payload = std::to_string(data.offerStart.Ticks());
	// Level 6 gets the look of index 4: picture jewel_5 and the last title.
	const std::size_t look = std::min(level, std::size(names) - 1);
	return Shop_Card{.id = "target_bundle",
		.place = Shop_Place::Carousel,
		.priority = 3,
		.offer = offer,
		.picture = Format("offers/jewel_{0}", look + 1),
		.title = names[look]};
}

void Proxy_Target_Bundles::OnOfferBought(const Executor_Purchase& purchase)
{
	if (!HasLevel(data.activeOffer) || purchase.payload != std::to_string(data.offerStart.Ticks()))
		return;
	// With no active level left, the next start takes the pending or fitting level instead of
	// stepping down. The old level is still needed for the rest and the message.
	const int level = std::exchange(data.activeOffer, -1);
	const float rest = Packs()[std::size_t(level)].cooldownHours;
	if (rest > 0)
		data.cooldownEnd = Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Hours(rest);
	data.pendingOffer = GetLevelForPaymentGroup();
	SaveAndTell(OfferPurchased, level);
}

void Proxy_Target_Bundles::OnAnyPurchaseCompleted(const Executor_Purchase& purchase)
{
	// The bundle's own purchase is left to OnOfferBought.
	if (purchase.product == product || Packs().empty())
		return;
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// A changed group only notes the level, and the running bundle stays until the next
	// TryToActivate. In an unchanged group the time is counted anew from now: a 24-hour bundle
	// with one hour left gets 24 hours again.
	if (wallet.CalculateCurrentPaymentGroup() != wallet.data.paymentGroupBeforeTransaction)
		data.pendingOffer = GetLevelForPaymentGroup();
	else if (IsActive())
		data.offerEnd = FindEnd();
	else
		return;
	Save();
}
