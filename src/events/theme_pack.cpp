/*
 * Sells a set of packs under a common theme until the end date of a broadcast. Initialize reads
 * the config and the end into memory, while the saved record holds just the theme id and the skus
 * already bought. GetCards joins the two into cards for the shop and the window, and
 * GetUsableCards narrows them to what can still be bought. A purchase carries the theme id as its
 * payload, so OnBought can tell the current theme from an earlier one. GetLook and GetOffer need a
 * config, so callers first make sure that the theme is active.
 */
#include "events/theme_pack.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/calendar.h"
#include "core/time/time_server.h"
#include "lobby/promotions/promotion.h"
#include "platform/net/assets.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/for_sale.h"
#include "shop/offer_card.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "ui/widgets/list_rows.h"

static const Made_At_Start<Proxy_Theme_Pack> themePack;
static const Window_Class<Window_Theme_Pack, Mediator_Theme_Pack_Window> registered;

namespace
{
struct Theme_Looks
{
	// Must not be empty, since GetLook falls back to the first entry.
	std::vector<Theme_Look> looks;

	static void Fields(auto&& field, auto& all) { field("looks", all.looks); }
};

// Returns the end of the broadcast, which back ends write in milliseconds or as text.
std::optional<Date> EndOf(const Broadcast_Vopa_Dto_Client_Side& broadcast)
{
	// Text that is a whole number counts as milliseconds since the Unix epoch, so 86400000 is one
	// day after it. Anything else is read as an ISO date.
	if (const auto milliseconds = ParseInteger(broadcast.finishDate))
		return TimeUtil::UnixMillisecondsToUtcDateTime(*milliseconds);
	const auto end = Date::FromIso(broadcast.finishDate);
	if (!end)
		Logger_Orvane::LogError("A theme pack has no end: " + broadcast.finishDate, Proxy_Theme_Pack::Name);
	return end ? std::optional(end->ToUtc()) : std::nullopt;
}

// Has to run before the hooks below are used, as they find no theme until config is set.
const Before_Lobby preparation("theme_packs", [](Facade& facade) { Get<Proxy_Theme_Pack>(facade).Initialize(); });

const After_Prices step("theme_packs", [](Facade& facade, Lobby_Source) -> Task<> {
	if (!Get<Proxy_Theme_Pack>(facade).GetUsableCards().empty())
		OpenWindowInTurn<Mediator_Theme_Pack_Window>(facade);
	co_return;
});

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& theme = Get<Proxy_Theme_Pack>(facade);
	// Cards exist only while the theme is active, so GetLook has its config below this check.
	// Bought packs count as well, which keeps the icon until the end even when nothing is left to
	// buy.
	if (theme.GetCards().empty())
		return {};
	return {{
		.id = "Mediator_Theme_Pack_Button_Icon",
		.picture = theme.GetLook().icon,
		.open = [&facade] { OpenWindow<Mediator_Theme_Pack_Window>(facade); },
		.end = theme.GetEnd(),
	}};
});

const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	const auto& theme = Get<Proxy_Theme_Pack>(facade);
	if (theme.GetCards().empty())
		return std::nullopt;
	return Shop_Entry{.id = "themePackGift",
		.picture = theme.GetLook().icon,
		.title = theme.GetLook().title,
		.open = [&facade] { OpenWindow<Mediator_Theme_Pack_Window>(facade); },
		.end = theme.GetEnd(),
		.priority = 5};
});

const Shop_Cards cards([](Facade& facade) { return Get<Proxy_Theme_Pack>(facade).GetCards(); });
// Takes only packs that are still to be bought, while the shop above also gets the bought ones,
// marked as such.
const Instant_Pack atShortage(
	PackType::ThemePack, [](Facade& facade) { return Get<Proxy_Theme_Pack>(facade).GetUsableCards(); });

// Each offer name ends in the index of its pack, as GetOffer builds it: the pack at index 2 is
// sold as ThemePack2. The names and that format must change together.
const Product_Kind product({.number = 25,
	.name = "ThemePack",
	.source = "theme_pack",
	.feature = "theme_pack",
	.offers = {{63, "ThemePack0"}, {64, "ThemePack1"}, {65, "ThemePack2"}},
	.window = OfferWindow::ThemePack});
const After_Purchase bought(product,
	[](Facade& facade, const Executor_Purchase& purchase) { Get<Proxy_Theme_Pack>(facade).OnBought(purchase); });
}

