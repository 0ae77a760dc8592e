/*
 * Sells a discount and packs of diamonds around a series of novel releases. Broadcasts are parsed
 * into festivals, and the proxy works out from the language, the server's time and the player's
 * profile which novel is current and what is for sale. It stores only the festivals, so its
 * answers can change from one call to the next. OpenNovelFestival turns these answers into a
 * window, and windows whose time runs out call it again to find their successor. A purchase
 * carries its promises in its payload, and OnOfferBought writes them into the profile. Code that
 * uses the current release must first make sure that there is one, usually through
 * IsFestivalActive.
 */
#include "events/novel_festival.h"

#include "assets/asset_helper.h"
#include "assets/localization.h"
#include "books/exclusive_event.h"
#include "books/loaded_books.h"
#include "broadcasts/broadcasts.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/time_markers.h"
#include "core/time/time_server.h"
#include "lobby/loading/cache_maintenance.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/loading/lobby_reload.h"
#include "lobby/promotions/promotion.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/for_sale.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"

#include <ranges>

// Announces the festival when the player enters the lobby.
class Command_Announce_Novel_Festival : public Command<>
{
public:
	explicit Command_Announce_Novel_Festival(Facade& facade)
		: Command(Command_On_Lobby_Loading_Completed::LobbyEntered, facade)
	{}

	void Execute() override { RunInScene(facade, Announce(*SceneRoot().GetDown<Window_UI_Lobby>(true), facade)); }

private:
	// The coroutine ends with the lobby, its first parameter.
	static Task<> Announce(Window_UI_Lobby& lobby, Facade& facade);
};

static const Made_At_Start<Proxy_Novel_Festival> novelFestival;
static const Made_At_Start<Command_Announce_Novel_Festival> announce;
static const Component_Class<Novel_Festival_Scene> scene;
static const Window_Class<Window_UI_Novel_Promo, Mediator_UI_Novel_Promo_Window> promo;
static const Window_Class<Window_UI_Novel_Not_Purchased_Discount, Mediator_UI_Novel_Not_Purchased_Discount_Window>
	discount;
static const Window_Class<Window_UI_Novel_Purchased_Discount, Mediator_UI_Novel_Purchased_Discount_Window> special;
static const Window_Class<Window_UI_Novel_Cooldown, Mediator_UI_Novel_Cooldown_Window> cooldown;
static const Window_Class<Window_UI_Novel_Released, Mediator_UI_Novel_Released_Window> released;
// Names all five windows that are registered above. A further festival window has to be added here
// as well.
static const End_With_Lobby end({Mediator_UI_Novel_Cooldown_Window::Name,
	Mediator_UI_Novel_Not_Purchased_Discount_Window::Name, Mediator_UI_Novel_Purchased_Discount_Window::Name,
	Mediator_UI_Novel_Released_Window::Name, Mediator_UI_Novel_Promo_Window::Name});

namespace
{
constexpr char discount_sku[] = "com.orvane.quillmere.festival_discount_and_diamonds";
constexpr char special_sku[] = "com.orvane.quillmere.festival_diamonds";

// What a purchase promises besides the diamonds, however late it is delivered.
struct Festival_Purchase
{
	// What the player's profile then has as bought.
	std::vector<std::string> promised;
	// The price when the offer was made. The result window reads it from here, so it doesn't need
	// a running festival. 0 hides the ribbon.
	int bookPrice = 0;
	Config_Novel novel;

