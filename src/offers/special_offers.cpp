/*
 * Runs a rotation of timed packs chosen by payment group. Once a second the proxy decides whether
 * to wait, start a pack or move on, and it copies the group's packs into its saved record when one
 * starts. The shop card, the shop entry and the instant offer are all built from GetOffer. A
 * purchase carries the id of its pack and comes back through OnBought, which moves the rotation
 * on.
 */
#include "offers/special_offers.h"

#include "broadcasts/broadcasts.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "wallet/product_catalogue.h"
#include "wallet/wallet.h"

#include <algorithm>

static const Made_At_Start<Proxy_Special_Offers> specialOffers;

namespace
{
// The settings that apply without a broadcast. Each group's packs cost the same and hold the same tickets.
Config_Special_Offers DefaultConfig()
{
	struct Group
	{
		const char* price;
		int diamonds[3];
		int keys[3];
		int choiceTickets;
		int haircutTickets;
		int outfitTickets;
	};
	// A row's position is its payment group number, so the order matters. "5_99" is the third row
	// and thus group 2; its second pack holds 105 diamonds, 2 keys and one ticket of each kind,
	// for 24 hours.
	constexpr Group groups[] = {
		{"1_99", {30, 35, 35}, {1, 1, 2}, 0, 0, 0},
		{"2_99", {45, 45, 50}, {1, 2, 2}, 0, 0, 0},
		{"5_99", {95, 105, 110}, {2, 2, 3}, 1, 1, 1},
		{"10_99", {180, 190, 200}, {2, 2, 3}, 1, 2, 2},
		{"15_99", {220, 240, 255}, {2, 2, 3}, 1, 3, 2},
		{"24_99", {500, 530, 580}, {3, 3, 4}, 1, 3, 3},
		{"54_99", {890, 950, 1025}, {5, 5, 5}, 4, 4, 4},
		{"99_99", {2000, 2200, 2400}, {5, 5, 5}, 5, 5, 5},
	};
	Config_Special_Offers config;
	for (const Group& group : groups)
	{
		auto& packs = config.paymentGroups.emplace_back();
		packs.paymentGroup = int(&group - groups);
		for (int i = 0; i < 3; ++i)
			packs.offers.push_back({Format("com.orvane.quillmere.{0}_dollars", group.price),
				{group.diamonds[i], group.keys[i], group.choiceTickets, group.haircutTickets, group.outfitTickets},
				24});
	}
	return config;
}

bool IsSound(const Config_Special_Offer& offer)
{
	// With a duration of zero or less, GetEnd would not lie after the start and the pack would be
	// over at once.
	return Extensions_Broadcasts::IsSound(
		{Controller_Dravo::LacksPrice(offer.sku), LacksContent(offer.reward.GetItems()),
			{offer.durationHours <= 0, "An offer needs a duration"}},
		Names_Broadcast::SpecialOffer);
}

std::vector<Shop_Card> FindCards(Facade& facade)
{
	// The card is returned even without a pack on sale; its offer is then empty. The entry below
	// is left out instead.
	return {{.id = "special_offer",
		.place = Shop_Place::Carousel,
		.priority = 4,
		.section = ShopItemType::ShopDiscount,
		.offer = Get<Proxy_Special_Offers>(facade).GetOffer(),
		.picture = "offers/cloche",
		.title = "#special_offer_title"}};
}
const Shop_Cards card(FindCards);
const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	const auto offer = Get<Proxy_Special_Offers>(facade).GetOffer();
	if (!offer)
		return std::nullopt;
	return Shop_Entry{.id = "shopDiscountGift",
		.picture = "offers/cloche",
		.title = "#special_offer_title",
		.open = [&facade] { OpenShop(facade, "shop", ShopItemType::ShopDiscount); },
		.end = offer->end,
		.priority = 4};
});
const Instant_Pack inInstantOffer(PackType::ShopPack, FindCards);

std::string GetOfferName(int index, int paymentGroup)
{
	// The index counts from 0 and the name from 1: index 1 in group 3 gives "SpecialOffer2Group3".
	return Format("SpecialOffer{0}Group{1}", index + 1, paymentGroup);
}

// A name for each pack of each payment group.
std::vector<std::pair<int, std::string>> GetOfferNames()
{
	std::vector<std::pair<int, std::string>> names;
	// Three packs times eight groups. For i = 11 the index is 1 and the group 3, so number 35
	// belongs to "SpecialOffer2Group3". The numbers depend on this order.
	for (int i = 0; i < 24; ++i)
		names.emplace_back(24 + i, GetOfferName(i / 8, i % 8));
	return names;
}
const Product_Kind product({.number = 13,
	.name = "SpecialBankOffer",
	.source = "special_offer",
	.feature = "special_bank_offer",
	.offers = GetOfferNames()});

const After_Purchase bought(product,
	[](Facade& facade, const Executor_Purchase& purchase) { Get<Proxy_Special_Offers>(facade).OnBought(purchase); });
}

const Config_Special_Offers& Proxy_Special_Offers::GetConfig()
{
	if (config)
		return *config;
	config = Get<Proxy_Broadcasts>(facade)
				 .GetFirstPayload<Config_Special_Offers>(Names_Broadcast::SpecialOffer)
				 .value_or(DefaultConfig());
	// Removing a pack moves the later ones up: if the second of three is dropped, the third gets
	// index 1. A group that loses its last pack stays in the list, empty.
	for (auto& group : config->paymentGroups)
		std::erase_if(group.offers, [](const Config_Special_Offer& offer) { return !IsSound(offer); });
	return *config;
}

