/*
 * Runs a series of timed packs for one player, whose progress is kept in the saved record. In the
 * lobby, once prices are known, TryActivate ends the series, leaves it alone or moves it on to the
 * next pack. GetOffer only reads that record and builds the offer that the icon, the shop card and
 * the window show. After a purchase of whatever kind, OnPurchase closes the series, and
 * TryActivate must start a new one before GetOffer returns something again.
 */
#include "offers/conversion_promo.h"

#include "broadcasts/broadcasts.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/promotions/promotion.h"
#include "offers/starter_packs.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/store_prices.h"
#include "wallet/product_catalogue.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Conversion_Promo> conversionPromo;
static const Window_Class<Window_UI_Conversion_Promo, Mediator_UI_Conversion_Promo_Window> registered;

namespace
{
// TryActivate drops the packs that fail here before it saves the list, so currentPack is an index
// into the packs that are left, not into the remote list.
bool IsSound(const VO_Conversion_Pack& pack)
{
	return Extensions_Broadcasts::IsSound({Controller_Dravo::LacksPrice(pack.sku), LacksContent(pack.contents),
											  {pack.durationHrs <= 0, "A pack needs a duration"}},
		Proxy_Conversion_Promo::Name);
}

// The window comes up by itself only when a pack has just started. Later visits during the same
// pack leave it to the icon and the card.
const After_Prices step("conversion_promo", [](Facade& facade, Lobby_Source) -> Task<> {
	if (Get<Proxy_Conversion_Promo>(facade).TryActivate())
		OpenWindowInTurn<Mediator_UI_Conversion_Promo_Window>(facade);
	co_return;
});

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& promo = Get<Proxy_Conversion_Promo>(facade);
	const auto offer = promo.GetOffer();
	if (!offer)
		return {};
	// The record holds only the end, so the start is counted back from it: an end at 18:00 and 6
	// hours give 12:00. GetOffer has already checked that currentPack is a valid index.
	return {{.id = "Mediator_UI_Conversion_Promo_Button",
		.picture = "offers/matchbox",
		.open = [&facade] { OpenWindow<Mediator_UI_Conversion_Promo_Window>(facade); },
		.start = offer->end - Hours(promo.data.config.packs[std::size_t(promo.data.currentPack)].durationHrs),
		.end = offer->end,
		.tag = offer->discount}};
});

const Shop_Cards card([](Facade& facade) -> std::vector<Shop_Card> {
	return {{.id = "conversion_promo",
		.place = Shop_Place::Carousel,
		.priority = 3,
		.offer = Get<Proxy_Conversion_Promo>(facade).GetOffer(),
		.picture = "offers/matchbox",
		.title = "#conversion_title"}};
});

const Product_Kind product({.number = 18,
	.name = "ConversionPack",
	.source = "conversion_pack_promo",
	.feature = "conversion_promo_packs",
	.offers = {{51, "ConversionPack"}},
	.window = OfferWindow::ConversionPromo});
const After_Purchase bought([](Facade& facade, const Executor_Purchase& purchase) {
	if (auto* promo = Find<Proxy_Conversion_Promo>(facade))
		promo->OnPurchase(purchase);
});
}

bool Proxy_Conversion_Promo::IsForPlayer() const
{
	return Get<Proxy_Starter_Pack>(facade).IsFinished() &&
		   Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() > 0 &&
		   Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup() == 0;
}

bool Proxy_Conversion_Promo::TryActivate()
{
	if (!IsForPlayer())
	{
		End();
		return false;
	}
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// The makers may count a player with small payments as one who doesn't pay. Even then, what he has just bought
	// isn't offered again at once.
	if (data.state == Status::Finished && now < Get<Proxy_Player_Monetary_Data>(facade).GetDateOfZeroPaymentGroup())
		return false;
	// The remote config is read only between two series. A series that is running keeps the packs
	// it began with.
	if (data.state != Status::Started)
	{
		auto config = Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<Config_Conversion_Promo>(
			"conversion_packs_promo_config");
		std::erase_if(config.packs, [](const VO_Conversion_Pack& pack) { return !IsSound(pack); });
		// An index of -1 makes the first pack come next. The state stays as it was until a pack
		// really starts, so a return further down leads to a fresh config at the next try, and
		// reconversion still comes out right.
		data = {std::move(config), data.state, -1, data.state == Status::Finished, {}};
	}
	else if (data.currentPackEndTime > now)
		return false;
	if (data.config.packs.empty())
		return false;
	// With three packs, -1 becomes 0, 0 becomes 1, and 2 stays 2, which repeats the last pack.
	const int next = std::clamp(data.currentPack + 1, 0, int(data.config.packs.size()) - 1);
	const VO_Conversion_Pack& pack = data.config.packs[std::size_t(next)];
	// Without a price the pack isn't shown, and its time would run out unseen.
	if (!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(pack.sku))
		return false;
	data.state = Status::Started;
	data.currentPack = next;
	// The time counts from now and not from the end of the previous pack, so a long absence takes
	// nothing away from the new one.
	data.currentPackEndTime = now + Hours(pack.durationHrs);
	SaveAndSynchronize();
	return true;
}

std::optional<Offer> Proxy_Conversion_Promo::GetOffer() const
{
	const auto& packs = data.config.packs;
	// A pack whose end is exactly now is over. TryActivate draws the line at the same moment, so
	// the next pack can start right then.
	if (data.state != Status::Started || data.currentPack < 0 || data.currentPack >= std::ssize(packs) ||
		data.currentPackEndTime <= Get<Proxy_Time_Server>(facade).GetUtcDateNow())
		return std::nullopt;
	const VO_Conversion_Pack& pack = packs[std::size_t(data.currentPack)];
	Offer offer{
		.purchase = product.Sell(), .discount = Format("{0}%", pack.bonus * 100.), .end = data.currentPackEndTime};
	for (const VO_Purchase_Item& item : pack.contents)
		offer.purchase.Add(item);
	offer.purchase.originalSku = pack.sku;
	offer.purchase.payload = json::WriteRecord(VO_Sold_Conversion_Pack{data.currentPack, data.reconversion});
	return IsForSale(offer.purchase, facade) ? std::optional(offer) : std::nullopt;
}

void Proxy_Conversion_Promo::End()
{
	// Only a started series becomes Finished, because TryActivate takes Finished to mean that the
	// player has been through one before.
	if (data.state != Status::Started)
		return;
	data.state = Status::Finished;
	SaveAndSynchronize();
}

void Proxy_Conversion_Promo::OnPurchase(const Executor_Purchase& purchase)
{
	End();
	// The body comes from the payload and not from the record. A payload that can't be read is
	// reported as pack 0 without reconversion.
	if (purchase.product == product)
		SendNotification(ConversionPackBought,
			json::ReadRecord<VO_Sold_Conversion_Pack>(purchase.payload).value_or(VO_Sold_Conversion_Pack()));
}