	static void Fields(auto&& field, auto& purchase)
	{
		// These names are the keys inside the payload. After a renaming, a purchase that was made
		// earlier but is delivered later would lose the value.
		field("promised", purchase.promised);
		field("bookPrice", purchase.bookPrice);
		field("novel", purchase.novel);
	}
};

// Checks the rewards of both offers together, so one bad reward makes ReadBroadcasts drop the
// whole festival.
bool IsSound(const Config_Novel_Festival& config)
{
	return Extensions_Broadcasts::IsSound({LacksContent({{VO_Purchase_Item::Type::Diamonds, config.discountOfferReward},
											  {VO_Purchase_Item::Type::Diamonds, config.specialOfferReward}})},
		Proxy_Novel_Festival::Name);
}

// Adds the leading zeros that people leave out of a date, as in "8.7.2027 6:00".
std::string WithNoughts(std::string_view date)
{
	// For i = 0, i - 1 wraps round to the largest size_t. That fails the test against the size and
	// counts as no digit, so the start of the text needs no special case.
	const auto isDigit = [&](std::size_t i) { return i < date.size() && date[i] >= '0' && date[i] <= '9'; };
	std::string full;
	for (std::size_t i = 0; i < date.size(); ++i)
	{
		// Only a digit without a digit on either side gets a zero: "8.7.2027 6:00" becomes
		// "08.07.2027 06:00", while "2027" and "00" stay as they are.
		if (isDigit(i) && !isDigit(i - 1) && !isDigit(i + 1))
			full += '0';
		full += date[i];
	}
	return full;
}

// The lobby may not know the book yet.
Task<> ShowCover(Image image, std::string bookId, const Facade& facade)
{
	// Empties the image first, so that no earlier cover is seen while the bundle loads or after a
	// failure.
	image.Show({});
	// Splits the id into letters and a number: "abc12" gives "abc" and 12. An id that doesn't
	// match, or whose number can't be parsed, ends in the log and leaves the image empty.
	const auto parts = MatchText(bookId, "([a-zA-Z]+)([0-9]+)");
	const auto number = parts.empty() ? std::nullopt : ParseInt(parts[2]);
	if (!number)
		co_return Logger_Orvane::LogError("Book id is not match for regex " + bookId);
	// Only the fields that are set here are known. They serve to work out the name of the bundle
	// without the book's real manifest.
	Manifest_Localized_Book book;
	book.bookId = parts[1];
	book.bookInSeries = *number;
	book.isExclusiveCollectionBook = true;
	const std::string name = BookCovers::GetLoadingAndPreviewCoversBundleName(book);
	const Bundle bundle = co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).LoadAndReturnBundle(name);
	if (!bundle)
		co_return Logger_Orvane::LogError("Cannot get book cover for book " + bookId);
	const Picture cover = co_await bundle.LoadAsync<Packed_Picture>("loading.png");
	// The bundle may go only after the picture has been loaded from it.
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(name);
	image.Show(cover);
}

const Piggy_Bank_Rests rests([](const Facade& facade) { return Get<Proxy_Novel_Festival>(facade).HasOffer(); });

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& festival = Get<Proxy_Novel_Festival>(facade);
	if (!festival.IsFestivalActive())
		return {};
	// At most one of the two offers exists, so the order of the questions doesn't change the
	// result. Without an offer the icon has no end of its own; it goes when IsFestivalActive turns
	// false.
	auto offer = festival.GetDiscountOffer();
	if (!offer)
		offer = festival.GetSpecialOffer();
	return {{.id = "Mediator_UI_Novell_Festivall_Button",
		.picture = "events/paper_boat_lit",
		.open = [&facade] { OpenNovelFestival(facade); },
		.start = festival.GetCurrentRelease()->releaseDate,
		.end = offer ? offer->end : Date::Forever()}};
});

const Product_Kind discount_product({.number = 6,
	.name = "NovelFestivalDiamondsAndDiscount",
	.source = "novel_festival",
	.feature = "festival",
	.offers = {{21, "NovelFestivalDiamondsAndDiscount"}},
	.window = OfferWindow::NovelFestivalNotPurchasedDiscount});
const Product_Kind special_product({.number = 5,
	.name = "NovelFestivalDiamonds",
	.source = "novel_festival",
	.feature = "festival",
	.offers = {{20, "NovelFestivalDiamonds"}},
	.window = OfferWindow::NovelFestivalPurchasedDiscount});

