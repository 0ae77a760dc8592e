/*
 * Keeps one timed diamond offer that a personalized broadcast starts and that ends when its time
 * is up or it is bought. At a game start, one step looks through the messages and stores the
 * variant for the player's payment group, and another opens the window if an offer is active. The
 * window, the icon and the shop card read the stored record through GetOffer. The id of the
 * message travels as the payload of the purchase, so that OnOfferBought can tell which offer was
 * bought.
 */
#include "offers/lucky_offer.h"

#include "broadcasts/broadcasts.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "lobby/promotions/promotion.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"
#include "story/scene/story_menus.h"
#include "wallet/product_catalogue.h"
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

// Each entry pairs a condition that rules the offer out with its text, so true means wrong here.
// Discounts from 1 to 99 pass, 0 and 100 don't.
bool IsSound(const Config_Lucky_Offer& offer)
{
	return Extensions_Broadcasts::IsSound(
		{
			{offer.sku.empty(), "Sku is not found"},
			Controller_Dravo::LacksPrice(offer.sku),
			{offer.crossedSku.empty(), "Crossed sku is not found"},
			Controller_Dravo::LacksPrice(offer.crossedSku),
			LacksContent({{VO_Purchase_Item::Type::Diamonds, offer.diamonds}}),
			{offer.discountPercent < 1, "Discount percent should be greater than zero"},
			{offer.discountPercent > 99, "Discount percent should be less than 100"},
			{offer.minutesOfActivity <= 0, "Minutes of activity should be greater than zero"},
		},
		Proxy_Lucky_Offer::Name);
}

// The offer comes at a start of the game, not when the player returns from a story.
bool IsItsTurn(Lobby_Source source)
{
	return source == Proxy_Lobby_Source::Source::SoftStart || source == Proxy_Lobby_Source::Source::Startup;
}

// Has to run before the step below, or an offer that starts now gets no window at this start.
const After_Prices beginning("new_lucky_offer", [](Facade& facade, Lobby_Source source) -> Task<> {
	if (IsItsTurn(source))
		Get<Proxy_Lucky_Offer>(facade).RefreshActivation();
	co_return;
});

const After_Prices step("lucky_offer", [](Facade& facade, Lobby_Source source) -> Task<> {
	if (IsItsTurn(source) && Get<Proxy_Lucky_Offer>(facade).IsActive())
		OpenWindowInTurn<Mediator_UI_Lucky_Offer_Window>(facade);
	co_return;
});

const Piggy_Bank_Rests rests([](const Facade& facade) { return Get<Proxy_Lucky_Offer>(facade).IsActive(); });

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& offer = Get<Proxy_Lucky_Offer>(facade);
	if (!offer.GetOffer())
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

const Shop_Cards card([](Facade& facade) -> std::vector<Shop_Card> {
	return {{.id = "lucky_offer",
		.offer = Get<Proxy_Lucky_Offer>(facade).GetOffer(),
		.picture = "offers/cat",
		.title = "#lucky_offer_title"}};
});

// Stands above the two objects that refer to it, since the objects of one file are made from top
// to bottom.
const Product_Kind product({.number = 24,
	.name = "LuckyOffer",
	.source = "lucky_offer",
	.feature = "lucky_offer",
	.offers = {{58, "LuckyOffer"}},
	.window = OfferWindow::LuckyOffer});
const Purchase_Result result({.view = "Offer_UI_Purchase_Completed_Window_Lucky", .products = {&product}});
const After_Purchase bought(product,
	[](Facade& facade, const Executor_Purchase& purchase) { Get<Proxy_Lucky_Offer>(facade).OnOfferBought(purchase); });
}

Date Proxy_Lucky_Offer::GetEnd() const
{
	return data.activationDate + Minutes(data.config.minutesOfActivity);
}

// Ends an expired offer first, because no new message is tried while IsActive is true. Say nothing
// is running and A, B and C have come, with A unsound: A stays unconsumed, B starts the offer and
// is consumed, and C waits for a later start.
void Proxy_Lucky_Offer::RefreshActivation()
{
	// An offer from an earlier run may have expired.
	OnOneSecondHasPassed();
	auto& broadcasts = Get<Proxy_Broadcasts>(facade);
	for (const auto& message : broadcasts.GetPersonalizedBroadcasts(Names_Broadcast::LuckyOffer))
		// The message of the last offer comes again when the game ended before the server knew that it was consumed.
		if (message.id == data.messageId || (!IsActive() && TryToActivate(message)))
			RunInScene(facade, broadcasts.ConsumePersonalizedMessages({message.id}));
}

bool Proxy_Lucky_Offer::TryToActivate(const Broadcast_Vopa_Dto_Client_Side& message)
{
	const auto offers = Extensions_Broadcasts::TryParsePayload<Config_Lucky_Offers>(message);
	if (!offers)
		return false;
	const int group = Get<Proxy_Player_Monetary_Data>(facade).CalculateCurrentPaymentGroup();
	const auto offer = std::ranges::find(offers->paymentGroups, group, &Config_Lucky_Offer::groupNumber);
	// Without a price the offer isn't shown, and its time would run out unseen.
	if (offer == offers->paymentGroups.end() || !IsSound(*offer) ||
		!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(offer->sku))
		return false;
	// Replaces the whole record, so nothing of the last offer remains. The refusals above leave
	// the record as it was.
	data = {.isActive = true,
		.config = *offer,
		.paymentGroup = group,
		.activationDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow(),
		.messageId = message.id};
	// Saved before the caller consumes the message. If the game stops in between, the stored
	// messageId shows at the next start that this message has had its offer.
	SaveAndSynchronize();
	Report(VO_Analytics_Lucky_Offer::Activated, data.config.sku, data.config.diamonds);
	return true;
}

std::optional<Offer> Proxy_Lucky_Offer::GetOffer() const
{
	Offer offer{.purchase = product.Sell(),
		.oldSku = data.config.crossedSku,
		.discount = Format("−{0}%", data.config.discountPercent),
		.end = GetEnd()};
	offer.purchase.diamonds = data.config.diamonds;
	offer.purchase.payload = data.messageId;
	offer.purchase.originalSku = data.config.sku;
	offer.purchase.source = "lucky_offer";
	// IsForSale looks at the filled purchase, so the offer is built first and dropped here if it
	// can't be shown.
	return IsActive() && IsForSale(offer.purchase, facade) ? std::optional(offer) : std::nullopt;
}

// Leaves messageId in the record, because RefreshActivation still needs it to recognise the
// message when it comes again.
void Proxy_Lucky_Offer::End()
{
	data.isActive = false;
	SaveAndSynchronize();
}

void Proxy_Lucky_Offer::OnOfferBought(const Executor_Purchase& purchase)
{
	// A late purchase may belong to an earlier offer than the one that is running.
	if (IsActive() && purchase.payload == data.messageId)
		End();
	// Outside the condition, so that a late purchase is reported too. The sku and the diamonds
	// come from the purchase, as the record may hold another offer by now.
	Report(VO_Analytics_Lucky_Offer::Bought, purchase.originalSku, purchase.diamonds);
}

void Proxy_Lucky_Offer::Report(VO_Analytics_Lucky_Offer::Report what, std::string_view sku, int diamonds) const
{
	SendNotification(what,
		VO_Analytics_Lucky_Offer{Controller_Dravo::TryGetPriceForSku(sku).value_or(0), diamonds, data.paymentGroup});
}
