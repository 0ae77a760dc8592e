/*
 * Gives a new player six daily gifts and, on the seventh day, a book or tokens in its place. The
 * lobby step starts the calendar in the first session by copying a sound broadcast into the saved
 * record, and from then on that record drives the icon, the shop entry and the window. The receive
 * button calls the proxy, which pays the gift under the counter, moves the counter and the next
 * date, and saves. Each change is announced through OnDataChanged, on which an open window
 * refreshes itself, or closes once the calendar is over.
 */
#include "events/weekly_calendar.h"

#include "assets/localization.h"
#include "books/book_to_play.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "lobby/loading/lobby_reload.h"
#include "lobby/preview/unlock_chapter.h"
#include "lobby/promotions/promotion.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "shop/currency_tip.h"
#include "shop/shop_places.h"
#include "ui/widgets/list_rows.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Weekly_Calendar> weeklyCalendar;
static const Component_Class<Day_UI_Weekly_Calendar> dayClass;
static const Component_Class<Exclusive_UI_Weekly_Calendar> doorClass;
static const Window_Class<Window_UI_Weekly_Calendar, Mediator_UI_Weekly_Calendar_Window> registered;
static const End_With_Lobby end({Mediator_UI_Weekly_Calendar_Window::Name});

namespace
{
// A broadcast must bring exactly this many gifts. The door of the book is labelled with the number
// after it, day 7.
constexpr std::size_t days_before_book = 6;

// Gathers the faults of all gifts before judging, so one bad gift doesn't hide the others.
bool IsSound(const Config_Weekly_Calendar& config)
{
	std::vector<Payload_Fault> faults = {{config.gifts.size() != days_before_book,
		Format("Gifts length should be 6 by design (current value: {0})", config.gifts.size())}};
	for (std::size_t i = 0; i < config.gifts.size(); ++i)
	{
		// The type comes from a payload and may hold a number that no enumerator has.
		const bool isKnown = Contains(EnumValues<Config_Weekly_Calendar::Gift::Type>(), config.gifts[i].type);
		faults.push_back({!isKnown, Format("Unknown gift type (gift index: {0})", i)});
		faults.push_back({config.gifts[i].amount < 1, Format("Incorrect amount (gift index: {0})", i)});
	}
	faults.push_back({config.exclusive.empty(), "Exclusive id is not found"});
	// Needed even for a book that exists, because GetTokenForBook also falls back to this amount
	// when the book has no price.
	faults.push_back({config.rewardForUnsupportedLocalesTokens < 1, "Reward for unsupported locales is not found"});
	return Extensions_Broadcasts::IsSound(faults, Proxy_Weekly_Calendar::Name);
}

const After_Lobby step(
	"weekly_calendar",
	[](Facade& facade, Lobby_Source source) -> Task<> {
		const bool isNew = Get<Proxy_Weekly_Calendar>(facade).TryToActivate();
		// A calendar that has just begun is shown whatever led to the lobby; an older one only at
		// startup.
		if (isNew || source == Proxy_Lobby_Source::Source::Startup)
			Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([&facade] {
				// Asked only when the turn has come, because IsTimeToShow records the showing.
				// Asking earlier could use up the day without a window.
				if (Get<Proxy_Weekly_Calendar>(facade).IsTimeToShow())
					OpenWindow<Mediator_UI_Weekly_Calendar_Window>(facade);
			});
		co_return;
	},
	// In a later session it would be too late to begin.
	[](const Facade& facade) {
		// An active calendar comes from the saved record and needs no broadcast. Without one, the
		// condition holds only once broadcasts are no longer loading.
		return Get<Proxy_Weekly_Calendar>(facade).data.isActive || !Get<Proxy_Broadcasts>(facade).IsLoading();
	});

const Way_To_More wayToMore(
	ObtainChannel::SevenSignin,
	[](Currency currency, const Facade& facade) {
		const auto& calendar = Get<Proxy_Weekly_Calendar>(facade);
		// The last day is ruled out before indexing, as the book has no entry in gifts: after six
		// gifts the counter is 6, while the indexes run from 0 to 5.
		return calendar.data.isActive && !calendar.IsLastDay() &&
			   IsMoreOf(currency, {calendar.data.config.gifts[std::size_t(calendar.data.receivedGiftsCounter)].Item()});
	},
	OpenWindow<Mediator_UI_Weekly_Calendar_Window>);

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& calendar = Get<Proxy_Weekly_Calendar>(facade);
	if (!calendar.data.isActive)
		return {};
	// A waiting gift doesn't expire, so the end is then forever. Otherwise the end is the time of
	// the next gift.
	const bool hasGift = calendar.HasAvailableGift();
	return {{
		.id = "Mediator_UI_Weekly_Calendar_Icon",
		.picture = hasGift ? "events/window_lit" : "events/window",
		.open = [&facade] { OpenWindow<Mediator_UI_Weekly_Calendar_Window>(facade); },
		.start = calendar.data.activationDate,
		.end = hasGift ? Date::Forever() : Date(calendar.data.nextGiftDate),
		.hasNews = hasGift,
	}};
});