void OnOfferBought(Facade& facade, const Executor_Purchase& purchase)
{
	Get<Proxy_Novel_Festival>(facade).OnOfferBought(purchase);
}
// Both products share one handler, which tells them apart by purchase.product.
const After_Purchase discountBought(discount_product, OnOfferBought);
const After_Purchase diamondsBought(special_product, OnOfferBought);

const Purchase_Result result({.view = "Festival_UI_Purchase_Completed_Window_Novel",
	.products = {&discount_product, &special_product},
	.fill = [](View_Parts& view, const Executor_Purchase& purchase, bool isFailed, Facade&) {
		Node ribbon;
		Text price;
		view("ribbon", ribbon);
		view("priceText", price);
		const auto bought = json::ReadRecord<Festival_Purchase>(purchase.payload);
		// The ribbon announces the lower book price, so it needs a successful purchase of the
		// discount and a price above 0. A payload that can't be read hides it and leaves the price
		// blank.
		ribbon.SetActive(bought && bought->bookPrice > 0 && !isFailed && purchase.product == discount_product);
		price.SetText(bought ? std::to_string(bought->bookPrice) : "");
	}});
}

void Config_Novel::AfterReading()
{
	const std::string text = WithNoughts(releaseDateUtc);
	// The patterns go from the most exact to the shortest, and the first that fits wins.
	// "15.07.2027 12:00" has no seconds, so it fails the first and is read by the second.
	for (const char* pattern : {"dd.MM.yyyy HH:mm:ss", "dd.MM.yyyy HH:mm", "dd.MM.yyyy"})
		if (const auto date = Date::FromText(text, pattern))
		{
			releaseDate = *date;
			return;
		}
	Logger_Orvane::LogError("Cannot parse release date " + releaseDateUtc);
	// Such a novel sorts before those with a real date and counts as released. The next novel to
	// come out therefore replaces it, and if it stands alone, its offer has long ended.
	releaseDate = Date(1, Date::Kind::utc);
}

void Config_Novel_Festival::AfterReading()
{
	// GetCurrentRelease searches this list by halves and GetNextRelease steps to the neighbour, so
	// both depend on the order. Each novel's releaseDate must have been worked out before this
	// sort.
	std::ranges::sort(novelReleases, {}, &Config_Novel::releaseDate);
}

void Proxy_Novel_Festival::ReadBroadcasts()
{
	// The getters return pointers into this vector. They are invalid after this call, so nobody
	// may keep one until later, for example across a co_await.
	_novelFestivals.clear();
	for (const auto& broadcast : Get<Proxy_Broadcasts>(facade).GetBroadcasts(Names_Broadcast::NovelFestival))
		if (auto config = Extensions_Broadcasts::TryParsePayload<Config_Novel_Festival>(broadcast);
			config && IsSound(*config))
			_novelFestivals.push_back({broadcast.id, std::move(*config)});
}

const VO_Novel_Festival* Proxy_Novel_Festival::GetNovelFestivalForCurrentLanguage() const
{
	// The first festival that lists the language wins, whatever the case of the letters. The
	// language is asked for on each call, so a change of language can change the festival.
	const auto festival = std::ranges::find_if(_novelFestivals, [&](const VO_Novel_Festival& one) {
		const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
		return std::ranges::any_of(
			one.config.languages, [&](const std::string& code) { return EqualsIgnoreCase(code, language); });
	});
	return festival == _novelFestivals.end() ? nullptr : &*festival;
}

