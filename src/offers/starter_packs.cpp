/*
 * Sells three introductory packs, which become due as the player's time in the game grows. The
 * three proxies share the logic of Starter_Pack and differ in the Kind they are given. The lobby
 * step and a shortage call TryToStartOne, which starts at most one pack and ends the earlier ones.
 * The icon, the cards and the window then find the running pack through FindActive, and a purchase
 * goes back to the proxy of its product, which marks the pack as bought.
 */
#include "offers/starter_packs.h"

#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "events/seasonal_offer.h"
#include "lobby/promotions/promotion.h"
#include "player/playthrough_profile.h"
#include "shop/for_sale.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "story/choices/story_prices.h"
#include "story/scene/story_menus.h"
#include "wallet/product_catalogue.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Starter_Pack> firstDay;
static const Made_At_Start<Proxy_Three_Day_Starter_Pack> thirdDay;
static const Made_At_Start<Proxy_Seven_Day_Starter_Pack> seventhDay;
static const Window_Class<Window_UI_Starter_Pack_Promo, Mediator_UI_Starter_Pack_Promo_Window> registered;

namespace
{
// The lobby opens the window by itself at most this often.
constexpr Time_Span shown_every = std::chrono::minutes(3);

// The default values of the later packs. These have no upper limit for the player's time in the game or his diamonds.
template <int days>
struct Config_Later_Starter_Pack : Config_Starter_Pack
{
	// The parameter counts full days that have passed: 2 gives 48 hours, the beginning of the
	// third day, and 6 gives 144 hours, the beginning of the seventh.
	Config_Later_Starter_Pack()
	{
		duration = 72;
		minHoursAfterRegistration = days * 24;
		maxHoursAfterRegistration = maxDiamonds = std::numeric_limits<int>::max();
	}
};

template <typename Config>
std::optional<Config_Starter_Pack> Read(const Broadcast_Vopa_Dto_Client_Side& broadcast)
{
	// Parsing as Config applies that type's own defaults. Returning the base type loses nothing,
	// because the later type adds no fields, and it gives the kinds one common reader signature.
	return Extensions_Broadcasts::TryParsePayload<Config>(broadcast);
}

const Product_Kind first_product({.number = 8,
	.name = "StarterPack",
	.source = "starter_pack",
	.feature = "starterpack",
	.offers = {{49, "StarterPack"}},
	.window = OfferWindow::StarterPack});
const Product_Kind second_product({.number = 27,
	.name = "ThreeDayStarterPack",
	.source = "three_day_starter_pack",
	.feature = "threedaystarterpack",
	.offers = {{66, "ThreeDayStarterPack"}},
	.window = OfferWindow::ThreeDayStarterPack});
const Product_Kind third_product({.number = 28,
	.name = "SevenDayStarterPack",
	.source = "seven_day_starter_pack",
	.feature = "sevendaystarterpack",
	.offers = {{67, "SevenDayStarterPack"}},
	.window = OfferWindow::SevenDayStarterPack});

// Code below recognises the first-day pack by the address of this object, so a copy of it wouldn't
// be taken for the same kind.
const Starter_Pack::Kind first_day{"strpck", Names_Broadcast::StarterPack, Read<Config_Starter_Pack>,
	"offers/evening_bag", "#starter_pack_title", "Mediator_UI_Starter_Pack_Button", first_product};
const Starter_Pack::Kind third_day{"tdstrpck", Names_Broadcast::ThreeDayStarterPack, Read<Config_Later_Starter_Pack<2>>,
	"offers/carpet_bag", "#three_day_pack_title", "Mediator_UI_Three_Day_Starter_Pack_Button", second_product};
const Starter_Pack::Kind seventh_day{"sdstrpck", Names_Broadcast::SevenDayStarterPack,
	Read<Config_Later_Starter_Pack<6>>, "offers/trunk", "#seven_day_pack_title",
	"Mediator_UI_Seven_Day_Starter_Pack_Button", third_product};

// The latest one first.
std::array<Starter_Pack*, 3> AllPacks(const Facade& facade)
{
	// Other methods rely on this order: CanStart treats the packs before its own as later ones,
	// and TryToStart ends those after it.
	return {&Get<Proxy_Seven_Day_Starter_Pack>(facade), &Get<Proxy_Three_Day_Starter_Pack>(facade),
		&Get<Proxy_Starter_Pack>(facade)};
}

const After_Prices step("starter_packs", [](Facade& facade, Lobby_Source) -> Task<> {
	// A pack from an earlier run may have expired.
	if (auto* pack = Starter_Pack::FindActive(facade))
		pack->OnOneSecondHasPassed();
	// Trying the latest first gives a player who qualifies for several packs the latest of them.
	// It also ends the others.
	Starter_Pack::TryToStartOne(facade);
	// ShouldShowAgain comes last because a true result already counts as a showing.
	if (auto* pack = Starter_Pack::FindActive(facade); pack && pack->ShouldShowAgain())
		OpenWindowInTurn<Mediator_UI_Starter_Pack_Promo_Window>(facade);
	co_return;
});

// Opens only a pack that starts now. One that is already on sale has a card in the instant offer.
const Shortage_Help atShortage("starter_packs", [](Facade& facade, const VO_Not_Enough_Resource& lack) {
	// The packs hold only diamonds and keys, so another shortage is turned away before
	// TryToStartOne can change any record. The earliest pack is tried first here, which leaves the
	// later ones for another time.
	const bool isInThem = lack.type == ResourceType::Diamonds || lack.type == ResourceType::Keys;
	if (!isInThem || !Starter_Pack::TryToStartOne(facade, true))
		return false;
	OpenWindow<Mediator_UI_Starter_Pack_Promo_Window>(facade);
	return true;
});

const Offer_Before_Paying beforePaying(ShowStarterPackFirst);

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto* pack = Starter_Pack::FindActive(facade);
	// An active pack that can't be sold at the moment gets no icon.
	if (!pack || !pack->GetOffer())
		return {};
	return {{
		.id = pack->kind.icon,
		.picture = pack->kind.picture,
		.open = [&facade] { OpenWindow<Mediator_UI_Starter_Pack_Promo_Window>(facade); },
		.start = pack->data.startDate,
		.end = pack->GetEnd(),
		.asksForAttention = true,
		.isSeenIn = {Mediator_Lobby_Window::Name, Mediator_Story_Menu_Hiding::Name},
	}};
});