const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	const auto& calendar = Get<Proxy_Weekly_Calendar>(facade);
	if (!calendar.data.isActive)
		return std::nullopt;
	const bool hasGift = calendar.HasAvailableGift();
	return Shop_Entry{.id = "sevenDayGift",
		.picture = "events/window",
		.title = "#weekly_title",
		.open = [&facade] { OpenWindow<Mediator_UI_Weekly_Calendar_Window>(facade); },
		.end = hasGift ? Date::Forever() : Date(calendar.data.nextGiftDate),
		.hasNews = hasGift,
		.priority = 9};
});
}

VO_Purchase_Item Config_Weekly_Calendar::Gift::Item() const
{
	using Type = VO_Purchase_Item::Type;
	// Indexed by the number of the gift type, so the order must follow that enum; type 1 gives
	// diamonds. A negative number becomes huge in the cast to size_t and falls back to diamonds
	// too.
	constexpr Type types[] = {Type::Keys, Type::Diamonds, Type::quantaofuzhuang_piaos, Type::lifa_piaos,
		Type::xuanze_piaos, Type::Token, Type::Flowers};
	// A later version of the game may have saved a type that this one doesn't know.
	return {std::size_t(type) < std::size(types) ? types[std::size_t(type)] : Type::Diamonds, amount};
}

// Returns true only when a calendar has begun in this call. The activation date stays set after
// the end, so the same record can't start a second one.
bool Proxy_Weekly_Calendar::TryToActivate()
{
	// The player may have signed in to an account that has had its calendar.
	if (!Get<Proxy_Player_Playthrough_Progress>(facade).isFirstSession() || triedToActivate ||
		data.activationDate != Date())
		return false;
	const auto config =
		Get<Proxy_Broadcasts>(facade).GetBestMatchPayload<Config_Weekly_Calendar>(Names_Broadcast::WeeklyCalendar);
	// Set as soon as a payload is there, even an unsound one, which is then not tried again while
	// the flag stays set. With no payload a later call may still succeed.
	triedToActivate = config.has_value();
	if (!config || !IsSound(*config))
		return false;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	data = VO_Weekly_Calendar();
	data.isActive = true;
	// Setting the next date to now makes the first gift available at once.
	data.activationDate = data.nextGiftDate = now;
	data.config = *config;
	SaveAndSynchronize();
	return true;
}

// Not a pure query: a true result stores the time of this showing, so a second call on the same
// day returns false.
bool Proxy_Weekly_Calendar::IsTimeToShow()
{
	const auto& clock = Get<Proxy_Time_Server>(facade);
	// Counts calendar days and not 24 hours. After a showing at 23:50 the next may come ten
	// minutes later, at midnight.
	if (!data.isActive || !clock.HasCome(data.lastWindowAutoShow.Midnight() + Days(1)))
		return false;
	data.lastWindowAutoShow = clock.GetUtcDateNow();
	SaveAndSynchronize();
	return true;
}

// Looks only at the date, so callers check isActive as well.
bool Proxy_Weekly_Calendar::HasAvailableGift() const
{
	return Get<Proxy_Time_Server>(facade).HasCome(data.nextGiftDate);
}

// Null when the loaded books don't include this id.
Lobby_Book Proxy_Weekly_Calendar::GetBook() const
{
	return Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(data.config.exclusive);
}