const Config_Novel* Proxy_Novel_Festival::GetCurrentRelease() const
{
	const auto* festival = GetNovelFestivalForCurrentLanguage();
	if (!festival)
		return nullptr;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	const auto& releases = festival->config.novelReleases;
	// Finds the first release after now; the one before it is current. With releases on days 1, 4
	// and 7, day 5 gives day 7 here and day 4 as the present novel. A novel whose date is exactly
	// now counts as released.
	const auto next = std::ranges::upper_bound(releases, now, {}, &Config_Novel::releaseDate);
	// Holds before the first release and also for an empty list.
	if (next == releases.begin())
		return nullptr;
	const Config_Novel& present = *std::prev(next);
	// While another novel is to come, the present one stays current even if its offer is bought or
	// has run out. The windows then have something to show until the next release.
	if (next != releases.end())
		return &present;
	// The festival ends with the last thing that it has to sell.
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// The profile is asked directly because IsSpecialOfferBought calls GetCurrentRelease and would
	// recurse without end. The same holds for any helper used here. A discount bought during the
	// last novel also marks that novel's diamonds, so it makes hasAll true at once.
	const bool hasAll = IsFestivalDiscountBought() && profile.IsNovelFestivalDiscountBought(GetSpecialOfferId(present));
	// The product that this player could still buy. If it has no price, the last novel has nothing
	// to sell and the festival counts as over.
	const char* sku = IsFestivalDiscountBought() ? special_sku : discount_sku;
	const bool isOver = hasAll || GetOfferEnd(present) <= now || !Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(sku);
	return isOver ? nullptr : &present;
}

const Config_Novel* Proxy_Novel_Festival::GetNextRelease() const
{
	const Config_Novel* present = GetCurrentRelease();
	// A present novel implies a festival, so the pointer can be used. The last novel has no
	// neighbour, which keeps present + 1 inside the vector.
	if (!present || present == &GetNovelFestivalForCurrentLanguage()->config.novelReleases.back())
		return nullptr;
	return present + 1;
}

bool Proxy_Novel_Festival::IsFestivalActive() const
{
	// True also guarantees that GetCurrentRelease and the festival aren't null at that moment.
	// Callers rely on this when they dereference them.
	return Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() > 1 && GetCurrentRelease();
}

bool Proxy_Novel_Festival::IsFestivalStarted() const
{
	// Stored under the festival's id, so a new festival begins as not started, even for a player
	// who saw an earlier one.
	return GetCurrentRelease() &&
		   Get<Proxy_Player_Playthrough_Progress>(facade).IsPromoWindowViewed(GetNovelFestivalForCurrentLanguage()->id);
}

void Proxy_Novel_Festival::SetFestivalStarted()
{
	const auto* festival = GetNovelFestivalForCurrentLanguage();
	// Both the promo window and OpenNovelFestival call this. The check keeps the second call from
	// sending the analytics again.
	if (!festival || IsFestivalStarted())
		return;
	Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(festival->id);
	SendNotification(AnalyticsNovelFestivalStarted);
}

bool Proxy_Novel_Festival::IsFestivalBookLoaded() const
{
	const Config_Novel* novel = GetCurrentRelease();
	// Find gives null where there are no loaded books, which counts as not loaded.
	const auto* books = Find<Proxy_Loaded_Lobby_Books>(facade);
	return novel && books && books->GetDataForBookIdOrNull(novel->bookId);
}

// The caller must have made sure that a release is current. The offers do so through
// IsFestivalActive.
int Proxy_Novel_Festival::GetNovelPriceWithDiscount() const
{
	const auto* books = Find<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book novel = books ? books->GetDataForBookIdOrNull(GetCurrentRelease()->bookId) : nullptr;
	if (!novel)
		return GetNovelFestivalForCurrentLanguage()->config.bookPriceWithDiscount;
	return BookIsBought(*novel) ? 0 : novel->bookManifest.offerDiamondsPrice;
}

bool Proxy_Novel_Festival::IsFestivalDiscountBought() const
{
	const auto* festival = GetNovelFestivalForCurrentLanguage();
	return festival && Get<Proxy_Player_Playthrough_Progress>(facade).IsNovelFestivalDiscountBought(festival->id);
}

bool Proxy_Novel_Festival::IsSpecialOfferBought() const
{
	const Config_Novel* novel = GetCurrentRelease();
	return novel &&
		   Get<Proxy_Player_Playthrough_Progress>(facade).IsNovelFestivalDiscountBought(GetSpecialOfferId(*novel));
}

