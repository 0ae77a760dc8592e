/*
 * Sells a bundle for a limited number of hours during a season. A lobby step refreshes the proxy,
 * which ends an outdated offer and may start a new one from a personal broadcast that has not been
 * used yet. The broadcast's config and the player's payment group are copied into the saved
 * record, and the icon, the window and the purchase are derived from that record. A purchase
 * carries the broadcast id as its payload, and comparing that id on delivery decides whether the
 * running offer ends.
 */
#include "events/seasonal_offer.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "lobby/pages/lobby_air.h"
#include "lobby/promotions/promotion.h"
#include "offers/starter_packs.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "platform/scene/tween.h"
#include "shop/for_sale.h"
#include "shop/piggy_bank.h"
#include "shop/store_prices.h"
#include "ui/widgets/list_rows.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Seasonal_Offer> seasonalOffer;
static const Window_Class<Window_UI_Seasonal_Offer, Mediator_UI_Seasonal_Offer_Window> registered;

// The name must equal seasonType in the broadcast, because FindSeason compares the two. Renaming
// it would also leave an already saved offer without a season. The header declares both products
// extern, which gives these const objects external linkage.
const Product_Kind christmas_product({.number = 14,
	.name = "ChristmasOffer",
	.source = "cristmas",
	.feature = "Xmas_offer",
	.offers = {{50, "SeasonalOffer"}},
	.window = OfferWindow::ChristmasOffer});
const Product_Kind valentines_product({.number = 15,
	.name = "StValentinesOffer",
	.source = "",
	.feature = "valentines_offer",
	.offers = {{50, "SeasonalOffer"}},
	.window = OfferWindow::StValentinesOffer});

namespace
{
constexpr double santa_seconds = 0.3;

// What tells the seasons apart.
struct Season
{
	// A reference lets the table be constexpr, since only the address of the product is needed and
	// not its constructed value.
	const Product_Kind& product;
	const char* picture;
	// Keys of texts.
	const char* title;
	const char* message;
	// Sent with AnalyticsSeasonalOfferBuy when a purchase of this season is delivered.
	const char* report;
};
constexpr Season seasons[] = {
	{christmas_product, "events/noel_icon", "#christmas_offer_title", "#christmas_offer_message", "Xmas_offer_buy"},
	{valentines_product, "events/love_letter", "#valentines_offer_title", "#valentines_offer_message",
		"valentines_offer_buy"},
};

// Matches the whole name exactly and returns null for an unknown one. The result points into the
// static table, so it never dangles.
const Season* FindSeason(std::string_view type)
{
	const auto season = std::ranges::find(
		seasons, type, [](const Season& season) -> std::string_view { return season.product.GetName(); });
	return season == std::end(seasons) ? nullptr : season;
}

// Null covers two cases, no running offer and a saved season name that the table lacks, so callers
// need one check.
const Season* FindPresentSeason(const Facade& facade)
{
	const auto& offer = Get<Proxy_Seasonal_Offer>(facade);
	return offer.IsActive() ? FindSeason(offer.data.seasonalOfferConfig.seasonType) : nullptr;
}

// The group is the index of its bundle: with three bundles, 0 to 2 give one, while -1 and 3 give
// null. The pointer leads into the config that was passed in and is valid only as long as that
// config is unchanged.
const VO_Seasonal_Offer_For_Payment_Group* FindBundle(const VO_Seasonal_Offer_Config& config, int group)
{
	const auto& bundles = config.offersForPaymentGroups;
	return group >= 0 && group < std::ssize(bundles) ? &bundles[std::size_t(group)] : nullptr;
}

// Each entry pairs a condition that means a fault with its message. The whole list is built before
// it is judged, so every entry is evaluated even when an earlier one has failed. That is why the
// entries that need the bundle test it themselves.
bool IsSound(const VO_Seasonal_Offer_Config& config, int group)
{
	const auto* bundle = FindBundle(config, group);
	const std::string sku = bundle ? bundle->sku : "";
	return Extensions_Broadcasts::IsSound(
		{
			{!FindSeason(config.seasonType),
				Format("Seasonal offer config error: couldn't find season type : {0}", config.seasonType)},
			{config.durationHours <= 0, "Seasonal offer config error: durationHours is less or equal to zero"},
			{!bundle, Format("Seasonal offer config error: couldn't find offer for payment group {0}", group)},
			{bundle && !Controller_Dravo::TryGetPriceForSku(sku),
				Format(
					"Seasonal offer config error: couldn't find price for sku: {0} (payment group: {1})", sku, group)},
			bundle ? LacksContent(bundle->resources.GetItems()) : Payload_Fault(),
		},
		"Seasonal offer");
}

// IsActive only reads the saved flag, so the remaining time is tested separately and the hearts
// don't outlast the end date.
const Lobby_Effect hearts([](const Facade& facade) -> std::string {
	const auto* offer = Find<Proxy_Seasonal_Offer>(facade);
	const bool isValentine = offer && offer->IsActive() && offer->GetOfferSeason() == valentines_product;
	return isValentine && offer->GetTimeLeft() > Time_Span() ? "Hearts" : "";
});

// Refresh has to come first, so that the window is decided by the current offer and not by one
// that is over. The flag is set by the mediator when the window is really shown; until then each
// run of this step tries again.
const After_Prices step("seasonal_offer", [](Facade& facade, Lobby_Source) -> Task<> {
	auto& offer = Get<Proxy_Seasonal_Offer>(facade);
	offer.Refresh();
	if (offer.IsActive() && !offer.data.startWindowIsShown)
		OpenWindowInTurn<Mediator_UI_Seasonal_Offer_Window>(facade);
	co_return;
});

const Piggy_Bank_Rests rests([](const Facade& facade) { return Get<Proxy_Seasonal_Offer>(facade).IsActive(); });

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& offer = Get<Proxy_Seasonal_Offer>(facade);
	const Season* season = FindPresentSeason(facade);
	// An active offer gets no icon while its bundle can't be sold, because GetOffer is empty then.
	if (!season || !offer.GetOffer())
		return {};
	return {{
		.id = "Mediator_UI_Seasonal_Offer_Button",
		.picture = season->picture,
		.open = [&facade] { OpenWindow<Mediator_UI_Seasonal_Offer_Window>(facade); },
		.start = offer.data.activationDate,
		.end = offer.GetEnd(),
	}};
});

