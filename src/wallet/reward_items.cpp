#include "wallet/reward_items.h"

#include "passes/book_passes.h"
#include "player/playthrough_profile.h"
#include "wallet/currency_reward_window.h"
#include "wallet/event_tickets.h"

using Type = VO_Purchase_Item::Type;

namespace
{
struct Look
{
	Currency currency;
	const char* drawing;
};
// In the order of the types.
constexpr auto looks = std::to_array<Look>({
	{Currency::Diamonds, "diamond"},
	{Currency::Keys, "key"},
	{Currency::quantaofuzhuang_piao, "outfit_ticket"},
	{Currency::lifa_piao, "haircut_ticket"},
	{Currency::xuanze_piao, "choice_ticket"},
	{Currency::DayPass, "day_pass"},
	{Currency::HourPass, "hour_pass"},
	{Currency::Token, "token"},
	{Currency::Keys, "day_key"},
	{Currency::Flowers, "flower"},
});

bool IsPass(Type type)
{
	return type == Type::HourPass || type == Type::DayPass;
}

bool IsTicket(Type type)
{
	return GetCurrencyType(CurrencyOf(type)) == ResourceType::Tickets;
}
}

Currency CurrencyOf(Type type)
{
	return looks.at(std::size_t(type)).currency;
}

VO_Purchase_Item ItemOf(Currency currency, int amount)
{
	const auto look = std::ranges::find(looks, currency, &Look::currency);
	return look == looks.end() ? VO_Purchase_Item{} : VO_Purchase_Item{Type(look - looks.begin()), amount};
}

std::string DrawingOf(Type type)
{
	return looks.at(std::size_t(type)).drawing;
}

void ShowItem(const Reward_Tile& tile, const VO_Purchase_Item& item)
{
	tile.Show(DrawingOf(item.type), std::to_string(item.amount));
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
	// Each file writes the id together with what it holds of the gift. The wallet comes last: what it knows is given.
	if (const auto passes = itemsOf(IsPass);
		!passes.empty() && AddGiftOnce(Get<Proxy_Book_Passes_Storage>(facade).data.giftsOnce, gift.id))
		Get<Proxy_Book_Passes_Storage>(facade).AddInStockPasses(passes, gift.reason);
	if (const auto tickets = itemsOf(IsTicket);
		!tickets.empty() && AddGiftOnce(Get<Proxy_Player_Playthrough_Progress>(facade).data.giftsOnce, gift.id))
		Get<Proxy_Event_Ticket>(facade).AddItems(tickets, gift.source, gift.reason);
	if (gift.isForGood)
		wallet.data.giftsForGood.push_back(gift.id);
	else
		AddGiftOnce(wallet.data.giftsOnce, gift.id);
	if (writtenWithIt)
		writtenWithIt(wallet.data);
	wallet.AddItems(itemsOf([](Type type) { return !IsPass(type) && !IsTicket(type); }), gift.source, gift.reason,
		gift.isBought);
	return true;
}

void ShowGivenItems(const std::vector<VO_Purchase_Item>& items, Facade& facade, std::function<void()> onClose)
{
	std::vector<Mediator_UI_Currency_Reward_Animation::Reward> rewards;
	for (const auto& [type, amount] : items)
		rewards.push_back({CurrencyOf(type), amount});
	if (auto* window = Find<Mediator_UI_Currency_Reward_Animation>(facade); window && !rewards.empty())
		window->Show(rewards, std::move(onClose), false);
	else if (onClose)
		onClose();
}