// Does nothing unless a gift is due, so a second tap right after the first pays nothing: the next
// date has already moved to midnight.
void Proxy_Weekly_Calendar::ReceiveCurrentGift()
{
	if (!data.isActive || !HasAvailableGift())
		return;
	if (IsLastDay())
		return ReceiveBook();
	// Paid before the counter moves, because the gift id contains the counter. If the game stops
	// in between, the next attempt uses the same id.
	Receive(data.config.gifts[std::size_t(data.receivedGiftsCounter)].Item());
	++data.receivedGiftsCounter;
	// The next gift comes at midnight UTC: one taken at 22:00 is followed by another two hours
	// later. A missed day loses nothing, since the counter moves only on receipt.
	data.nextGiftDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow().Midnight() + Days(1);
	SaveAndSynchronize();
	SendNotification(OnDataChanged);
}

// The activation ticks separate one calendar from another and the counter separates its gifts; the
// third gift ends in 2.
std::string Proxy_Weekly_Calendar::GetGiftId() const
{
	return Format("weekly_calendar/{0}/{1}", data.activationDate.Ticks(), data.receivedGiftsCounter);
}

// Decides what the last day brings: tokens, or nothing here when the book itself is to be given.
// An empty result guarantees that the book and its chapter manifest exist, and ReceiveBook and
// ShowLastGift dereference them on that ground.
std::optional<VO_Purchase_Item> Proxy_Weekly_Calendar::GetTokenForBook() const
{
	const Lobby_Book book = GetBook();
	const int substitute = data.config.rewardForUnsupportedLocalesTokens;
	if (!book || !book->chapterManifest)
		return VO_Purchase_Item{VO_Purchase_Item::Type::Token, substitute};
	// If the game was killed during this very gift, the player already has the book from it.
	if (!BookIsBought(*book) || Get<Proxy_Player_Monetary_Data>(facade).HasGift(GetGiftId()))
		return std::nullopt;
	// The makers may have moved it to the ordinary books, which have no price.
	const int price = book->bookManifest.diamondsPrice;
	// A book priced at 300 diamonds is replaced by 300 tokens; with price 0 the configured
	// substitute is used.
	return VO_Purchase_Item{VO_Purchase_Item::Type::Token, price > 0 ? price : substitute};
}

void Proxy_Weekly_Calendar::ReceiveBook()
{
	// Settled once, before anything is given, because GetTokenForBook also depends on whether this
	// gift id is already recorded.
	const auto token = GetTokenForBook();
	const Lobby_Book book = GetBook();
	if (token)
		Receive(*token);
	else
	{
		// Carries no items and serves to record the gift id. It precedes the unlocking, so that
		// after an interruption HasGift recognises the book as coming from this gift and no tokens
		// replace it.
		GiveItems({.id = GetGiftId()}, {}, facade);
		// All of it, also when its chapters are sold one by one by now.
		UnlockChapter(book->chapterManifest, facade, true);
	}
	// Ends and saves the calendar before the notifications, so that listeners see the final state
	// and the open window closes.
	data.isActive = false;
	SaveAndSynchronize();
	SendNotification(OnDataChanged);
	// The game may still ask about an earlier book, or for an update. The book is the player's by now.
	if (!token)
		SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{.fullBookId = book->GetFullId(), .isFree = true});
}

void Proxy_Weekly_Calendar::Receive(const VO_Purchase_Item& gift)
{
	const Currency currency = CurrencyOf(gift.type);
	// Has to be read before GiveItems changes the balance, since ShowReward is given the old
	// amount.
	const int before = Get<Proxy_Player_Monetary_Data>(facade).GetCurrencyAmount(currency);
	GiveItems({.id = GetGiftId(),
				  .source = Proxy_Player_Monetary_Data::SourceWeeklyCalendar,
				  .reason = AddCurrencyObjectId::WeeklyCalendar},
		{gift}, facade);
	// The display isn't waited for, so the caller goes on to update and save the calendar.
	Forget(ShowReward(currency, before, {}, facade));
}

void Day_UI_Weekly_Calendar::Parts(View_Parts& parts)
{
	Reward_Tile::Parts(parts);
	parts("day", day);
}

void Exclusive_UI_Weekly_Calendar::Parts(View_Parts& parts)
{
	Reward_Row::Parts(parts);
	parts("day", day);
	parts("worth", worth);
	parts("price", price);
	parts("locked", locked);
}