void OnBought(Facade& facade, const Executor_Purchase& purchase)
{
	Get<Proxy_Seasonal_Offer>(facade).OnOfferBought(purchase);
}
// Both products share one handler, which finds the season from the purchased product.
const After_Purchase atChristmas(christmas_product, OnBought);
const After_Purchase onValentinesDay(valentines_product, OnBought);
}

// Leaves out amounts below 1, so 100 diamonds, 5 keys and zeros elsewhere give two items, in the
// order listed here.
std::vector<VO_Purchase_Item> VO_Seasonal_Offer_Resources::GetItems() const
{
	using Type = VO_Purchase_Item::Type;
	std::vector<VO_Purchase_Item> items{{Type::Diamonds, diamondsNum}, {Type::Keys, keysNum},
		{Type::quantaofuzhuang_piaos, outfitTicketsNum}, {Type::lifa_piaos, haircutTicketsNum},
		{Type::xuanze_piaos, choiceTicketsNum}, {Type::HourPass, hourPassesNum}};
	std::erase_if(items, [](const VO_Purchase_Item& item) { return item.amount < 1; });
	return items;
}

void Proxy_Seasonal_Offer::Refresh()
{
	// An offer from an earlier run of the game may be over.
	OnOneSecondHasPassed();
	// A running starter pack holds back a new seasonal offer but doesn't end one that is already
	// active.
	if (!IsActive() && !Get<Proxy_Starter_Pack>(facade).IsActive())
		TryToActivateFromBroadcast();
}

// Tries the first broadcast whose id hasn't been used. Its id is recorded only on success, so one
// that fails a check is considered again at the next Refresh.
void Proxy_Seasonal_Offer::TryToActivateFromBroadcast()
{
	const auto broadcasts = Get<Proxy_Broadcasts>(facade).GetPersonalizedBroadcasts(Names_Broadcast::SeasonalOffer);
	const auto broadcast = std::ranges::find_if(
		broadcasts, [this](const auto& one) { return !Contains(data.seasonalOfferBroadcastIds, one.id); });
	if (broadcast == broadcasts.end())
		return;
	const auto config = Extensions_Broadcasts::TryParsePayload<VO_Seasonal_Offer_Config>(*broadcast);
	const int group = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
	// Without a price from the store, the offer would be invisible and its time would run out.
	if (!config || !IsSound(*config, group) ||
		!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(FindBundle(*config, group)->sku))
		return;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	data.isSeasonalOfferActive = true;
	data.seasonalOfferConfig = *config;
	// Must be appended at the end, as the last id stands for the current offer in GetOffer and
	// OnOfferBought.
	data.seasonalOfferBroadcastIds.push_back(broadcast->id);
	data.activationDate = now;
	// With durationHours 48 the offer ends two days after activation.
	data.deactivationDate = now + Hours(config->durationHours);
	// Kept so that the bundle stays the same when the player moves to another payment group during
	// the offer.
	data.seasonalActivationPaymentGroup = group;
	data.startWindowIsShown = false;
	SaveAndSynchronize();
}