bool Proxy_Special_Offers::IsSpecialOfferAvailable() const
{
	// A new record has index 0 but no packs, so it fails the upper bound; -1 fails the lower one.
	return data.currentOfferIndex >= 0 && data.currentOfferIndex < std::ssize(data.offerConfigs);
}

Date Proxy_Special_Offers::GetEnd() const
{
	// Either the end of the current pack or the end of the pause, so the caller can wait for one
	// date. A pause that begins at 09:00 ends at 21:00.
	return IsSpecialOfferAvailable()
			   ? data.startedOfferDate + Hours(data.offerConfigs[std::size_t(data.currentOfferIndex)].durationHours)
			   : data.completedOfferDate + OffersCycleCooldown;
}

void Proxy_Special_Offers::OnOneSecondHasPassed()
{
	// A pack's time must not run out unseen, so none starts before the store has sent its prices. While the broadcasts
	// are loading, the next pack isn't known yet.
	if (!Find<Proxy_Bank_Items>(facade) || Get<Proxy_Broadcasts>(facade).IsLoading())
		return;
	const int group = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
	// Checked before the end date, so a new group interrupts a running pack or the pause. If no
	// pack can start, lastPaymentGroup stays as it was and the attempt is repeated the next
	// second.
	if (group != data.lastPaymentGroup)
		TryStartOffer(0, group);
	else if (GetEnd() > Get<Proxy_Time_Server>(facade).GetUtcDateNow())
		return;
	else if (IsSpecialOfferAvailable())
		CompleteOfferAndTryStartNext();
	else
		TryStartOffer(0, group);
}

bool Proxy_Special_Offers::TryStartOffer(int index, int paymentGroup)
{
	const auto& groups = GetConfig().paymentGroups;
	const auto group =
		std::ranges::find(groups, paymentGroup, &Config_Special_Offers::Config_Payment_Group::paymentGroup);
	// Returning before anything is written keeps the record intact. CompleteOfferAndTryStartNext
	// takes the false as the end of the round.
	if (group == groups.end() || index >= std::ssize(group->offers))
	{
		// That no pack follows the last one is normal. Only a group without packs is logged.
		if (index == 0 && std::exchange(emptyGroup, paymentGroup) != paymentGroup)
			Logger_Orvane::LogWarning(Format("Cannot start offer {0} of payment group {1}", index, paymentGroup));
		return false;
	}
	const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	// Packs without a store price are skipped, so a later one than asked for may start: from index
	// 0, if only the third has a price, index 2 is chosen. The check above keeps begin() + index
	// within the list.
	const auto pack = std::find_if(group->offers.begin() + index, group->offers.end(),
		[&](const Config_Special_Offer& offer) { return prices.HasPrice(offer.sku); });
	if (pack == group->offers.end())
		return false;
	data.lastPaymentGroup = paymentGroup;
	// The copy lets a running pack keep its sku, content and duration when the broadcasts change.
	// The index below refers to this copy.
	data.offerConfigs = group->offers;
	data.currentOfferIndex = int(pack - group->offers.begin());
	data.startedOfferDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndTell(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant());
	const std::string name = GetOfferName(data.currentOfferIndex, paymentGroup);
	if (product.Sell(name).dravoRecommendationsOfferId == OfferId::Undefined)
		Logger_Orvane::LogError(Format("Couldn't parse offer id: «{0}»", name), Proxy_Rec_Sys_Events::Name);
	return true;
}

void Proxy_Special_Offers::CompleteOfferAndTryStartNext()
{
	// Uses the stored group; a change of group is left to the check that runs each second.
	if (TryStartOffer(data.currentOfferIndex + 1, data.lastPaymentGroup))
		return;
	// Makes GetEnd count from completedOfferDate, which starts the pause.
	data.currentOfferIndex = -1;
	data.completedOfferDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	Save();
}

std::string Proxy_Special_Offers::GetCurrentId() const
{
	// The start date tells the same pack apart when it comes round again.
	return Format("{0}/{1}/{2}", data.lastPaymentGroup, data.currentOfferIndex, data.startedOfferDate.Ticks());
}

std::optional<Offer> Proxy_Special_Offers::GetOffer() const
{
	// The index is tested first, since -1 can't be used to read the list. The time is tested too,
	// because an expired pack stays current until the next one starts or the round is completed.
	if (!IsSpecialOfferAvailable() || GetEnd() <= Get<Proxy_Time_Server>(facade).GetUtcDateNow())
		return std::nullopt;
	const Config_Special_Offer& current = data.offerConfigs[std::size_t(data.currentOfferIndex)];
	// The discount field shows the place in the round here, such as "2/3" for the second of three
	// packs.
	Offer offer{.purchase = product.Sell(GetOfferName(data.currentOfferIndex, data.lastPaymentGroup)),
		.discount = Format("{0}/{1}", data.currentOfferIndex + 1, data.offerConfigs.size()),
		.end = GetEnd()};
	for (const VO_Purchase_Item& item : current.reward.GetItems())
		offer.purchase.Add(item);
	offer.purchase.payload = GetCurrentId();
	offer.purchase.originalSku = current.sku;
	offer.purchase.source = "shop";
	// Asked last, when the purchase has its items, sku and source.
	return IsForSale(offer.purchase, facade) ? std::optional(offer) : std::nullopt;
}

void Proxy_Special_Offers::OnBought(const Executor_Purchase& purchase)
{
	// Moving on changes the id or leaves no current pack, so the same purchase reported again has
	// no effect.
	if (IsSpecialOfferAvailable() && purchase.payload == GetCurrentId())
		CompleteOfferAndTryStartNext();
}