void Proxy_Theme_Pack::Initialize()
{
	// Config is set only on success, so a call after a failure tries again and a call after a
	// success does nothing.
	if (config)
		return;
	const auto broadcast = Get<Proxy_Broadcasts>(facade).GetBestMatchBroadcastsByVersion(Names_Broadcast::ThemePack);
	if (!broadcast)
		return;
	auto announced = Extensions_Broadcasts::TryParsePayload<Config_Theme_Pack>(*broadcast);
	const auto end = EndOf(*broadcast);
	const Time_Span age = Get<Proxy_Time_Server>(facade).GetUtcDateNow() -
						  Get<Proxy_Player_Playthrough_Progress>(facade).GetFirstOpenDate();
	// With the default of 24, a player who first opened the game 23 hours ago gets no theme yet,
	// and one at exactly 24 hours does.
	if (!announced || !end || age < Hours(announced->minHoursAfterRegistration))
		return;
	endTime = *end;
	config = std::move(announced);
	// The same theme in a new run keeps its list of bought skus; resetting it would offer those
	// packs again.
	if (data.themePackId == broadcast->id)
		return;
	// A new theme starts with an empty list, so a sku that an earlier theme also used can be
	// bought again.
	data = {broadcast->id, {}};
	Save();
}

// Compares with the server clock on each call, so the theme ends without any step that switches it
// off. At the exact end it is already over.
bool Proxy_Theme_Pack::IsActive() const
{
	return config && endTime > Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

// A look name that the settings don't know gives the first look.
const Theme_Look& Proxy_Theme_Pack::GetLook() const
{
	const auto& looks = LoadRecord<Theme_Looks>("theme_packs")->looks;
	const auto look = std::ranges::find(looks, config->lookName, &Theme_Look::name);
	return look == looks.end() ? looks.front() : *look;
}

bool Proxy_Theme_Pack::HasBought(std::string_view sku) const
{
	return Contains(data.claimStateList, sku);
}

// The index isn't checked and config must be set; GetCards, the caller, ensures both.
Offer Proxy_Theme_Pack::GetOffer(std::size_t index) const
{
	const PackReward& pack = config->packs[index];
	Offer offer{.purchase = product.Sell(Format("ThemePack{0}", index)), .end = endTime};
	if (!pack.discount.empty())
		offer.discount = Format(ToLocalized("#PC_3L_OFF_TG"), pack.discount);
	for (const VO_Purchase_Item& reward : pack.rewards)
		offer.purchase.Add(reward);
	// This sku is what OnBought stores and HasBought looks for.
	offer.purchase.originalSku = pack.sku;
	// The next theme may sell the same product.
	offer.purchase.payload = data.themePackId;
	return offer;
}

std::vector<Shop_Card> Proxy_Theme_Pack::GetCards() const
{
	std::vector<Shop_Card> all;
	if (!IsActive())
		return all;
	const Theme_Look& look = GetLook();
	for (std::size_t i = 0; i < config->packs.size(); ++i)
	{
		const Offer offer = GetOffer(i);
		if (!IsForSale(offer.purchase, facade))
			continue;
		// The id uses the index in the config, so it doesn't shift when another pack is skipped:
		// without pack 1, the cards are 0 and 2. Pictures wrap around, so with two of them pack 2
		// shows the first again. The look needs at least one picture for the remainder to be
		// defined.
		all.push_back({.id = Format("theme_pack/{0}", i),
			.place = Shop_Place::Carousel,
			.priority = 1,
			.offer = offer,
			.isBought = HasBought(offer.purchase.originalSku),
			.picture = look.packs[i % look.packs.size()],
			.title = look.title});
	}
	return all;
}

std::vector<Shop_Card> Proxy_Theme_Pack::GetUsableCards() const
{
	std::vector<Shop_Card> usable = GetCards();
	std::erase_if(usable, [](const Shop_Card& card) { return card.isBought; });
	return usable;
}

// Ignores a late purchase from another theme, and a repeated delivery, which would otherwise add
// the sku twice.
void Proxy_Theme_Pack::OnBought(const Executor_Purchase& purchase)
{
	if (purchase.payload != data.themePackId || HasBought(purchase.originalSku))
		return;
	data.claimStateList.push_back(purchase.originalSku);
	Save();
}

void Window_Theme_Pack::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("scene", scene);
	parts("heading", heading);
	parts("countdown", countdown);
	parts("packs", packs);
	parts("pack", pack);
}

Mediator_Theme_Pack_Window::Mediator_Theme_Pack_Window(Window_Theme_Pack& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// Builds the rows anew while the window is open, so that cards follow changes in what is sold
	// or bought.
	Hear(OffersChanged, WhileOpen([this] { ShowPacks(); }));
}

void Mediator_Theme_Pack_Window::Show()
{
	const auto& theme = Get<Proxy_Theme_Pack>(facade);
	// The icon is updated once a second, so it may be tapped after the end.
	if (!theme.IsActive())
		return;
	_window->scene.SetText(theme.GetLook().scene);
	_window->heading.SetText(ToLocalized(theme.GetLook().title));
	// Closes the window when the theme ends, since IsActive turns false at that moment and there
	// would be no cards to show.
	_window->countdown->Start(theme.GetEnd(), [this] { Close({}); });
	ShowPacks();
	Open();
}

void Mediator_Theme_Pack_Window::ShowPacks() const
{
	ShowRows<Offer_Card>(_window->packs, _window->pack, Get<Proxy_Theme_Pack>(facade).GetCards(),
		[](Offer_Card& pack, const Shop_Card& card) { pack.Show(card); });
}