PurchasedProductType Proxy_Seasonal_Offer::GetOfferSeason() const
{
	const Season* season = FindPresentSeason(facade);
	return season ? PurchasedProductType(season->product) : PurchasedProductType::Unknown;
}

// The pointer leads into the saved record and must not be kept across the activation of another
// offer.
const VO_Seasonal_Offer_For_Payment_Group* Proxy_Seasonal_Offer::GetBundle() const
{
	return IsActive() ? FindBundle(data.seasonalOfferConfig, data.seasonalActivationPaymentGroup) : nullptr;
}

std::optional<Offer> Proxy_Seasonal_Offer::GetOffer() const
{
	const Season* season = FindPresentSeason(facade);
	const auto* bundle = GetBundle();
	if (!season || !bundle)
		return std::nullopt;
	Offer offer{.purchase = season->product.Sell(), .end = GetEnd()};
	// Paid and free resources both go into the purchase, so the player receives both; only the
	// window shows them apart.
	for (const auto* resources : {&bundle->resources, &bundle->freeResources})
		for (const VO_Purchase_Item& item : resources->GetItems())
			offer.purchase.Add(item);
	offer.purchase.originalSku = bundle->sku;
	// A season was found, so IsActive held and the list of ids can't be empty here.
	offer.purchase.payload = data.seasonalOfferBroadcastIds.back();
	return IsForSale(offer.purchase, facade) ? std::optional(offer) : std::nullopt;
}

// Clears only the flag. The ids stay, which keeps the same broadcast from starting a second offer.
void Proxy_Seasonal_Offer::End()
{
	data.isSeasonalOfferActive = false;
	SaveAndSynchronize();
}

void Proxy_Seasonal_Offer::OnOfferBought(const Executor_Purchase& purchase)
{
	// A purchase that is delivered late must not end the next offer.
	if (IsActive() && data.seasonalOfferBroadcastIds.back() == purchase.payload)
		End();
	// Looked up by the purchased product and not by the saved config, which may belong to another
	// season when the delivery is late. The analytics go out in that case too.
	const auto season = FindSeason(Product_Kind::Of(purchase.product).name);
	SendNotification(AnalyticsSeasonalOfferBuy, std::string(season->report));
}

void Window_UI_Seasonal_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("season", season);
	parts("heading", heading);
	parts("words", words);
	parts("santa", santa);
	parts("offerRewards", offerRewards);
	parts("offerReward", offerReward);
	parts("bonus", bonus);
	parts("bonusRewards", bonusRewards);
	parts("bonusReward", bonusReward);
}

void Window_UI_Seasonal_Offer::Show(
	const VO_Seasonal_Offer_For_Payment_Group& bundle, PurchasedProductType product) const
{
	season.SetText(Product_Kind::Of(product).name);
	const auto look = FindSeason(Product_Kind::Of(product).name);
	heading.SetText(ToLocalized(look->title));
	words.SetText(ToLocalized(look->message));
	ShowRows<Reward_Tile>(offerRewards, offerReward, bundle.resources.GetItems(), ShowItem);
	const auto onTop = bundle.freeResources.GetItems();
	// Hides the whole bonus part when the bundle has nothing on top.
	bonus.SetActive(!onTop.empty());
	ShowRows<Reward_Tile>(bonusRewards, bonusReward, onTop, ShowItem);
	santa.SetAlpha(0);
	FadeTo(santa, 1, santa_seconds);
}

void Mediator_UI_Seasonal_Offer_Window::Fill(const Offer& offer)
{
	// GetOffer yields an offer only if GetBundle isn't null, which this dereference relies on.
	// Fill must therefore run while that offer is still active.
	_window->Show(*Get<Proxy_Seasonal_Offer>(facade).GetBundle(), offer.purchase.product);
}

void Mediator_UI_Seasonal_Offer_Window::Shown(const Offer&)
{
	auto& model = Get<Proxy_Seasonal_Offer>(facade);
	// The exchange returns the old value, so only the first showing of an offer writes to storage.
	// This flag is the one field of the record without in_snapshot, and a plain Save is used for
	// it.
	if (!std::exchange(model.data.startWindowIsShown, true))
		model.Save();
}