std::string Proxy_Novel_Festival::GetSpecialOfferId(const Config_Novel& novel) const
{
	// For festival "f7" and novel "abc12" this is "f7:abc12". The profile keeps it beside plain
	// festival and novel ids, and the festival's part separates the same novel in two festivals.
	// With another format, diamonds already bought would be offered again.
	return GetNovelFestivalForCurrentLanguage()->id + ":" + novel.bookId;
}

Date Proxy_Novel_Festival::GetOfferEnd(const Config_Novel& novel) const
{
	const Config_Novel_Festival& config = GetNovelFestivalForCurrentLanguage()->config;
	// Counted from the release, not from the purchase of the discount. With durations of 24 and
	// 48, a novel released on the 15th at 12:00 has its offer until the 16th at 12:00, or until
	// the 17th with the discount.
	return novel.releaseDate +
		   Hours(IsFestivalDiscountBought() ? config.specialOfferDuration : config.discountOfferDuration);
}

std::optional<Offer> Proxy_Novel_Festival::GetDiscountOffer() const
{
	if (!IsFestivalActive() || IsFestivalDiscountBought())
		return std::nullopt;
	// The festival's id must come first in promised, since OnOfferBought looks at the front to see
	// whether the purchase is new.
	const auto& [id, config] = *GetNovelFestivalForCurrentLanguage();
	// This offer contains the diamonds for the current novel, so they count as bought as well.
	std::vector<std::string> promised = {id, GetSpecialOfferId(*GetCurrentRelease())};
	// Adds the novels still to come as well, since the discount holds for the whole festival.
	// Three novels make five entries in all.
	std::ranges::transform(config.novelReleases, std::back_inserter(promised), &Config_Novel::bookId);
	return MakeOffer(discount_product.Sell(), discount_sku, config.discountOfferReward, std::move(promised));
}

std::optional<Offer> Proxy_Novel_Festival::GetSpecialOffer() const
{
	// The diamonds wait until the lobby has the novel. Until then OpenNovelFestival shows the
	// window that reloads the lobby.
	if (!IsFestivalActive() || !IsFestivalDiscountBought() || IsSpecialOfferBought() || !IsFestivalBookLoaded())
		return std::nullopt;
	return MakeOffer(special_product.Sell(), special_sku,
		GetNovelFestivalForCurrentLanguage()->config.specialOfferReward, {GetSpecialOfferId(*GetCurrentRelease())});
}

std::optional<Offer> Proxy_Novel_Festival::MakeOffer(
	Executor_Purchase purchase, std::string_view sku, int diamonds, std::vector<std::string> promised) const
{
	const Config_Novel& novel = *GetCurrentRelease();
	const Date end = GetOfferEnd(novel);
	// An offer that ends exactly now is already over. HasPrice keeps out a product that couldn't
	// be shown with a price.
	if (end <= Get<Proxy_Time_Server>(facade).GetUtcDateNow() || !Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(sku))
		return std::nullopt;
	purchase.originalSku = sku;
	purchase.diamonds = diamonds;
	// Copies the promises, the price and the novel into the purchase. It can then be honoured
	// after the release has changed or the broadcast has gone.
	purchase.payload = json::WriteRecord(Festival_Purchase{std::move(promised), GetNovelPriceWithDiscount(), novel});
	purchase.source = "novel_info_popup";
	return Offer{.purchase = std::move(purchase), .end = end};
}