std::vector<Shop_Card> FindCards(Facade& facade)
{
	const auto* pack = Starter_Pack::FindActive(facade);
	if (!pack)
		return {};
	// The offer may be empty although the pack is active; FindCard checks for that.
	const Shop_Card card{
		.id = pack->kind.icon, .offer = pack->GetOffer(), .picture = pack->kind.picture, .title = pack->kind.title};
	if (&pack->kind == &first_day)
		return {card};
	// The later packs appear a second time, among the events. Their ordinary card stays in front,
	// where FindCard takes it.
	Shop_Card amongEvents = card;
	amongEvents.place = Shop_Place::Events;
	return {card, amongEvents};
}
const Shop_Cards cards(FindCards);
const Instant_Pack inInstantOffer(PackType::StarterPack, FindCards);

template <typename Pack>
void OnBought(Facade& facade, const Executor_Purchase&)
{
	if (auto* pack = Find<Pack>(facade))
		pack->OnBought();
}
const After_Purchase boughtFirst(first_product, OnBought<Proxy_Starter_Pack>);
const After_Purchase boughtSecond(second_product, OnBought<Proxy_Three_Day_Starter_Pack>);
const After_Purchase boughtThird(third_product, OnBought<Proxy_Seven_Day_Starter_Pack>);
}

Proxy_Starter_Pack::Proxy_Starter_Pack(Facade& facade) : Starter_Pack(Name, first_day, facade) {}
Proxy_Three_Day_Starter_Pack::Proxy_Three_Day_Starter_Pack(Facade& facade) : Starter_Pack(Name, third_day, facade) {}
Proxy_Seven_Day_Starter_Pack::Proxy_Seven_Day_Starter_Pack(Facade& facade) : Starter_Pack(Name, seventh_day, facade) {}

Starter_Pack* Starter_Pack::FindActive(const Facade& facade)
{
	const auto packs = AllPacks(facade);
	// Should two packs be active, the later one wins. Callers must expect null when none is.
	const auto active = std::ranges::find_if(packs, &Starter_Pack::IsActive);
	return active == packs.end() ? nullptr : *active;
}

bool Starter_Pack::TryToStartOne(const Facade& facade, bool earliestFirst)
{
	auto packs = AllPacks(facade);
	if (earliestFirst)
		std::ranges::reverse(packs);
	// Stops at the first pack that starts. Packs tried before it may still have changed, since
	// TryToStart ends one whose player is too old for it.
	return std::ranges::any_of(packs, &Starter_Pack::TryToStart);
}

bool Starter_Pack::CanStart() const
{
	if (WasActivated() || Get<Proxy_Seasonal_Offer>(facade).IsActive())
		return false;
	// Only later packs block this one: the third-day pack can't start once the seventh-day pack
	// has, but it may follow an unbought first-day pack.
	for (const Starter_Pack* other : AllPacks(facade))
	{
		if (other == this)
			break;
		if (other->WasActivated())
			return false;
	}
	// Buying the first-day pack rules out the later ones as well.
	return !Get<Proxy_Starter_Pack>(facade).WasBought();
}

bool Starter_Pack::IsAnnounced()
{
	// The broadcast is read only once, so that its faults are logged only once.
	if (std::exchange(isRead, true))
		return announced.has_value();
	announced.reset();
	const auto broadcasts = Get<Proxy_Broadcasts>(facade).GetBroadcasts(kind.broadcast);
	// Only the first broadcast of the kind is considered; if it is unusable, the pack isn't
	// announced.
	if (!broadcasts.empty())
		announced = kind.read(broadcasts.front());
	if (!announced)
		return false;
	// The content is checked on the purchase that would be sold, so this check and GetOffer use
	// the same conversion.
	const bool isSound = Extensions_Broadcasts::IsSound(
		{
			Controller_Dravo::LacksPrice(announced->sku),
			{announced->duration <= 0, "Duration should be greater than zero"},
			LacksContent(CreateExecutor_Purchase(*announced).GetItems()),
		},
		kind.broadcast);
	if (!isSound)
		announced.reset();
	return isSound;
}