void Window_UI_Weekly_Calendar::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("gifts", gifts);
	parts("gift", gift);
	parts("lastGift", lastGift);
	parts("waiting", waiting);
	parts("countdown", countdown);
	parts("receiveButton", receiveButton);
	// Goes straight to the proxy; the window learns of the result through OnDataChanged.
	parts.Call("Receive", [] { Get<Proxy_Weekly_Calendar>(Facade::GetInstance()).ReceiveCurrentGift(); });
}

Mediator_UI_Weekly_Calendar_Window::Mediator_UI_Weekly_Calendar_Window(
	Window_UI_Weekly_Calendar& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// Book data may arrive while the window is open and turn the tokens on the door into the book,
	// or the reverse.
	Hear({Proxy_Weekly_Calendar::OnDataChanged, Proxy_Loaded_Lobby_Books::BookDataChanged},
		WhileOpen([this] { Refresh(); }));
}

void Mediator_UI_Weekly_Calendar_Window::Show()
{
	// The icon is updated once a second, so it may be tapped after the end.
	if (!Get<Proxy_Weekly_Calendar>(facade).data.isActive)
		return;
	Refresh();
	Open();
}

void Mediator_UI_Weekly_Calendar_Window::Refresh()
{
	const auto& calendar = Get<Proxy_Weekly_Calendar>(facade);
	if (!calendar.data.isActive)
		return Close({});
	const bool hasGift = calendar.HasAvailableGift();
	const std::string dayName = ToLocalized("#7dcalendar_day", facade);
	ShowRows<Day_UI_Weekly_Calendar>(_window->gifts, _window->gift, calendar.data.config.gifts,
		[&](const Day_UI_Weekly_Calendar& tile, const Config_Weekly_Calendar::Gift& gift) {
			// The index is computed from the address of the gift, so the rows must receive the
			// elements of config.gifts themselves and not copies.
			const auto day = &gift - calendar.data.config.gifts.data();
			ShowItem(tile, gift.Item());
			tile.day.SetText(Format("{0} {1}", dayName, day + 1));
			// With a counter of 2, days 1 and 2 are marked as taken, and day 3 is the current one
			// if its gift is due.
			tile.taken.SetActive(day < calendar.data.receivedGiftsCounter);
			tile.current.SetActive(day == calendar.data.receivedGiftsCounter && hasGift);
		});
	_window->lastGift->day.SetText(Format("{0} {1}", dayName, days_before_book + 1));
	ShowLastGift();
	_window->receiveButton.SetActive(hasGift);
	_window->waiting.SetActive(!hasGift);
	// Refresh runs when the wait is over and brings up the button. With a gift already due there
	// is nothing to wait for, so no callback is passed.
	_window->countdown->Start(calendar.data.nextGiftDate, hasGift ? std::function<void()>() : [this] { Refresh(); });
}

void Mediator_UI_Weekly_Calendar_Window::ShowLastGift() const
{
	const auto& calendar = Get<Proxy_Weekly_Calendar>(facade);
	const auto& door = *_window->lastGift;
	const auto token = calendar.GetTokenForBook();
	// Opens only when both hold: it is the last day and its date has come.
	door.locked.SetActive(!calendar.IsLastDay() || !calendar.HasAvailableGift());
	const Lobby_Book book = calendar.GetBook();
	// Without a token the book can't be null, so the order of this condition protects the
	// dereference.
	door.worth.SetActive(!token && book->bookManifest.diamondsPrice > 0);
	if (token)
		return door.Show(DrawingOf(token->type), {}, std::to_string(token->amount));
	const auto& covers = book->covers;
	// Prefers the exclusive cover, then the lobby one; without covers the picture is empty.
	const Picture cover = !covers ? Picture() : covers->exclusiveCover ? covers->exclusiveCover : covers->lobby;
	door.icon.Show(cover);
	door.text.SetText(
		Format("{0}\n<size=26>{1}</size>", book->bookManifest.previewBookName, book->bookManifest.keyTag));
	// The door is reused between refreshes, so an amount from an earlier token display must not
	// remain beside the book.
	door.amount.SetText("");
	door.price.SetText(std::to_string(book->bookManifest.diamondsPrice));
}
