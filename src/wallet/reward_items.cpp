/*
 * Describes each item type through one table of currency, drawing and name, and gives lists of
 * items to the player. GiveItems() splits a list by where its items are kept: passes, tickets, and
 * the rest, which goes to the wallet. It records the gift in each of these places, so a repeated
 * call can go on where the last one stopped. ShowGivenItems() gives nothing itself; it announces a
 * list for a window to show.
 */
#include "wallet/reward_items.h"

#include "assets/localization.h"
#include "player/playthrough_profile.h"
#include "ui/window/window_stack.h"
#include "wallet/book_passes.h"
#include "wallet/event_tickets.h"

using Type = VO_Purchase_Item::Type;

namespace
{
struct Look
{
	Currency currency;
	const char* drawing;
	const char* name;
};
// In the order of the types.
constexpr auto looks = std::to_array<Look>({
	{Currency::Diamonds, "diamond", "#currency_diamonds"},
	{Currency::Keys, "key", "#currency_keys"},
	{Currency::quantaofuzhuang_piao, "outfit_ticket", "#nes_outfit_ticket"},
	{Currency::lifa_piao, "haircut_ticket", "#nes_hair_ticket"},
	{Currency::xuanze_piao, "choice_ticket", "#nes_choice_ticket"},
	{Currency::DayPass, "day_pass", "#day_pass_title"},
	{Currency::HourPass, "hour_pass", "#hour_pass_title"},
	{Currency::Token, "token", "#currency_token"},
	{Currency::Keys, "day_key", "#key_day"},
	{Currency::Flowers, "flower", "#currency_flowers"},
});

// A record may hold a type that only a later version knows. It counts as diamonds.
const Look& LookOf(Type type)
{
	// A negative value turns into a huge unsigned one, so this one comparison catches it as well.
	return looks[std::size_t(type) < looks.size() ? std::size_t(type) : 0];
}

bool IsPass(Type type)
{
	return type == Type::HourPass || type == Type::DayPass;
}

bool IsTicket(Type type)
{
	return GetCurrencyType(CurrencyOf(type)) == ResourceType::Tickets;
}

EventTicketType TicketOf(Type type)
{
	// Expects a type for which IsTicket() is true, as any other one would also end as xuanze_piao.
	return type == Type::quantaofuzhuang_piaos ? EventTicketType::quantaofuzhuang_piao
		   : type == Type::lifa_piaos          ? EventTicketType::HairstyleTicket
											   : EventTicketType::xuanze_piao;
}
}

Currency CurrencyOf(Type type)
{
	return LookOf(type).currency;
}

VO_Purchase_Item ItemOf(Currency currency, int amount)
{
	// Takes the first match, so Keys gives Type::Keys at index 1 and never FreeDayKey at index 8.
	// A currency without a row gives diamonds with an amount of 0, which GiveItems() skips.
	const auto look = std::ranges::find(looks, currency, &Look::currency);
	return look == looks.end() ? VO_Purchase_Item{} : VO_Purchase_Item{Type(look - looks.begin()), amount};
}

std::string NameOf(Type type)
{
	return ToLocalized(LookOf(type).name);
}

std::string DrawingOf(Type type)
{
	return LookOf(type).drawing;
}

void ShowItem(const Reward_Tile& tile, const VO_Purchase_Item& item)
{
	tile.Show(DrawingOf(item.type), std::to_string(item.amount));
}

std::vector<VO_Purchase_Item> SoundRewards(std::vector<VO_Purchase_Item> rewards)
{
	// Drops an unknown type, while LookOf() would turn it into diamonds.
	std::erase_if(rewards, [](const VO_Purchase_Item& item) {
		return item.amount < 1 || item.amount > most_of_a_kind || std::size_t(item.type) >= looks.size();
	});
	return rewards;
}

bool GiveItems(const Gift& gift, const std::vector<VO_Purchase_Item>& items, Facade& facade,
	const std::function<void(VO_Player_Monetary_Data&)>& writtenWithIt)
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	if (wallet.HasGift(gift.id))
		return false;
	const auto itemsOf = [&](auto&& isMeant) {
		std::vector<VO_Purchase_Item> found;
		std::ranges::copy_if(items, std::back_inserter(found),
			[&](const VO_Purchase_Item& item) { return item.amount > 0 && isMeant(item.type); });
		return found;
	};
	// Each file saves the gift's id together with its own part of the gift. The wallet is the last one, so a gift whose
	// id it has is complete.
	if (const auto passes = itemsOf(IsPass);
		!passes.empty() && AddGiftOnce(Get<Proxy_Book_Passes_Storage>(facade).data.giftsOnce, gift.id))
		Get<Proxy_Book_Passes_Storage>(facade).AddInStockPasses(passes, gift.reason);
	// The report of each grant names the number of tickets at that moment, so each kind is granted separately, with an
	// id of its own.
	int number = 0;
	// The number rises for each ticket item, whether or not its id is new. Two items of gift "a"
	// get the ids "a/1" and "a/2" in each call, so a repeated call must pass the same list in the
	// same order.
	for (const auto& [type, amount] : itemsOf(IsTicket))
		if (AddGiftOnce(
				Get<Proxy_Player_Playthrough_Progress>(facade).data.giftsOnce, Format("{0}/{1}", gift.id, ++number)))
			Get<Proxy_Event_Ticket>(facade).AddTickets(TicketOf(type), amount, gift.source, gift.reason);
	// The id enters the record before AddItems(), so that it is saved together with the amounts.
	if (gift.isForGood)
		wallet.data.giftsForGood.push_back(gift.id);
	else
		AddGiftOnce(wallet.data.giftsOnce, gift.id);
	if (writtenWithIt)
		writtenWithIt(wallet.data);
	// Called even with an empty list, since a gift of passes or tickets alone still has its id to
	// save in the wallet.
	wallet.AddItems(
		itemsOf([](Type type) { return !IsPass(type) && !IsTicket(type); }), gift.source, gift.reason, gift.isBought);
	return true;
}

void ShowGivenItems(
	const std::vector<VO_Purchase_Item>& items, Facade& facade, std::function<void()> onClose, const char* view)
{
	std::vector<VO_Purchase_Item> given = items;
	std::erase_if(given, [](const VO_Purchase_Item& item) { return item.amount < 1; });
	// Given_Items holds the view's name as a bare pointer, so the text must live as long as it is
	// used, as a literal does.
	if (!given.empty())
		facade.SendNotification(Given_Items::Show, Given_Items{std::move(given), view, std::move(onClose)});
	else if (onClose)
		onClose();
}

void ShowGivenItemsInTurn(const std::vector<VO_Purchase_Item>& items, Facade& facade)
{
	// The list is copied because the window may open after this call has returned, while facade is
	// only referenced. Without a window stack, nothing is shown.
	if (auto* windows = Find<Proxy_Current_Closable_Window_Stack>(facade))
		windows->ShowGiftInTurn([items, &facade] { ShowGivenItems(items, facade); });
}