bool Starter_Pack::TryToStart()
{
	// CanStart goes first, so no broadcast is read, and no fault logged, for a pack that couldn't
	// start anyway.
	if (!CanStart() || !IsAnnounced())
		return false;
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	const Time_Span age = now - profile.GetFirstOpenDate();
	// Reaching the upper limit finishes the pack. The conditions further down change nothing, so
	// the pack is tried again later.
	if (age >= Hours(announced->maxHoursAfterRegistration))
	{
		End();
		return false;
	}
	// The limits themselves still qualify: with a minimum of 48 hours, an age of 47 hours is
	// refused and 48 is accepted, and owning exactly maxDiamonds is allowed.
	if (age < Hours(announced->minHoursAfterRegistration) ||
		profile.totalDiamondsSpent() < announced->minSpentDiamonds ||
		Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds() > announced->maxDiamonds ||
		!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(announced->sku))
		return false;

	// The earlier packs are ended first. If the game is killed before this pack has started, it starts the next time.
	const auto packs = AllPacks(facade);
	// The + 1 skips this pack. For the third-day pack only the first-day one follows; for the
	// first-day pack none does. This needs the pack to be in AllPacks.
	for (auto earlier = std::ranges::find(packs, this) + 1; earlier != packs.end(); ++earlier)
		if (!(*earlier)->IsFinished())
			(*earlier)->End();
	// The settings are copied into the record, so from now on the offer is built from data.config
	// and not from the broadcast.
	data = {*announced, Status::Started, now};
	SaveAndSynchronize();
	if (&kind == &first_day)
		SendNotification(Proxy_Starter_Pack::OnStarterPackStarted);
	return true;
}

void Starter_Pack::End()
{
	data.status = Status::Finished;
	SaveAndSynchronize();
}

void Starter_Pack::OnBought()
{
	if (WasBought())
		return;
	// This also replaces Finished, so a purchase that arrives after the pack has ended still
	// counts as bought.
	data.status = Status::Bought;
	SaveAndSynchronize();
	if (&kind == &first_day)
		SendNotification(Proxy_Starter_Pack::OnStarterPackBought);
}

Time_Span Starter_Pack::GetTimeSinceStarted() const
{
	// Without a start the date has no meaning, so the result is zero.
	return WasActivated() ? Get<Proxy_Time_Server>(facade).GetUtcDateNow() - data.startDate : Time_Span();
}

bool Starter_Pack::ShouldShowAgain()
{
	const Date now = DeviceUtcNow();
	// After a showing at 12:00:00, 12:02:59 is too early and 12:03:00 is enough. The date moves
	// only when the answer is true, so refused attempts don't prolong the wait.
	if (now - lastShown < shown_every)
		return false;
	lastShown = now;
	return true;
}

Executor_Purchase Starter_Pack::CreateExecutor_Purchase(const Config_Starter_Pack& config) const
{
	// Takes the settings as a parameter because IsAnnounced needs the purchase before they are
	// stored in data.
	Executor_Purchase purchase = kind.product.Sell();
	purchase.diamonds = config.diamonds;
	purchase.keys = config.keys;
	purchase.originalSku = config.sku;
	return purchase;
}

std::optional<Offer> Starter_Pack::GetOffer() const
{
	Offer offer{.purchase = CreateExecutor_Purchase(data.config), .end = GetEnd()};
	if (!IsActive() || !IsForSale(offer.purchase, facade))
		return std::nullopt;
	// The full price is given for comparison only if the store has a price for that sku.
	if (Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(data.config.fullPriceSku))
		offer.oldSku = data.config.fullPriceSku;
	// A discount of 40 is shown as "40%"; zero or less shows none.
	if (data.config.discount > 0)
		offer.discount = Format("{0}%", data.config.discount);
	return offer;
}

bool ShowStarterPackFirst(Facade& facade)
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	std::vector<std::string>& shownIn = profile.data.OpenBookSubscriptions;
	const auto* pack = Find<Proxy_Starter_Pack>(facade);
	// The window comes at most once for each book, and only while the first-day pack can be
	// bought.
	if (Contains(shownIn, profile.GetLastPlayedBookId()) || !pack || !pack->GetOffer())
		return false;
	// The book is noted only when the window is about to open, so a book played without an offer
	// keeps its turn.
	shownIn.push_back(profile.GetLastPlayedBookId());
	profile.Save();
	OpenWindow<Mediator_UI_Starter_Pack_Promo_Window>(facade);
	return true;
}

std::optional<Shop_Card> Mediator_UI_Starter_Pack_Promo_Window::FindCard() const
{
	const auto cards = FindCards(facade);
	// None both without an active pack and with one that can't be sold now.
	return cards.empty() || !cards.front().offer ? std::nullopt : std::optional(cards.front());
}