void Proxy_Novel_Festival::OnOfferBought(const Executor_Purchase& purchase)
{
	const auto bought = json::ReadRecord<Festival_Purchase>(purchase.payload);
	// Without promises there is nothing to record, and front() below needs at least one entry.
	if (!bought || bought->promised.empty())
		return;
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// The same purchase may be delivered twice.
	const bool isNew = !profile.IsNovelFestivalDiscountBought(bought->promised.front());
	// isNew has to be read before this loop, because the loop marks the very id that it looks up.
	// Marking everything again on a second delivery also completes a record that was left
	// unfinished.
	for (const std::string& id : bought->promised)
		profile.SetFestivalDiscountBought(id);
	const bool isDiscount = purchase.product == discount_product;
	// Sent on a repeated delivery too, unlike the analytics below, which would count the purchase
	// twice.
	if (isDiscount)
		SendNotification(Proxy_Exclusive_Collection_Event::DiscountBought);
	if (isNew)
		SendNotification(
			isDiscount ? AnalyticsFestivalDiscountBought : AnalyticsFestivalSpecialOfferBought, bought->novel);
}

void OpenNovelFestival(Facade& facade)
{
	auto& festival = Get<Proxy_Novel_Festival>(facade);
	if (!festival.IsFestivalActive())
		return;
	festival.SetFestivalStarted();
	// Runs from what can be bought to what can only be waited for. When the discount has run out
	// unbought, or the diamonds are taken, a loaded novel leads to the countdown and one that the
	// lobby lacks to the reload.
	if (festival.GetDiscountOffer())
		OpenWindow<Mediator_UI_Novel_Not_Purchased_Discount_Window>(facade);
	else if (festival.GetSpecialOffer())
		OpenWindow<Mediator_UI_Novel_Purchased_Discount_Window>(facade);
	else if (festival.IsFestivalBookLoaded())
		OpenWindow<Mediator_UI_Novel_Cooldown_Window>(facade);
	else
		OpenWindow<Mediator_UI_Novel_Released_Window>(facade);
}

Task<> Command_Announce_Novel_Festival::Announce([[maybe_unused]] Window_UI_Lobby& lobby, Facade& facade)
{
	// Read before the wait, as the lobby may be marked as shown by the time it ends.
	const bool isFirstLobby = !Mediator_Lobby_Window::shownAtLeastOnce;
	// The broadcasts may come later than the lobby.
	co_await Get<Proxy_Broadcasts>(facade).Initialize();
	const auto& festival = Get<Proxy_Novel_Festival>(facade);
	if (!festival.IsFestivalActive())
		co_return;
	// The promo window comes until the festival has been started. After that the offer opens by
	// itself only in the first lobby since the program started, and only if there is something to
	// buy.
	if (!festival.IsFestivalStarted())
		OpenWindowInTurn<Mediator_UI_Novel_Promo_Window>(facade);
	else if (isFirstLobby && festival.HasOffer())
		Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([&facade] { OpenNovelFestival(facade); });
}

void Novel_Festival_Scene::Parts(View_Parts& parts)
{
	parts("title", header);
	parts("message", description);
	// A scene may lack the cover or the button, so Show tests both before it uses them.
	parts.Optional("bookCovers", cover);
	parts.Optional("buttonAnimation", buttonAnimation);
}

void Novel_Festival_Scene::Show(const Facade& facade)
{
	const auto& festival = Get<Proxy_Novel_Festival>(facade);
	// Needs a festival and a current release. The windows call this only after they have found an
	// offer or a next novel.
	const Config_Novel_Festival& config = festival.GetNovelFestivalForCurrentLanguage()->config;
	header->ShowKey(config.infoHeader);
	description->ShowKey(config.infoDescription);
	if (buttonAnimation)
		buttonAnimation->animationDelay = config.animationStartDelay;
	// A cover whose parent is hidden isn't loaded at all.
	if (cover && cover.Parent().IsActive())
		RunInScene(facade, ShowCover(cover, festival.GetCurrentRelease()->bookId, facade));
}

void Window_UI_Novel_Promo::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("header", header);
	parts("description", description);
	parts("bookCovers", bookCovers);
	parts("buttonAnimation", buttonAnimation);
	// Opens the next window at once, so that it is there when this one has faded out.
	parts.Call("CloseAndOpenInfoWindow", [this] {
		mediator->Close({});
		OpenNovelFestival(Facade::GetInstance());
	});
}

void Mediator_UI_Novel_Promo_Window::Show()
{
	auto& festival = Get<Proxy_Novel_Festival>(facade);
	// Checked again because the window waits for its turn, and the festival may have ended
	// meanwhile.
	if (!festival.IsFestivalActive())
		return;
	const Config_Novel_Festival& config = festival.GetNovelFestivalForCurrentLanguage()->config;
	_window->header->ShowKey(config.promoHeader);
	_window->description->ShowKey(config.promoDescription);
	_window->buttonAnimation->animationDelay = config.animationStartDelay;
	Open();
	// The boat in front gets the first novel. Boats without a novel are hidden.
	std::size_t next = 0;
	std::vector<Any_Task> loading;
	// The list runs from back to front, so it is walked in reverse. With 4 boats and 2 covers, the
	// last boat gets cover 0, the one before it cover 1, and the first two are hidden. Covers
	// beyond the number of boats are left out.
	for (const Image& cover : std::views::reverse(_window->bookCovers))
	{
		const bool hasBook = next < config.promoCovers.size();
		cover.Parent().SetActive(hasBook);
		if (hasBook)
			loading.push_back(StartRoutine(*_window, ShowCover(cover, config.promoCovers[next++], facade)));
	}
	// The covers are already loading side by side. This routine only measures the time until all
	// of them are done.
	StartRoutine(*_window, MeasurePhase(facade, "load_festival_promo_books", [loading] { return All(loading); }));
	// Showing the window is enough: the festival counts as started even if the player never
	// presses the button.
	festival.SetFestivalStarted();
}

void Window_UI_Novel_Not_Purchased_Discount::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("bookPriceWithDiscountText", bookPriceWithDiscountText);
}

void Mediator_UI_Novel_Not_Purchased_Discount_Window::Fill(const Offer&)
{
	_window->GetNode().Get<Novel_Festival_Scene>()->Show(facade);
	const int price = Get<Proxy_Novel_Festival>(facade).GetNovelPriceWithDiscount();
	_window->bookPriceWithDiscountText.SetText(std::to_string(price));
	// Hides the parent along with the text, so that no frame or label stays behind without a
	// price.
	_window->bookPriceWithDiscountText.Parent().SetActive(price > 0);
}

void Mediator_UI_Novel_Not_Purchased_Discount_Window::TimeIsUp()
{
	// Opens the successor only after this window has closed. The lambda holds the facade and not
	// this, so it doesn't depend on the mediator still being there.
	Close([&facade = facade] { OpenNovelFestival(facade); });
}

void Mediator_UI_Novel_Purchased_Discount_Window::Fill(const Offer&)
{
	_window->GetNode().Get<Novel_Festival_Scene>()->Show(facade);
}

void Mediator_UI_Novel_Purchased_Discount_Window::TimeIsUp()
{
	Close([&facade = facade] { OpenNovelFestival(facade); });
}

void Window_UI_Novel_Cooldown::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("countdown", countdown);
}

void Mediator_UI_Novel_Cooldown_Window::Show()
{
	// Without a next novel there is nothing to count down to, and the window stays closed.
	const Config_Novel* next = Get<Proxy_Novel_Festival>(facade).GetNextRelease();
	if (!next)
		return;
	_window->GetNode().Get<Novel_Festival_Scene>()->Show(facade);
	// When the countdown ends, the next novel has become the current one, so OpenNovelFestival
	// finds its offer or asks for the reload.
	_window->countdown->Start(next->releaseDate, [this] { Close([&facade = facade] { OpenNovelFestival(facade); }); });
	Open();
}

void Window_UI_Novel_Released::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("CloseAndReloadLobby", [this] {
		// The reload is requested only once the window has closed.
		mediator->Close([] {
			Facade::GetInstance().SendNotification(
				Command_Clear_Bundles_Cache_And_Reload_Lobby::ClearBundlesCacheAndReloadLobby);
		});
	});
}
